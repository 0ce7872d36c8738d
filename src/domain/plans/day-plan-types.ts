/** Two drills of a day that are done alternately, one set of each in a round. */
export interface DaySuperset {
  id: string
  drillIds: [number, number]
  finishedDrillIds: number[]
  /** Rounds are counted from this instant. */
  createdAt: string
}

export const trainingModes = ['suggested', 'free'] as const

/** "suggested" shows the prescribed sets with their targets, "free" only what was logged. */
export type TrainingMode = (typeof trainingModes)[number]

export interface TrainingGuidance {
  defaultMode: TrainingMode
  /** By drill id. */
  drillOverrides: Record<number, TrainingMode>
}
