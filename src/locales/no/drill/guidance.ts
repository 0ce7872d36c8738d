import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Slightly harder than the effort target.',
    moderate: 'Somewhat harder than the effort target.',
    large: 'Much harder than the effort target.',
  },
  inSessionGuidanceOnTarget: 'You hit the effort target.',
  inSessionGuidanceCelebration: {
    hit: {
      '0': 'Great!',
      '1': 'Nailed it!',
      '2': 'Right on target!',
      '3': 'Just right!',
      '4': 'Perfect hit!',
      '5': 'Great control!',
      '6': 'Spot on!',
      '7': 'That landed!',
      '8': 'Perfectly paced!',
      '9': 'Target achieved!',
    },
    near: {
      '0': 'Good work!',
      '1': 'Nice effort!',
      '2': 'Well done!',
      '3': 'Strong!',
      '4': 'Great job!',
      '5': 'Good flow!',
      '6': 'Nice control!',
      '7': 'Solid!',
      '8': 'Nice work!',
      '9': 'Well delivered!',
    },
    off: {
      '0': 'Well done!',
      '1': 'That set is in!',
      '2': 'Logged well!',
      '3': 'The effort counts!',
      '4': 'Nice effort!',
      '5': "You're keeping momentum!",
      '6': 'Keep it going!',
      '7': 'Good work!',
      '8': 'Another set logged!',
      '9': 'Great follow-through!',
    },
    far: {
      '0': 'Logged!',
      '1': 'That set is in!',
      '2': 'Another set logged!',
      '3': 'Set completed!',
      '4': "You're keeping momentum!",
      '5': 'Onward from here!',
      '6': 'Good job following through!',
      '7': 'The effort counts!',
      '8': 'Set noted!',
      '9': 'Good job tracking it!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Slightly easier than the effort target.',
    moderate: 'Somewhat easier than the effort target.',
    large: 'Much easier than the effort target.',
  },
  inSessionGuidanceNext: 'Next suggestion: {target}.',
  inSessionGuidanceNextEntered: 'Next: {target}.',
  inSessionGuidanceNextAdjusted: 'The next suggestion has been updated after your previous working set: {target}.',
  inSessionGuidanceNextAdjustedHarder:
    'You reported RIR {actualRir}, while the target was {targetRir}. The next suggestion has been recalculated: {target}.',
  inSessionGuidanceNextAdjustedOnTarget: 'You hit the RIR target. Next suggestion: {target}.',
  inSessionGuidanceNextAdjustedEasier:
    'You reported RIR {actualRir}, while the target was {targetRir}. The next suggestion has been recalculated: {target}.',
  inSessionGuidanceReps: '{reps} reps',
  inSessionGuidancePriorityRir: 'Most important: stop at RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Keep stopping at RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Most important: this is a warm-up.',
  inSessionGuidanceThresholdReached: 'The recommended amount for {muscle} has been reached in this workout.',
  startSuggestionCoachTargetingTitle: 'Work sets',
  liveDeckSuggestionsEnabled: 'Follow suggestions',
  liveDeckSuggestionsEnabledFeedback: 'Suggestions enabled',
  liveDeckSuggestionTitleSavedWorkout: 'From saved workout',
  liveDeckSuggestionTitleProgram: "Today's program",
  liveDeckSuggestionTitleDeload: 'Easier workout',
  setLoggerSuggestionsComplete: 'Today’s suggestions for this exercise are complete.',
  aboutTodaysSuggestion: 'About today’s suggestion',
  setLoggerGoalWarmupTitle: 'Warmup',
  setLoggerGoalWarmupStart: 'You begin with warm-up sets before your working sets.',
  setLoggerGoalWarmupFirstPattern: 'No working sets for this movement have been logged in this workout yet.',
  liveDeckSkipWarmup: 'Go straight to working sets',
  liveDeckStartWithoutWarmup: 'Start exercise without warm-up',
  setLoggerGoalWarmupRecommended: 'A warm-up is recommended before your working sets.',
  setLoggerGoalRirRange:
    'RIR {range} is the target range. You do not need to hit the midpoint exactly; log your best estimate after the set.',
  setLoggerGoalRirEstimate:
    'RIR is an estimate. You do not need to hit the target exactly; log how many good repetitions you think you had left.',
  setLoggerGoalProgressionTitle: 'Progression for the next session',
  setLoggerGoalProgressionReps:
    'Work towards the upper rep target in every planned working set. Use the same load and equipment setup throughout the working sets to get a new progression suggestion.',
  setLoggerGoalProgressionRir:
    'Once the rep target is met, RIR 1 or more on the last planned set allows an increase. RIR 0 keeps the load unchanged. If you skip RIR, reps alone are used. Reps below the lower target may lead to an easier suggestion.',
  setLoggerGoalProgressionSteps:
    'Progression can mean more weight, less assistance or more reps, depending on the exercise and equipment. Large weight steps may require more reps first.',
  setLoggerGoalNextEffortTitle: 'Effort target for your next working set',
  setLoggerGoalEffortInstruction: 'Stop when you think you have {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Stop when you think you have {reserve}. It is fine to do fewer or more repetitions than suggested.',
  setLoggerGoalReserve: '{rir} repetitions with good technique in reserve (RIR)',
  setLoggerGoalReserveOne: '{rir} repetition with good technique in reserve (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Use the suggestions as a starting point. Record what you actually do.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'The suggestion is based on previous sets of this exercise. What you record helps shape the next suggestion.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'The suggestion has been adjusted based on the set you just did.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'We have little history for this exercise, so try the weight cautiously.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Choose a starting weight you can lift with control.',
  setLoggerGoalFreeSuggestion: 'Use the suggestions as a starting point. Record what you actually do.',
  setLoggerGoalSavedWorkout: 'The sets and repetitions follow your saved workout. Record what you actually do.',
  setLoggerGoalProgram:
    'The sets and repetitions follow your program. What you record helps determine the weight for next time.',
  setLoggerGoalProgramDeload: 'This is a lighter workout. Use the planned weight or less.',
  setLoggerGoalLoadSetupMissing:
    "The machine's load steps have not been registered, so Tovrik cannot select a specific load.",
  setLoggerGoalLoadNoEquipmentMatch: 'None of your registered loads matches the calculated range.',
  setLoggerGoalLoadHistoryMissing: 'There is not enough history for this exercise to suggest a load yet.',
  setLoggerGoalLoadTemplateMissing: 'The saved workout does not include a specific load.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik does not yet have enough evidence from previous workouts to suggest a specific load.',
} as const satisfies Translation<typeof english>
