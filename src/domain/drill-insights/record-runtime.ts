/** One personal record of a drill: a set that no other beats in both repetitions and weight. */
export interface RecordRow {
  drillId: number
  dayId: string
  date: string
  reps: number
  weight: number
  oneRm: number
  /** How many days and sets of the drill the whole history holds. */
  historyDayCount: number
  historySetCount: number
}

/** Record rows by drill id, as the backend sends them in `drill_records`. */
export type DrillRecordsMap = Record<string, RecordRow[]>

/** The records of one drill, in the orders that the screens read them. */
export interface RecordRuntime {
  drillId: number
  historyDayCount: number
  historySetCount: number
  hasMinimumHistory: boolean
  frontier: RecordRow[]
  topOneRm: RecordRow[]
  topRepetitions: RecordRow[]
  /** The five heaviest rows of each repetition count. */
  topByReps: Record<number, RecordRow[]>
}
