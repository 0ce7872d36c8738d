export const timer = {
  recommendedRest: 'Recommended rest: {time}',
  warmupLabel: 'Warm-up',
  restStatus: 'Rest',
  restCompleteStatus: 'Rest complete',
  readyStatus: 'Ready',
} as const
