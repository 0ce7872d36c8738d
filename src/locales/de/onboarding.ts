import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Weiter',
    saveError: 'Ihr Profil konnte nicht gespeichert werden. Versuchen Sie es erneut.',
  },
  bodyweight: {
    videoTitle: 'Darum fragen wir nach Ihrem Gewicht',
    explainAction: 'Warum fragen wir das?',
  },
  weightUnit: {
    title: 'In welcher Einheit rechnen Sie?',
    subtitle: 'Tovrik verwendet sie in der ganzen App als Haupteinheit.',
    kg: 'Kilogramm',
    lb: 'Pfund (lb)',
    equipmentTitle: 'Tovrik rechnet für Sie um',
    equipmentBodyKg:
      'Steht auf Ihrer Ausrüstung lb, schlägt Tovrik das Gewicht in lb vor und zeigt dazu den Wert in kg. Sie müssen nichts umrechnen.',
    equipmentBodyLb:
      'Steht auf Ihrer Ausrüstung kg, schlägt Tovrik das Gewicht in kg vor und zeigt dazu den Wert in lb. Sie müssen nichts umrechnen.',
  },
  equipmentProfile: {
    title: 'Wie heißt Ihr Trainingsort?',
    equipmentCanChangeLater: 'Die Ausrüstung an diesem Ort können Sie später ändern.',
    nameLabel: 'Name des Trainingsorts',
    namePlaceholder: 'Zum Beispiel Fitnessstudio',
    fullGymName: 'Fitnessstudio',
    smallGymName: 'Kleines Studio',
    homeGymName: 'Homegym',
    freeWeightsName: 'Hanteln zu Hause',
    bodyweightName: 'Nur Körpergewicht',
    customName: 'Meine Ausrüstung',
    moreProfilesTitle: 'Trainieren Sie an mehreren Orten?',
    moreProfilesBody:
      'Sie können später weitere Trainingsorte anlegen, zum Beispiel einen für zu Hause und einen für das Studio. Tovrik schlägt dann Übungen vor, die zur Ausrüstung am jeweiligen Ort passen.',
  },
  sexStep: {
    visualTitle: 'Aussehen',
    maleAlt: 'Tovrik-Mann',
    femaleAlt: 'Tovrik-Frau',
  },
  aboutYou: {
    male: 'Männliche Figur',
    female: 'Weibliche Figur',
  },
  welcome: {
    description: 'Training eintragen. Rückmeldung bekommen. Stärker werden.',
    title: 'Hallo!\nWillkommen bei Tovrik',
    titleWithName: 'Hallo {name}!\nWillkommen bei Tovrik',
    body: 'Tovrik passt das Training an Sie an. Für gute Vorschläge muss die App ein wenig über Ihre Erfahrung und Ihre Ausrüstung wissen.',
    nextButton: 'Einrichtung starten',
    eyebrow: 'Tagebuch fürs Krafttraining',
    sneakPeek: 'Schauen Sie sich um',
    previewHome: 'Sehen Sie das Training des Tages und wie es Ihren Muskeln geht.',
    previewExercise: 'Sehen Sie Aufwärmsätze, Arbeitssätze und Ziele der Übung.',
    previewRest: 'Behalten Sie die Pausen zwischen den Sätzen im Blick.',
    previewMuscleStimulusTitle: 'Muskelreiz',
    previewMuscleStimulus:
      'Sehen Sie, wie viel Trainingsreiz jede Muskelgruppe bekommen hat und wie viel empfohlen ist.',
    previewProgress: 'Verfolgen Sie Ihren Fortschritt und Ihre persönlichen Rekorde.',
    previewWeight: 'Wählen Sie das Gewicht für Ihren Satz.',
    previewNavigation: 'Wischen Sie oder tippen Sie links oder rechts, um zu blättern.',
    intro:
      'Tragen Sie Ihr Krafttraining ein, verfolgen Sie Ihren Fortschritt und bekommen Sie Vorschläge für Gewicht und Wiederholungen. Mit Programm oder ganz frei.',
  },
  experience: {
    title: 'Wie lange trainieren Sie schon?',
    subtitle:
      'Danach wählt Tovrik passende Übungen und richtet Trainingsumfang und Programmvorschläge auf Ihr Niveau aus.',
    beginner: 'Anfänger',
    beginnerDesc: 'Sie trainieren seit weniger als sechs Monaten.',
    intermediate: 'Fortgeschritten',
    intermediateDesc: 'Sie trainieren seit sechs Monaten bis zwei Jahren regelmäßig.',
    advanced: 'Erfahren',
    advancedDesc: 'Sie trainieren seit mehr als zwei Jahren regelmäßig.',
  },
  nextAction: {
    title: 'Fertig eingerichtet!',
    titleWithName: 'Fertig eingerichtet, {name}!',
    prompt: 'Das empfehlen wir Ihnen als Nächstes:',
    startNowTitle: 'Sie können auch sofort mit einem Training beginnen',
    startNowBody: 'Tragen Sie jetzt schon Sätze ein und vervollständigen Sie Ihr Profil später.',
    personalizeTitle: 'Tovrik möchte Sie kennenlernen',
    personalizeBody: 'Je mehr wir über Sie wissen, desto besser passen Übungen, Gewichte und Erholung zu Ihnen.',
    titlePrefix: 'Nicht nur notieren.',
    titleHighlight: 'Gezielt trainieren.',
    trainYourWayTitle: 'Trainieren Sie, wie Sie wollen.',
    trainYourWayBody:
      'Folgen Sie einem Programm, wechseln Sie Übungen oder trainieren Sie frei. Tovrik richtet sich nach dem, was Sie wirklich tun.',
    knowWhenEnoughTitle: 'Wissen, wann es genug ist.',
    knowWhenEnoughBody:
      'Sehen Sie, wie viel jeder Muskel gearbeitet hat und wann die empfohlene Menge für Ihr Training erreicht ist.',
    knowWhatsNextTitle: 'Wissen, was als Nächstes kommt.',
    knowWhatsNextBody: 'Aus Ihrem Trainingsverlauf werden Vorschläge für Gewicht, Wiederholungen und Steigerung.',
    startJourney: 'Jetzt starten',
  },
  equipment: {
    title: 'Womit trainieren Sie normalerweise?',
    subtitle:
      'Wählen Sie den Trainingsort, der Ihrem am ähnlichsten ist. So kann Tovrik Übungen und Gewichte vorschlagen, die dort möglich sind.',
    customTitle: 'Ausrüstung selbst wählen',
    selectedCount: 'Gewählte Ausrüstungsgruppen: {count}',
    customize: 'Ansehen und anpassen',
    additionalEquipmentTitle: 'Weitere und spezielle Ausrüstung',
    chooseAtLeastOne: 'Wählen Sie mindestens eine Option.',
    nextButton: 'Weiter',
  },
  completion: {
    male: 'Mann',
    female: 'Frau',
    beginner: 'Anfänger',
    intermediate: 'Fortgeschritten',
    advanced: 'Erfahren',
  },
  skip: 'Überspringen',
  back: 'Zurück',
  rirScale: {
    body: 'RIR (Wiederholungen in Reserve) sagt, wie viele saubere Wiederholungen Sie am Ende des Satzes noch geschafft hätten. Haben Sie 8 gemacht und wären 10 möglich gewesen, ist Ihre RIR 2. RIR 0 heißt, dass keine mehr ging. Wenn Sie es nicht einschätzen können, wählen Sie „Hilfe beim Schätzen“.',
  },
} as const satisfies Translation<typeof english>
