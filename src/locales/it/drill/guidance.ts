import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: "Leggermente più dura dell'obiettivo di sforzo.",
    moderate: "Un po' più dura dell'obiettivo di sforzo.",
    large: "Molto più dura dell'obiettivo di sforzo.",
  },
  inSessionGuidanceOnTarget: "Hai centrato l'obiettivo di sforzo.",
  inSessionGuidanceCelebration: {
    hit: {
      '0': 'Grande!',
      '1': 'Centrato!',
      '2': 'Proprio nel segno!',
      '3': 'Giusto così!',
      '4': 'Centro perfetto!',
      '5': 'Ottimo controllo!',
      '6': 'Che precisione!',
      '7': 'In pieno!',
      '8': 'Dosato alla perfezione!',
      '9': 'Obiettivo raggiunto!',
    },
    near: {
      '0': 'Buon lavoro!',
      '1': "Bell'impegno!",
      '2': 'Ben fatto!',
      '3': 'Forte!',
      '4': 'Ottimo lavoro!',
      '5': 'Buon ritmo!',
      '6': 'Bel controllo!',
      '7': 'Serie solida!',
      '8': 'Bella serie!',
      '9': 'Alla grande!',
    },
    off: {
      '0': 'Ben fatto!',
      '1': 'Anche questa serie è fatta!',
      '2': 'Serie nel diario!',
      '3': 'Lo sforzo conta!',
      '4': "Bell'impegno!",
      '5': 'Tieni il ritmo!',
      '6': 'Continua così!',
      '7': 'Buon lavoro!',
      '8': "Un'altra serie registrata!",
      '9': 'Forte, fino in fondo!',
    },
    far: {
      '0': 'Registrata!',
      '1': 'Anche questa serie è fatta!',
      '2': "Un'altra serie registrata!",
      '3': 'Serie completata!',
      '4': 'Tieni il ritmo!',
      '5': 'Da qui si va avanti!',
      '6': "Grande, l'hai finita!",
      '7': 'Lo sforzo conta!',
      '8': 'Serie annotata!',
      '9': 'Ottimo, tieni il conto di tutto!',
    },
  },
  inSessionGuidanceEasier: {
    slight: "Leggermente più facile dell'obiettivo di sforzo.",
    moderate: "Un po' più facile dell'obiettivo di sforzo.",
    large: "Molto più facile dell'obiettivo di sforzo.",
  },
  inSessionGuidanceNext: 'Prossimo suggerimento: {target}.',
  inSessionGuidanceNextEntered: 'Prossima serie: {target}.',
  inSessionGuidanceNextAdjusted:
    'Il prossimo suggerimento è stato aggiornato dopo la tua ultima serie di lavoro: {target}.',
  inSessionGuidanceNextAdjustedHarder:
    "Hai indicato RIR {actualRir}, l'obiettivo era {targetRir}. Il prossimo suggerimento è stato ricalcolato: {target}.",
  inSessionGuidanceNextAdjustedOnTarget: "Hai centrato l'obiettivo RIR. Prossimo suggerimento: {target}.",
  inSessionGuidanceNextAdjustedEasier:
    "Hai indicato RIR {actualRir}, l'obiettivo era {targetRir}. Il prossimo suggerimento è stato ricalcolato: {target}.",
  inSessionGuidancePriorityRir: 'La cosa più importante: fermati a RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Continua a fermarti a RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'La cosa più importante: questo è un riscaldamento.',
  inSessionGuidanceThresholdReached:
    'In questo allenamento hai raggiunto la quantità consigliata per il gruppo muscolare {muscle}.',
  startSuggestionCoachTargetingTitle: 'Serie di lavoro',
  liveDeckSuggestionsEnabled: 'Segui i suggerimenti',
  liveDeckSuggestionsEnabledFeedback: 'Suggerimenti attivati',
  liveDeckSuggestionTitleSavedWorkout: "Dall'allenamento salvato",
  liveDeckSuggestionTitleProgram: 'Programma di oggi',
  liveDeckSuggestionTitleDeload: 'Allenamento più facile',
  setLoggerSuggestionsComplete: 'I suggerimenti di oggi per questo esercizio sono completati.',
  aboutTodaysSuggestion: 'Il suggerimento di oggi',
  setLoggerGoalWarmupTitle: 'Riscaldamento',
  setLoggerGoalWarmupStart: 'Inizi con le serie di riscaldamento, poi passi alle serie di lavoro.',
  setLoggerGoalWarmupFirstPattern:
    'In questo allenamento non hai ancora registrato serie di lavoro per questo movimento.',
  liveDeckSkipWarmup: 'Vai subito alle serie di lavoro',
  liveDeckStartWithoutWarmup: "Inizia l'esercizio senza riscaldamento",
  setLoggerGoalWarmupRecommended: 'Prima delle serie di lavoro è consigliato un riscaldamento.',
  setLoggerGoalRirRange:
    "L'intervallo obiettivo è RIR {range}. Non devi centrare il valore di mezzo: dopo la serie registra la tua stima migliore.",
  setLoggerGoalRirEstimate:
    "Il RIR è una stima. Non devi centrare esattamente l'obiettivo: registra quante buone ripetizioni pensi di aver avuto in riserva.",
  setLoggerGoalProgressionTitle: 'Progressione per il prossimo allenamento',
  setLoggerGoalProgressionReps:
    'In ogni serie di lavoro pianificata punta al numero più alto di ripetizioni. Usa lo stesso carico e la stessa attrezzatura in tutte le serie di lavoro per avere un nuovo suggerimento di progressione.',
  setLoggerGoalProgressionRir:
    "Quando raggiungi le ripetizioni previste, un RIR di 1 o più nell'ultima serie pianificata permette un aumento. Con RIR 0 il carico resta uguale. Se salti il RIR, contano solo le ripetizioni. Se ne fai meno del minimo, il suggerimento può diventare più facile.",
  setLoggerGoalProgressionSteps:
    "Progressione può voler dire più peso, meno assistenza o più ripetizioni, secondo l'esercizio e l'attrezzatura. Con incrementi grandi possono servire prima più ripetizioni.",
  setLoggerGoalNextEffortTitle: 'Obiettivo di sforzo per la prossima serie di lavoro',
  setLoggerGoalEffortInstruction: 'Fermati quando pensi di avere ancora {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Fermati quando pensi di avere ancora {reserve}. Va bene fare meno o più ripetizioni di quelle suggerite.',
  setLoggerGoalReserve: '{rir} ripetizioni in riserva (RIR) con buona tecnica',
  setLoggerGoalReserveOne: '{rir} ripetizione in riserva (RIR) con buona tecnica',
  setLoggerGoalFreeSuggestionRir: 'Usa i suggerimenti come punto di partenza. Registra ciò che fai davvero.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'Il suggerimento si basa sulle serie precedenti di questo esercizio. Ciò che registri aiuta a formare il prossimo.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'Il suggerimento è stato adattato in base alla serie che hai appena fatto.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'Per questo esercizio abbiamo ancora pochi dati, quindi prova il peso con prudenza.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Scegli un peso iniziale che riesci a sollevare con controllo.',
  setLoggerGoalFreeSuggestion: 'Usa i suggerimenti come punto di partenza. Registra ciò che fai davvero.',
  setLoggerGoalSavedWorkout: 'Serie e ripetizioni seguono il tuo allenamento salvato. Registra ciò che fai davvero.',
  setLoggerGoalProgram:
    'Serie e ripetizioni seguono il tuo programma. Ciò che registri aiuta a stabilire il peso per la prossima volta.',
  setLoggerGoalProgramDeload: 'Questo è un allenamento più facile. Usa il peso previsto o meno.',
  setLoggerGoalLoadSetupMissing:
    'Gli incrementi della macchina non sono registrati, quindi Tovrik non può scegliere un carico preciso.',
  setLoggerGoalLoadNoEquipmentMatch: "Nessuno dei carichi che hai registrato rientra nell'intervallo calcolato.",
  setLoggerGoalLoadHistoryMissing:
    'Per questo esercizio non ci sono ancora abbastanza serie con RIR per suggerire un carico.',
  setLoggerGoalLoadTemplateMissing: "L'allenamento salvato non indica un carico preciso.",
  setLoggerGoalLoadProgramMissing:
    'Tovrik non ha ancora abbastanza dati dagli allenamenti precedenti per suggerire un carico preciso.',
} as const satisfies Translation<typeof english>
