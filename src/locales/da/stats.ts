/*
 * Gives the Danish wording for the progress screens: most trained exercises, progress per
 * exercise, training analysis and personal records. Help texts explain how each figure is worked
 * out, `preview` groups the short labels for the summary cards, and the remaining keys cover
 * titles, loading, failure and empty states. Several sentences state calculation rules in words,
 * so they are only true as long as the calculations follow the same rules.
 */
import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

/**
 * The limits are written out as plain text with no tokens: 8 weeks in the preview title, up to
 * three lifts per exercise, a period from 30 days to 3 years, and at least two sessions both early
 * and late in the period. A change to such a limit elsewhere will not show up here by itself. By
 * the progress help text, an average estimated 1RM going from 80 kg early to 88 kg late is a
 * change of 10 percent. Two early sessions and one late one fall short of the stated minimum.
 */
export const stats = {
  helpTitle: 'Hvad viser det her?',
  mostTrainedHelpBody:
    'Øvelserne er rangeret efter antal arbejdssæt i den valgte periode. Opvarmningssæt tæller ikke med. Brug filteret til at vælge periode og muskelgruppe.',
  exerciseProgressHelpBody:
    'Sammenligner den gennemsnitlige estimerede 1RM for samme øvelse tidligt og sent i perioden. Procenten viser ændringen i estimeret styrke.',
  recordsHelpBody:
    'For hver øvelse ser du op til tre af dine bedste løft, rangeret efter estimeret 1RM: et skøn over den vægt, du kan løfte én gang. Filtrer efter Pres, Træk eller Ben, eller søg efter en øvelse.',
  trainingAnalysisHelpBody:
    'Grafen følger den muskelgruppe, periode og gruppering, du vælger i filteret. Vis hver træning for sig, eller saml træningen pr. uge eller måned.',
  preview: {
    mostTrainedTitle: 'Mest trænet de seneste 8 uger',
    sinceFirstWorkout: 'Siden første træning',
    exploreHistory: 'Udforsk historikken',
    seeMore: 'Se mere',
    seeAll: 'Se alle',
    latestRecord: 'Seneste rekord',
    bestDevelopment: 'Størst fremgang',
    partialHistory: 'Viser den tilgængelige historik. Oversigten opdateres, når resten er klar.',
    historyUnavailable: 'Historikken er ikke klar på denne enhed endnu.',
  },
  mostTrainedEmpty: 'Ingen arbejdssæt i den valgte periode.',
  muscleScoreEmpty: 'Ingen arbejdssæt med RIR i den valgte periode.',
  exerciseProgressTitle: 'Fremgang pr. øvelse',
  averageOneRepMax: 'Gennemsnitlig 1RM',
  exerciseProgressLoading: 'Indlæser fremgang...',
  exerciseProgressLoadFailed: 'Fremgangen kunne ikke indlæses.',
  exerciseProgressEmptyTitle: 'Ingen tydelig fremgang endnu',
  exerciseProgressEmptyBody:
    'Træn samme øvelse mindst to gange tidligt og mindst to gange sent i perioden for at se udviklingen.',
  trainingAnalysisTitle: 'Træningsanalyse',
  mostInvolvedMuscleGroupsTitle: 'Mest brugte muskelgrupper',
  muscleVolumeAttributionNote: 'Volumen fordeles efter de muskelandele, der er registreret for hver øvelse.',
  muscleScoreRankingNote: 'Grupperne er rangeret efter samlet muskelscore i den valgte periode.',
  liftedVolumeTitle: 'Løftet volumen',
  recordsTitle: 'Personlige rekorder',
  recordsHeaderSubtitle: 'Dine bedste løft',
  recordsBody: 'Bedste løft, nye rekorder og dine stærkeste øvelser.',
  progressPeriodRequired: 'For at sammenligne fremgang skal perioden være fra 30 dage til 3 år.',
} as const satisfies Translation<typeof english>
