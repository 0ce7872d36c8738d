export const stats = {
  helpTitle: 'What does this show?',
  mostTrainedHelpBody:
    'Exercises are ranked by the number of work sets in the selected period. Warm-up sets are excluded. Use the filter to choose a period and muscle group.',
  exerciseProgressHelpBody:
    'Compares average estimated 1RM for the same exercise between an earlier and a later part of the period. The percentage shows the change in estimated strength.',
  recordsHelpBody:
    'Each exercise shows up to three of your best lifts, ranked by estimated 1RM: an estimate of the weight you could lift once. Use the filter for Push, Pull or Legs, or search for an exercise.',
  trainingAnalysisHelpBody:
    'The graph follows the muscle group, period and grouping you choose in the graph options. Show each workout, or group them by week or month.',
  preview: {
    mostTrainedTitle: 'Most trained in the last 8 weeks',
    sinceFirstWorkout: 'Since the first workout',
    exploreHistory: 'Explore history',
    seeMore: 'See more',
    seeAll: 'See all',
    latestRecord: 'Latest record',
    bestDevelopment: 'Best development',
    partialHistory: 'Showing available history. This overview updates when the rest is ready.',
    historyUnavailable: 'History is not ready on this device yet.',
  },
  mostTrainedEmpty: 'No work sets in the selected period.',
  muscleScoreEmpty: 'No work sets with RIR in the selected period.',
  exerciseProgressTitle: 'Exercise progress',
  averageOneRepMax: 'Average 1RM',
  exerciseProgressLoading: 'Loading exercise progress...',
  exerciseProgressLoadFailed: 'Exercise progress could not be loaded.',
  exerciseProgressEmptyTitle: 'No clear exercise progress yet',
  exerciseProgressEmptyBody:
    'Train the same exercise at least twice in both the recent and comparison periods to see its development.',
  trainingAnalysisTitle: 'Training analysis',
  mostInvolvedMuscleGroupsTitle: 'Most involved muscle groups',
  muscleVolumeAttributionNote: 'Volume is attributed using each exercise’s recorded muscle shares.',
  muscleScoreRankingNote: 'Groups are ranked by total Muscle score for the selected period.',
  liftedVolumeTitle: 'Lifted volume',
  recordsTitle: 'Personal bests',
  recordsHeaderSubtitle: 'Your best lifts',
  recordsBody: 'Best lifts, recent records, and strongest exercises.',
  progressPeriodRequired: 'Progress comparison needs a period of 30 days to 3 years.',
} as const
