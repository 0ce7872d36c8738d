import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Nieco ciężej niż docelowy wysiłek.',
    moderate: 'Wyraźnie ciężej niż docelowy wysiłek.',
    large: 'Znacznie ciężej niż docelowy wysiłek.',
  },
  inSessionGuidanceOnTarget: 'Cel wysiłku trafiony.',
  inSessionGuidanceCelebration: {
    hit: {
      '0': 'Świetnie!',
      '1': 'W punkt!',
      '2': 'Prosto do celu!',
      '3': 'W sam raz!',
      '4': 'Idealne trafienie!',
      '5': 'Świetna kontrola!',
      '6': 'Bezbłędnie!',
      '7': 'Siadło!',
      '8': 'Idealne tempo!',
      '9': 'Cel osiągnięty!',
    },
    near: {
      '0': 'Dobra robota!',
      '1': 'Niezły wysiłek!',
      '2': 'Brawo!',
      '3': 'Mocno!',
      '4': 'Świetna robota!',
      '5': 'Dobry rytm!',
      '6': 'Niezła kontrola!',
      '7': 'Solidnie!',
      '8': 'Ładna robota!',
      '9': 'Dobrze wykonane!',
    },
    off: {
      '0': 'Brawo!',
      '1': 'Seria zaliczona!',
      '2': 'Dobrze zapisane!',
      '3': 'Liczy się wysiłek!',
      '4': 'Niezły wysiłek!',
      '5': 'Trzymasz rytm!',
      '6': 'Tak trzymaj!',
      '7': 'Dobra robota!',
      '8': 'Kolejna seria zapisana!',
      '9': 'Świetnie, że nie odpuszczasz!',
    },
    far: {
      '0': 'Zapisane!',
      '1': 'Seria zaliczona!',
      '2': 'Kolejna seria zapisana!',
      '3': 'Seria ukończona!',
      '4': 'Trzymasz rytm!',
      '5': 'Teraz tylko naprzód!',
      '6': 'Brawo za wytrwałość!',
      '7': 'Liczy się wysiłek!',
      '8': 'Seria zanotowana!',
      '9': 'Dobrze, że to zapisujesz!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Nieco lżej niż docelowy wysiłek.',
    moderate: 'Wyraźnie lżej niż docelowy wysiłek.',
    large: 'Znacznie lżej niż docelowy wysiłek.',
  },
  inSessionGuidanceNext: 'Następna sugestia: {target}',
  inSessionGuidanceNextEntered: 'Dalej: {target}',
  inSessionGuidanceNextAdjusted:
    'Następna sugestia została zaktualizowana po Twojej poprzedniej serii roboczej: {target}',
  inSessionGuidanceNextAdjustedHarder:
    'Twój RIR to {actualRir}, a celem był {targetRir}. Następna sugestia jest obliczona na nowo: {target}',
  inSessionGuidanceNextAdjustedOnTarget: 'Cel RIR trafiony. Następna sugestia: {target}',
  inSessionGuidanceNextAdjustedEasier:
    'Twój RIR to {actualRir}, a celem był {targetRir}. Następna sugestia jest obliczona na nowo: {target}',
  inSessionGuidancePriorityRir: 'Najważniejsze: zakończ przy RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Nadal kończ przy RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Najważniejsze: to jest rozgrzewka.',
  inSessionGuidanceThresholdReached: 'Zalecana objętość w tym treningu osiągnięta: {muscle}.',
  startSuggestionCoachTargetingTitle: 'Serie robocze',
  liveDeckSuggestionsEnabled: 'Korzystaj z sugestii',
  liveDeckSuggestionsEnabledFeedback: 'Włączono sugestie',
  liveDeckSuggestionTitleSavedWorkout: 'Z zapisanego treningu',
  liveDeckSuggestionTitleProgram: 'Dzisiejszy program',
  liveDeckSuggestionTitleDeload: 'Łatwiejszy trening',
  setLoggerSuggestionsComplete: 'Dzisiejsze sugestie dla tego ćwiczenia są wykonane.',
  aboutTodaysSuggestion: 'O dzisiejszej sugestii',
  setLoggerGoalWarmupTitle: 'Rozgrzewka',
  setLoggerGoalWarmupStart: 'Zaczynasz od serii rozgrzewkowych, a potem robisz serie robocze.',
  setLoggerGoalWarmupFirstPattern: 'W tym treningu nie ma jeszcze zapisanych serii roboczych z tym ruchem.',
  liveDeckSkipWarmup: 'Przejdź od razu do serii roboczych',
  liveDeckStartWithoutWarmup: 'Rozpocznij ćwiczenie bez rozgrzewki',
  setLoggerGoalWarmupRecommended: 'Przed seriami roboczymi zalecamy rozgrzewkę.',
  setLoggerGoalRirRange:
    'Docelowy zakres to RIR {range}. Nie musisz trafić dokładnie w środek; po serii zapisz swój najlepszy szacunek.',
  setLoggerGoalRirEstimate:
    'RIR to szacunek. Nie musisz trafić dokładnie w cel; zapisz, ile dobrych powtórzeń Twoim zdaniem zostało jeszcze w zapasie.',
  setLoggerGoalProgressionTitle: 'Progresja na następny trening',
  setLoggerGoalProgressionReps:
    'W każdej zaplanowanej serii roboczej dąż do górnej granicy powtórzeń. Aby dostać nową sugestię progresji, używaj we wszystkich seriach roboczych tego samego obciążenia i tej samej konfiguracji sprzętu.',
  setLoggerGoalProgressionRir:
    'Gdy osiągniesz cel powtórzeń, RIR 1 lub więcej w ostatniej zaplanowanej serii pozwala zwiększyć obciążenie. Przy RIR 0 obciążenie się nie zmienia. Jeśli pominiesz RIR, liczą się tylko powtórzenia. Mniej powtórzeń niż dolna granica celu może dać łatwiejszą sugestię.',
  setLoggerGoalProgressionSteps:
    'Progresja może oznaczać większy ciężar, mniejszą pomoc lub więcej powtórzeń, zależnie od ćwiczenia i sprzętu. Przy dużych krokach ciężaru najpierw może być potrzebne więcej powtórzeń.',
  setLoggerGoalNextEffortTitle: 'Cel wysiłku na następną serię roboczą',
  setLoggerGoalEffortInstruction: 'Zakończ {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Zakończ {reserve}. Możesz zrobić mniej lub więcej powtórzeń, niż sugerujemy.',
  setLoggerGoalReserve: 'z {rir} dobrymi powtórzeniami w zapasie (RIR)',
  setLoggerGoalReserveOne: 'z {rir} dobrym powtórzeniem w zapasie (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Traktuj sugestie jako punkt wyjścia. Zapisuj to, co naprawdę robisz.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'Sugestia opiera się na wcześniejszych seriach tego ćwiczenia. To, co zapiszesz, wpłynie na następną sugestię.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'Sugestia jest dopasowana do Twojej ostatniej serii.',
  setLoggerGoalFreeSuggestionRirLowConfidence: 'Mamy mało historii tego ćwiczenia, więc ostrożnie wypróbuj ten ciężar.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Wybierz ciężar początkowy, który podniesiesz z kontrolą.',
  setLoggerGoalFreeSuggestion: 'Traktuj sugestie jako punkt wyjścia. Zapisuj to, co naprawdę robisz.',
  setLoggerGoalSavedWorkout:
    'Serie i powtórzenia pochodzą z Twojego zapisanego treningu. Zapisuj to, co naprawdę robisz.',
  setLoggerGoalProgram:
    'Serie i powtórzenia pochodzą z Twojego programu. To, co zapiszesz, pomoże ustalić ciężar na następny raz.',
  setLoggerGoalProgramDeload: 'To łatwiejszy trening. Użyj zaplanowanego ciężaru lub mniejszego.',
  setLoggerGoalLoadSetupMissing:
    'Brakuje kroków ciężaru tej maszyny, więc Tovrik nie może wybrać konkretnego obciążenia.',
  setLoggerGoalLoadNoEquipmentMatch: 'Żadne z Twoich zarejestrowanych obciążeń nie mieści się w obliczonym zakresie.',
  setLoggerGoalLoadHistoryMissing: 'To ćwiczenie ma jeszcze za mało serii z RIR, żeby zasugerować obciążenie.',
  setLoggerGoalLoadTemplateMissing: 'Zapisany trening nie zawiera konkretnego obciążenia.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik ma jeszcze za mało danych z wcześniejszych treningów, żeby zasugerować konkretne obciążenie.',
} as const satisfies Translation<typeof english>
