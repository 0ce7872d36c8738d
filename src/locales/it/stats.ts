/*
 * Supplies the Italian texts for the training statistics: help, previews, empty states, loading
 * errors and headings. The nested `preview` group is flattened with the rest, so its texts get
 * keys such as `preview.seeAll`.
 */
import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

/**
 * No text here has a placeholder, so the type accepts any string and checks the keys alone. Limits
 * are therefore written out as words: the last 8 weeks in `preview.mostTrainedTitle`, up to three
 * lifts per exercise in `recordsHelpBody`, 30 days to 3 years in `progressPeriodRequired`, and at
 * least two sessions in both periods in `exerciseProgressEmptyBody`. A changed limit does not
 * reach these sentences by itself. The help texts also state counting rules, such as warm-up sets
 * being left out of the ranking, which must agree with the calculation.
 */
export const stats = {
  helpTitle: 'Che cosa vedi qui?',
  mostTrainedHelpBody:
    'Gli esercizi sono ordinati per numero di serie di lavoro nel periodo scelto. Le serie di riscaldamento non contano. Con il filtro scegli periodo e gruppo muscolare.',
  exerciseProgressHelpBody:
    "Confronta l'1RM stimato medio dello stesso esercizio tra una parte precedente e una successiva del periodo. La percentuale mostra quanto è cambiata la forza stimata.",
  recordsHelpBody:
    'Per ogni esercizio vedi fino a tre delle tue migliori alzate, ordinate per 1RM stimato: una stima del peso che potresti sollevare una volta. Usa il filtro Spinta, Trazione o Gambe, oppure cerca un esercizio.',
  trainingAnalysisHelpBody:
    'Il grafico segue il gruppo muscolare, il periodo e il raggruppamento scelti nelle opzioni. Puoi vedere ogni allenamento o raggruppare per settimana o mese.',
  preview: {
    mostTrainedTitle: 'I più allenati nelle ultime 8 settimane',
    sinceFirstWorkout: 'Dal primo allenamento',
    exploreHistory: 'Esplora lo storico',
    seeMore: 'Vedi altro',
    seeAll: 'Vedi tutto',
    latestRecord: 'Ultimo record',
    bestDevelopment: 'Miglior progresso',
    partialHistory: 'Vedi lo storico disponibile. La panoramica si aggiorna quando arriva il resto.',
    historyUnavailable: 'Lo storico non è ancora pronto su questo dispositivo.',
  },
  mostTrainedEmpty: 'Nessuna serie di lavoro nel periodo scelto.',
  muscleScoreEmpty: 'Nessuna serie di lavoro con RIR nel periodo scelto.',
  exerciseProgressTitle: 'Progressi negli esercizi',
  averageOneRepMax: '1RM medio',
  exerciseProgressLoading: 'Caricamento dei progressi in corso...',
  exerciseProgressLoadFailed: 'Impossibile caricare i progressi negli esercizi.',
  exerciseProgressEmptyTitle: 'Ancora nessun progresso evidente',
  exerciseProgressEmptyBody:
    'Fai lo stesso esercizio almeno due volte sia nel periodo recente sia in quello di confronto per vedere come migliora.',
  trainingAnalysisTitle: "Analisi dell'allenamento",
  mostInvolvedMuscleGroupsTitle: 'Gruppi muscolari più coinvolti',
  muscleVolumeAttributionNote: 'Il volume è diviso tra i muscoli secondo le quote registrate per ogni esercizio.',
  muscleScoreRankingNote: 'I gruppi sono ordinati per Punteggio muscolare totale nel periodo scelto.',
  liftedVolumeTitle: 'Volume sollevato',
  recordsTitle: 'Record personali',
  recordsHeaderSubtitle: 'Le tue migliori alzate',
  recordsBody: 'Migliori alzate, record recenti ed esercizi più forti.',
  progressPeriodRequired: 'Per confrontare i progressi scegli un periodo da 30 giorni a 3 anni.',
} as const satisfies Translation<typeof english>
