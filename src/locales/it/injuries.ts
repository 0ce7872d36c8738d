import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Problemi muscolari',
  homeRestRemainingOne: "Quest'area resta fuori dai suggerimenti automatici per almeno un'altra ora",
  homeRestRemainingMany: "Quest'area resta fuori dai suggerimenti automatici per almeno altre {count} ore",
  openDetails: 'Apri i problemi muscolari',
  toolBody: "Tieni d'occhio le aree che devono riposare.",
  screenTitle: 'Problemi muscolari',
  screenSubtitle: 'Registra e gestisci i fastidi',
  noActiveCount: 'Nessun problema muscolare',
  activeHelp:
    "Finché un'area è in riposo completo, Tovrik toglie dai suggerimenti automatici gli esercizi che la caricano.",
  restMinimumHelp:
    'Il tempo di riposo è il tempo minimo in cui Tovrik sospende i suggerimenti, non una stima di quanto ci vuole per guarire.',
  infoAction: 'Scopri di più su indolenzimento e dolore',
  infoTitle: "Indolenzimento, dolore e ritorno all'allenamento",
  domsGuideTitle: 'Indolenzimento o infortunio?',
  domsGuideNormalLabel: 'Indolenzimento normale:',
  domsGuideNormalBody:
    "Una sensazione sorda e rigida in tutto il muscolo, che arriva uno o due giorni dopo l'allenamento. Spesso si attenua con il movimento e passa in pochi giorni.",
  domsGuideSharpLabel: 'Dolore acuto:',
  domsGuideSharpBody:
    "Un dolore improvviso o una fitta in un punto preciso, o un dolore che cresce con il carico, può essere un infortunio. Interrompi l'esercizio e lascia riposare l'area.",
  medicalWarningTitle: 'Quando rivolgerti a un medico',
  medicalWarningIntro: 'Rivolgiti al più presto a un medico se hai:',
  medicalWarningSeverePain: "Dolore forte o che peggiora, o che ti impedisce di usare l'area normalmente",
  medicalWarningSwelling: 'Gonfiore evidente, lividi o un cambiamento visibile della forma',
  medicalWarningTorn: 'La sensazione di uno schiocco o di uno strappo, o una perdita improvvisa di forza',
  medicalWarningNeurological: 'Intorpidimento, formicolio o dolore che si estende a un braccio o a una gamba',
  medicalDisclaimer:
    'Tovrik non è un dispositivo medico. Non diagnostica né cura infortuni e non sostituisce il parere di un professionista sanitario.',
  rebuildGuideTitle: 'Riprendi gradualmente',
  rebuildGuideIntro:
    'Quando i movimenti di tutti i giorni non fanno più male, fai un passo alla volta. Se il dolore torna, fai un passo indietro.',
  rebuildGuideGentleLabel: 'Movimento delicato:',
  rebuildGuideGentleBody: "Muovi l'area senza carico, solo finché ti senti a tuo agio.",
  rebuildGuideIsometricLabel: 'Tenute statiche:',
  rebuildGuideIsometricBody:
    "Contrai il muscolo contro una resistenza leggera, senza muovere l'articolazione. Tieni per poco e continua a respirare.",
  rebuildGuideEccentricLabel: 'Discesa lenta:',
  rebuildGuideEccentricBody:
    "Abbassa un peso leggero lentamente e con controllo. Aggiungi carico solo se anche il giorno dopo l'area sta bene.",
  addPopupTitle: 'Aggiungi problema muscolare',
  addPopupBody:
    'Scegli il gruppo muscolare che deve riposare. Tovrik lo tiene fuori dai suggerimenti automatici finché non li riattivi.',
  muscleGroupLabel: 'Gruppo muscolare',
  noteLabel: 'Nota',
  notePlaceholder: 'Le tue note',
  addAction: 'Aggiungi problema muscolare',
  unknownArea: 'Area sconosciuta',
  multiAreaTitle: '{first} + altri {count}',
  registered: 'Registrato',
  registeredAtRelative: 'Registrato: {date} · {relative}',
  today: 'Oggi',
  yesterday: 'Ieri',
  markResolved: 'Rimuovi ed elimina',
  markReload: 'Consenti suggerimenti prudenti',
  markRest: "Rimetti l'area in riposo completo",
  earlyReloadTitle: 'Consentire già i suggerimenti?',
  earlyReloadBody:
    "Per sicurezza Tovrik tiene quest'area fuori dai suggerimenti ancora per almeno {duration}. Consenti i suggerimenti prudenti solo se riesci a muoverla senza dolore.",
  earlyResolveTitle: 'Rimuovere ed eliminare ora?',
  earlyResolveBody:
    "Per sicurezza Tovrik tiene quest'area fuori dai suggerimenti ancora per almeno {duration}. Se rimuovi ora il problema, viene eliminato e l'area può essere di nuovo suggerita come al solito.",
  restDurationOneHour: '1 ora',
  restDurationHours: '{count} ore',
  restDurationOneDay: '1 giorno',
  restDurationDays: '{count} giorni',
  restDurationOneWeek: '1 settimana',
  restDurationWeeks: '{count} settimane',
  restDurationOneMonth: '1 mese',
  restDurationMonths: '{count} mesi',
  restDurationOneYear: '1 anno',
  restDurationYears: '{count} anni',
  restRecommendationRemaining: "Quest'area resta fuori dai suggerimenti automatici per {duration}",
  restRecommendationRegisteredFor: 'Registrato da {duration}',
  alreadyRegistered: 'Già registrato',
  duplicateMuscleGroup: 'Questo gruppo muscolare ha già un problema attivo.',
  healthConsentLabel:
    'Acconsento esplicitamente a che Tovrik conservi questo problema muscolare come dato sulla salute e lo usi per adattare i miei suggerimenti. Posso revocare il consenso in qualsiasi momento con «Rimuovi ed elimina».',
  healthConsentPrivacyLink: "Leggi l'informativa sulla privacy.",
  statusInfoAction: 'Che cosa significa «{status}»',
  loadFailed: 'Impossibile caricare i problemi muscolari.',
  saveFailed: 'Impossibile salvare la modifica.',
  phaseRest: 'Riposo completo',
  phaseReload: 'Suggerimenti prudenti',
} as const satisfies Translation<typeof english>
