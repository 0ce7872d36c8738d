import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'Vad visar det här?',
  mostTrainedHelpBody:
    'Övningarna rankas efter antalet arbetsset under den valda perioden. Uppvärmningsset räknas inte. Använd filtret för att välja period och muskelgrupp.',
  exerciseProgressHelpBody:
    'Jämför genomsnittligt uppskattat 1RM för samma övning mellan en tidigare och en senare del av perioden. Procenttalet visar förändringen i uppskattad styrka.',
  recordsHelpBody:
    'Varje övning visar upp till tre av dina bästa lyft, rankade efter uppskattat 1RM: en uppskattning av vikten du skulle kunna lyfta en gång. Använd filtret för Push, Pull eller Ben, eller sök efter en övning.',
  trainingAnalysisHelpBody:
    'Grafen följer muskelgruppen, perioden och grupperingen som du väljer i grafalternativen. Visa varje träningspass eller gruppera träningen per vecka eller månad.',
  preview: {
    mostTrainedTitle: 'Mest tränade de senaste 8 veckorna',
    sinceFirstWorkout: 'Sedan starten',
    exploreHistory: 'Utforska historiken',
    seeMore: 'Visa mer',
    seeAll: 'Visa alla',
    latestRecord: 'Senaste rekord',
    bestDevelopment: 'Bästa utveckling',
    partialHistory: 'Visar den historik som finns. Översikten uppdateras när resten är klar.',
    historyUnavailable: 'Historiken är inte klar på den här enheten än.',
  },
  mostTrainedEmpty: 'Inga arbetsset under den valda perioden.',
  muscleScoreEmpty: 'Inga arbetsset med RIR under den valda perioden.',
  exerciseProgressTitle: 'Övningsutveckling',
  averageOneRepMax: 'Genomsnittligt 1RM',
  exerciseProgressLoading: 'Laddar övningsutveckling...',
  exerciseProgressLoadFailed: 'Övningsutveckling kunde inte laddas.',
  exerciseProgressEmptyTitle: 'Ingen tydlig övningsutveckling än',
  exerciseProgressEmptyBody:
    'Träna samma övning minst två gånger både under den senaste perioden och under jämförelseperioden för att se utvecklingen.',
  trainingAnalysisTitle: 'Träningsanalys',
  mostInvolvedMuscleGroupsTitle: 'Mest involverade muskelgrupper',
  muscleVolumeAttributionNote: 'Volymen fördelas efter hur stor del av varje övning musklerna står för.',
  muscleScoreRankingNote: 'Grupperna rankas efter totala muskelpoäng för den valda perioden.',
  liftedVolumeTitle: 'Volym',
  recordsTitle: 'Personliga rekord',
  recordsHeaderSubtitle: 'Dina bästa lyft',
  recordsBody: 'Bästa lyft, senaste rekord och starkaste övningar.',
  progressPeriodRequired: 'För att jämföra framsteg behövs en period på 30 dagar till 3 år.',
} as const satisfies Translation<typeof english>
