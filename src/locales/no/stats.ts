import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'Hva viser dette?',
  mostTrainedHelpBody:
    'Øvelsene er rangert etter antall arbeidssett i valgt periode. Oppvarmingssett teller ikke med. Bruk filteret til å velge periode og muskelgruppe.',
  exerciseProgressHelpBody:
    'Sammenligner snittet av estimert 1RM i samme øvelse tidlig og sent i perioden. Prosenten viser endringen i estimert styrke.',
  recordsHelpBody:
    'For hver øvelse ser du opptil tre av de beste løftene dine, rangert etter estimert 1RM: et anslag på hva du kan løfte én gang. Filtrer på Push, Pull eller Bein, eller søk etter en øvelse.',
  trainingAnalysisHelpBody:
    'Grafen følger muskelgruppen, perioden og grupperingen du velger i grafvalgene. Vis hver økt for seg, eller samle treningen per uke eller måned.',
  preview: {
    mostTrainedTitle: 'Mest trent de siste 8 ukene',
    sinceFirstWorkout: 'Siden første økt',
    exploreHistory: 'Utforsk historikken',
    seeMore: 'Se mer',
    seeAll: 'Se alle',
    latestRecord: 'Siste rekord',
    bestDevelopment: 'Størst fremgang',
    partialHistory: 'Viser historikken som er tilgjengelig. Oversikten oppdateres når resten er klar.',
    historyUnavailable: 'Historikken er ikke klar på denne enheten ennå.',
  },
  mostTrainedEmpty: 'Ingen arbeidssett i valgt periode.',
  muscleScoreEmpty: 'Ingen arbeidssett med RIR i valgt periode.',
  exerciseProgressTitle: 'Fremgang per øvelse',
  averageOneRepMax: 'Gjennomsnittlig 1RM',
  exerciseProgressLoading: 'Laster fremgang...',
  exerciseProgressLoadFailed: 'Kunne ikke laste fremgangen.',
  exerciseProgressEmptyTitle: 'Ingen tydelig fremgang ennå',
  exerciseProgressEmptyBody:
    'Tren samme øvelse minst to ganger både i den siste perioden og i perioden den sammenlignes med, så ser du utviklingen.',
  trainingAnalysisTitle: 'Treningsanalyse',
  mostInvolvedMuscleGroupsTitle: 'Mest brukte muskelgrupper',
  muscleVolumeAttributionNote: 'Volumet fordeles etter muskelandelene som er registrert for hver øvelse.',
  muscleScoreRankingNote: 'Gruppene er rangert etter samlet muskelscore i valgt periode.',
  liftedVolumeTitle: 'Løftet volum',
  recordsTitle: 'Personlige rekorder',
  recordsHeaderSubtitle: 'Dine beste løft',
  recordsBody: 'Beste løft, ferske rekorder og øvelsene du er sterkest i.',
  progressPeriodRequired: 'For å sammenligne fremgang må perioden være fra 30 dager til 3 år.',
} as const satisfies Translation<typeof english>
