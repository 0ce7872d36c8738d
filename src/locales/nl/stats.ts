import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'Wat zie je hier?',
  mostTrainedHelpBody:
    'De oefeningen staan op volgorde van het aantal werksets in de gekozen periode. Opwarmsets tellen niet mee. Kies met het filter een periode en spiergroep.',
  exerciseProgressHelpBody:
    'Vergelijkt je gemiddelde geschatte 1RM van dezelfde oefening in een vroeger en een later deel van de periode. Het percentage laat zien hoeveel je geschatte kracht is veranderd.',
  recordsHelpBody:
    'Bij elke oefening zie je maximaal drie van je beste lifts, gerangschikt op geschatte 1RM: een schatting van het gewicht dat je één keer kunt tillen. Filter op ‘Duwen’, ‘Trekken’ of ‘Benen’, of zoek een oefening.',
  trainingAnalysisHelpBody:
    'De grafiek volgt de spiergroep, periode en groepering uit de grafiekopties. Bekijk elke training apart of groepeer ze per week of maand.',
  preview: {
    mostTrainedTitle: 'Meest getraind in de laatste 8 weken',
    sinceFirstWorkout: 'Sinds de eerste training',
    exploreHistory: 'Geschiedenis verkennen',
    seeMore: 'Meer bekijken',
    seeAll: 'Alles bekijken',
    latestRecord: 'Laatste record',
    bestDevelopment: 'Grootste vooruitgang',
    partialHistory:
      'Dit is de geschiedenis die al beschikbaar is. Het overzicht wordt bijgewerkt zodra de rest klaar is.',
    historyUnavailable: 'De geschiedenis is nog niet klaar op dit apparaat.',
  },
  mostTrainedEmpty: 'Geen werksets in de gekozen periode.',
  muscleScoreEmpty: 'Geen werksets met RIR in de gekozen periode.',
  exerciseProgressTitle: 'Voortgang per oefening',
  averageOneRepMax: 'Gemiddelde 1RM',
  exerciseProgressLoading: 'Voortgang per oefening laden...',
  exerciseProgressLoadFailed: 'Kan de voortgang per oefening niet laden.',
  exerciseProgressEmptyTitle: 'Nog geen duidelijke voortgang',
  exerciseProgressEmptyBody:
    'Train dezelfde oefening minstens twee keer in de recente periode en twee keer in de periode ervoor, dan zie je hoe je je ontwikkelt.',
  trainingAnalysisTitle: 'Trainingsanalyse',
  mostInvolvedMuscleGroupsTitle: 'Meest gebruikte spiergroepen',
  muscleVolumeAttributionNote: 'Het volume wordt verdeeld volgens het aandeel van elke spier in de oefening.',
  muscleScoreRankingNote: 'De groepen staan op volgorde van hun totale spierscore in de gekozen periode.',
  liftedVolumeTitle: 'Getild volume',
  recordsTitle: 'Persoonlijke records',
  recordsHeaderSubtitle: 'Jouw beste lifts',
  recordsBody: 'Je beste lifts, nieuwste records en sterkste oefeningen.',
  progressPeriodRequired: 'Om voortgang te vergelijken is een periode van 30 dagen tot 3 jaar nodig.',
} as const satisfies Translation<typeof english>
