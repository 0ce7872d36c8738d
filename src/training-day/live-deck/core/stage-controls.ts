import type { Ref } from 'vue'

type Reading<T> = Readonly<Ref<T>>

/** What the stages may ask of the deck's flow. */
export interface DeckFlowCalls {
  confirmWeight: () => Promise<void>
  /** True when a set was logged. A call while another is under way gives false. */
  registerActiveWithSummary: () => Promise<boolean>
}

interface WeightStageControl {
  /** The page start that shows the weight in focus. */
  focusWeightPage: Reading<number>
  /** The weight offered while none is chosen. */
  suggestedWeightChoice: Reading<number | null>
  weightConfirmEnabled: Reading<boolean>
  weightConfirmLabel: Reading<string>
  refreshWeightChoices: () => void
  pickWeightChoice: (weight: number) => void
  openPlateGuidePicker: () => void
  openPlateGuideEquipmentSettings: () => void
}

interface RoundStageControl {
  countIn: { phase: Reading<number | 'start' | null>; active: Reading<boolean>; startNow: () => void }
  /** A time above 0 is entered, and a guided round has its full time. */
  roundDurationValid: Reading<boolean>
  countdownTargetValid: Reading<boolean>
  canRegisterTimeOnlyRound: Reading<boolean>
  durationPadOpen: Reading<boolean>
  /** A stopped time or the countdown's time is being edited. */
  correctingDuration: Reading<boolean>
  /** Also ends a correction. */
  closeDurationPad: () => void
  closeDistancePad: () => void
  startStopwatch: () => void
  startCountdown: () => void
  pauseClock: () => void
  continueClock: () => void
  stopClock: () => void
  resetClock: () => void
  continueRoundRepetitions: () => void
  registerTimeOnlyRound: () => void
}

interface EffortStageControl {
  largeRestTimerOpen: Reading<boolean>
  /** A RIR is chosen or skipped. */
  rirAnswered: Reading<boolean>
  registerRirLabel: Reading<string>
  registerReps: () => void
  registerRir: () => void
  chooseSkippedRir: () => void
}

/** What the deck's flow and footer need of the stages. */
export interface StageControls {
  weight: WeightStageControl
  rounds: RoundStageControl
  effort: EffortStageControl
}
