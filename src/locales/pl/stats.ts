/*
 * Supplies the Polish texts for training statistics: help explanations, preview cards, exercise
 * progress, muscle analysis and records. The help texts state how figures are ranked or compared,
 * so they act as a user-facing description of the calculations and have to stay in step with them.
 */
import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

/**
 * Limits are written into the sentences rather than passed in: 8 weeks for the most trained
 * exercises, three results per exercise, and 30 days to 3 years for comparing progress. A changed
 * limit therefore needs a text edit here. `exerciseProgressEmptyBody` asks for two sessions of an
 * exercise in each of two periods, so at least four in total; three recent ones and one earlier
 * would not meet it. `muscleScoreEmpty` differs from `mostTrainedEmpty` by requiring working sets
 * with RIR, so a period can have working sets and still fit that message.
 */
export const stats = {
  helpTitle: 'Co to pokazuje?',
  mostTrainedHelpBody:
    'Ćwiczenia są uszeregowane według liczby serii roboczych w wybranym okresie. Serie rozgrzewkowe się nie liczą. Okres i grupę mięśni wybierzesz w opcjach wykresu.',
  exerciseProgressHelpBody:
    'Porównuje średni szacowany 1RM w tym samym ćwiczeniu z wcześniejszej i późniejszej części okresu. Wartość procentowa pokazuje zmianę szacowanej siły.',
  recordsHelpBody:
    'Przy każdym ćwiczeniu widzisz do trzech swoich najlepszych wyników, uszeregowanych według szacowanego 1RM, czyli ciężaru, który prawdopodobnie podniesiesz jeden raz. Użyj filtra „Pchanie”, „Ciągnięcie” lub „Nogi” albo wyszukaj ćwiczenie.',
  trainingAnalysisHelpBody:
    'Wykres pokazuje grupę mięśni, okres i grupowanie, które wybierzesz w opcjach wykresu. Możesz zobaczyć każdy trening osobno albo zebrać je w tygodnie lub miesiące.',
  preview: {
    mostTrainedTitle: 'Najczęściej trenowane w ostatnich 8 tygodniach',
    sinceFirstWorkout: 'Od pierwszego treningu',
    exploreHistory: 'Przeglądaj historię',
    seeMore: 'Zobacz więcej',
    seeAll: 'Zobacz wszystkie',
    latestRecord: 'Ostatni rekord',
    bestDevelopment: 'Największy postęp',
    partialHistory: 'Pokazujemy dostępną historię. Przegląd zaktualizuje się, gdy reszta będzie gotowa.',
    historyUnavailable: 'Historia nie jest jeszcze gotowa na tym urządzeniu.',
  },
  mostTrainedEmpty: 'Brak serii roboczych w wybranym okresie.',
  muscleScoreEmpty: 'Brak serii roboczych z RIR w wybranym okresie.',
  exerciseProgressTitle: 'Postęp w ćwiczeniach',
  averageOneRepMax: 'Średni 1RM',
  exerciseProgressLoading: 'Ładowanie postępu w ćwiczeniach...',
  exerciseProgressLoadFailed: 'Nie udało się wczytać postępu w ćwiczeniach.',
  exerciseProgressEmptyTitle: 'Na razie brak wyraźnego postępu w ćwiczeniach',
  exerciseProgressEmptyBody:
    'Wykonaj to samo ćwiczenie co najmniej dwa razy w ostatnim okresie i co najmniej dwa razy w okresie porównawczym, a zobaczysz zmianę.',
  trainingAnalysisTitle: 'Analiza treningu',
  mostInvolvedMuscleGroupsTitle: 'Najbardziej zaangażowane grupy mięśni',
  muscleVolumeAttributionNote: 'Tonaż dzielimy według udziału mięśni zapisanego przy każdym ćwiczeniu.',
  muscleScoreRankingNote: 'Grupy są uszeregowane według sumy punktów mięśniowych w wybranym okresie.',
  liftedVolumeTitle: 'Tonaż',
  recordsTitle: 'Rekordy życiowe',
  recordsHeaderSubtitle: 'Twoje najlepsze wyniki',
  recordsBody: 'Najlepsze wyniki, ostatnie rekordy i najmocniejsze ćwiczenia.',
  progressPeriodRequired: 'Aby porównać postęp, wybierz okres od 30 dni do 3 lat.',
} as const satisfies Translation<typeof english>
