import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Muskelbeschwerden',
  homeRestRemainingOne: 'Noch mindestens eine Stunde ohne automatische Vorschläge',
  homeRestRemainingMany: 'Noch mindestens {count} Stunden ohne automatische Vorschläge',
  openDetails: 'Muskelbeschwerden öffnen',
  toolBody: 'Behalten Sie im Blick, was Sie schonen sollten.',
  screenTitle: 'Muskelbeschwerden',
  screenSubtitle: 'Beschwerden eintragen und verwalten',
  noActiveCount: 'Keine Muskelbeschwerden',
  activeHelp:
    'Solange Sie einen Bereich ganz schonen, hält Tovrik Übungen, die ihn belasten, aus den automatischen Vorschlägen heraus.',
  restMinimumHelp:
    'Die Schonzeit ist die kürzeste Zeit, in der Tovrik keine Vorschläge macht. Sie sagt nicht, wie lange die Heilung dauert.',
  infoAction: 'Mehr über Muskelkater und Schmerzen',
  infoTitle: 'Muskelkater, Schmerzen und der Weg zurück ins Training',
  domsGuideTitle: 'Muskelkater oder Verletzung?',
  domsGuideNormalLabel: 'Gewöhnlicher Muskelkater:',
  domsGuideNormalBody:
    'Ein dumpfes, steifes Gefühl im ganzen Muskel, ein bis zwei Tage nach dem Training. Bewegung lindert es oft, und nach wenigen Tagen ist es vorbei.',
  domsGuideSharpLabel: 'Stechender Schmerz:',
  domsGuideSharpBody:
    'Plötzlicher oder stechender Schmerz an einer Stelle oder Schmerz, der mit der Belastung zunimmt, kann eine Verletzung sein. Brechen Sie die Übung ab und schonen Sie den Bereich.',
  medicalWarningTitle: 'Wann Sie zum Arzt gehen sollten',
  medicalWarningIntro: 'Lassen Sie sich bald ärztlich untersuchen, wenn Sie Folgendes bemerken:',
  medicalWarningSeverePain:
    'Starke oder zunehmende Schmerzen oder Schmerzen, mit denen Sie den Bereich nicht normal bewegen können',
  medicalWarningSwelling: 'Deutliche Schwellung, Bluterguss oder sichtbar veränderte Form',
  medicalWarningTorn: 'Ein Knall oder Riss im Muskel oder plötzlicher Kraftverlust',
  medicalWarningNeurological: 'Taubheit, Kribbeln oder Schmerzen, die in einen Arm oder ein Bein ausstrahlen',
  medicalDisclaimer:
    'Tovrik ist kein Medizinprodukt. Die App erkennt und behandelt keine Verletzungen und ersetzt keinen ärztlichen Rat.',
  rebuildGuideTitle: 'Schritt für Schritt wieder aufbauen',
  rebuildGuideIntro:
    'Wenn Sie sich im Alltag schmerzfrei bewegen, gehen Sie Stufe für Stufe weiter. Kommt der Schmerz zurück, gehen Sie eine Stufe zurück.',
  rebuildGuideGentleLabel: 'Sanfte Bewegung:',
  rebuildGuideGentleBody: 'Bewegen Sie den Bereich ohne Gewicht und nur so weit, wie es sich gut anfühlt.',
  rebuildGuideIsometricLabel: 'Halten ohne Bewegung:',
  rebuildGuideIsometricBody:
    'Spannen Sie den Muskel gegen leichten Widerstand an, ohne das Gelenk zu bewegen. Halten Sie kurz und atmen Sie weiter.',
  rebuildGuideEccentricLabel: 'Langsames Ablassen:',
  rebuildGuideEccentricBody:
    'Lassen Sie ein leichtes Gewicht langsam und kontrolliert ab. Steigern Sie erst, wenn sich der Bereich auch am nächsten Tag gut anfühlt.',
  addPopupTitle: 'Muskelbeschwerden eintragen',
  addPopupBody:
    'Wählen Sie die Muskelgruppe, die Schonung braucht. Tovrik hält sie aus automatischen Vorschlägen heraus, bis Sie sie wieder zulassen.',
  muscleGroupLabel: 'Muskelgruppe',
  noteLabel: 'Notiz',
  notePlaceholder: 'Ihre Notizen',
  addAction: 'Muskelbeschwerden eintragen',
  unknownArea: 'Unbekannter Bereich',
  multiAreaTitle: '{first} + {count} weitere',
  registered: 'Eingetragen',
  registeredAtRelative: 'Eingetragen {date} · {relative}',
  today: 'Heute',
  yesterday: 'Gestern',
  markResolved: 'Entfernen und löschen',
  markReload: 'Vorsichtige Vorschläge zulassen',
  markRest: 'Bereich wieder ganz schonen',
  earlyReloadTitle: 'Vorschläge schon zulassen?',
  earlyReloadBody:
    'Tovriks Sicherheitsgrenze hält diesen Bereich noch mindestens {duration} aus den Vorschlägen heraus. Lassen Sie vorsichtige Vorschläge nur zu, wenn Sie ihn schmerzfrei bewegen können.',
  earlyResolveTitle: 'Jetzt entfernen und löschen?',
  earlyResolveBody:
    'Tovriks Sicherheitsgrenze hält diesen Bereich noch mindestens {duration} aus den Vorschlägen heraus. Wenn Sie die Beschwerden jetzt entfernen, werden sie gelöscht und der Bereich kann wieder normal vorgeschlagen werden.',
  restDurationOneHour: '1 Stunde',
  restDurationHours: '{count} Stunden',
  restDurationOneDay: '1 Tag',
  restDurationDays: '{count} Tage',
  restDurationOneWeek: '1 Woche',
  restDurationWeeks: '{count} Wochen',
  restDurationOneMonth: '1 Monat',
  restDurationMonths: '{count} Monate',
  restDurationOneYear: '1 Jahr',
  restDurationYears: '{count} Jahre',
  restRecommendationRemaining: 'Noch {duration} ohne automatische Vorschläge',
  restRecommendationRegisteredFor: 'Schon {duration} eingetragen',
  alreadyRegistered: 'Eingetragen',
  duplicateMuscleGroup: 'Für diese Muskelgruppe sind schon Beschwerden eingetragen.',
  healthConsentLabel:
    'Ich willige ausdrücklich ein, dass Tovrik diese Muskelbeschwerden als Gesundheitsdaten speichert und meine Vorschläge daran anpasst. Mit „Entfernen und löschen“ kann ich die Einwilligung jederzeit widerrufen.',
  healthConsentPrivacyLink: 'Datenschutzerklärung lesen.',
  statusInfoAction: '{status} erklären',
  loadFailed: 'Die Muskelbeschwerden konnten nicht geladen werden.',
  saveFailed: 'Die Änderung konnte nicht gespeichert werden.',
  phaseRest: 'Volle Schonung',
  phaseReload: 'Vorsichtige Vorschläge',
} as const satisfies Translation<typeof english>
