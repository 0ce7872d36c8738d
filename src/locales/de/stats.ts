import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'Was sehe ich hier?',
  mostTrainedHelpBody:
    'Die Übungen sind nach der Zahl der Arbeitssätze im gewählten Zeitraum sortiert. Aufwärmsätze zählen nicht mit. Zeitraum und Muskelgruppe wählen Sie im Filter.',
  exerciseProgressHelpBody:
    'Verglichen wird Ihr geschätztes 1RM in derselben Übung, im Schnitt am Anfang und am Ende des Zeitraums. Die Prozentzahl zeigt, wie sich Ihre geschätzte Kraft verändert hat.',
  recordsHelpBody:
    'Zu jeder Übung sehen Sie bis zu drei Ihrer besten Sätze, sortiert nach geschätztem 1RM. Das ist das Gewicht, das Sie vermutlich genau einmal heben könnten. Filtern Sie nach Drücken, Ziehen oder Beinen, oder suchen Sie eine Übung.',
  trainingAnalysisHelpBody:
    'Das Diagramm richtet sich nach Muskelgruppe, Zeitraum und Gruppierung in den Diagrammoptionen. Sie können jedes Training einzeln sehen oder nach Woche oder Monat zusammenfassen.',
  preview: {
    mostTrainedTitle: 'Am meisten trainiert in den letzten 8 Wochen',
    sinceFirstWorkout: 'Seit dem ersten Training',
    exploreHistory: 'Verlauf erkunden',
    seeMore: 'Mehr ansehen',
    seeAll: 'Alle ansehen',
    latestRecord: 'Neuester Rekord',
    bestDevelopment: 'Größter Fortschritt',
    partialHistory:
      'Sie sehen den Verlauf, der schon da ist. Die Übersicht aktualisiert sich, sobald der Rest bereit ist.',
    historyUnavailable: 'Der Verlauf ist auf diesem Gerät noch nicht bereit.',
  },
  mostTrainedEmpty: 'Keine Arbeitssätze im gewählten Zeitraum.',
  muscleScoreEmpty: 'Keine Arbeitssätze mit RIR im gewählten Zeitraum.',
  exerciseProgressTitle: 'Fortschritt je Übung',
  averageOneRepMax: 'Durchschnittliches 1RM',
  exerciseProgressLoading: 'Fortschritt wird geladen...',
  exerciseProgressLoadFailed: 'Der Fortschritt konnte nicht geladen werden.',
  exerciseProgressEmptyTitle: 'Noch kein klarer Fortschritt',
  exerciseProgressEmptyBody:
    'Trainieren Sie dieselbe Übung mindestens zweimal im aktuellen und zweimal im früheren Zeitraum, dann sehen Sie die Entwicklung.',
  trainingAnalysisTitle: 'Trainingsanalyse',
  mostInvolvedMuscleGroupsTitle: 'Am stärksten beteiligte Muskelgruppen',
  muscleVolumeAttributionNote: 'Das Volumen wird nach den Muskelanteilen verteilt, die für jede Übung hinterlegt sind.',
  muscleScoreRankingNote: 'Die Gruppen sind nach ihren gesamten Muskelpunkten im gewählten Zeitraum sortiert.',
  liftedVolumeTitle: 'Volumen',
  recordsTitle: 'Persönliche Rekorde',
  recordsHeaderSubtitle: 'Ihre besten Sätze',
  recordsBody: 'Beste Sätze, neue Rekorde und Ihre stärksten Übungen.',
  progressPeriodRequired: 'Für den Vergleich muss der Zeitraum zwischen 30 Tagen und 3 Jahren liegen.',
} as const satisfies Translation<typeof english>
