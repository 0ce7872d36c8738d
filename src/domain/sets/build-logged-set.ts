import { textOrNull } from '../basics/unknown-values'
import { scoreSetHss } from '../muscles/hard-set-score'
import { type Instant, instantToMs } from '../time/timestamps'
import { totalLoadKg } from '../units/load-value'
import { unitTracksRir } from '../units/tracking-types'
import { durationSecondsOf, type LoggedSet } from './logged-set'

type EnteredField =
  | 'sourceExerciseInstanceId'
  | 'equipmentLoadSetupId'
  | 'equipmentLoadSetupSnapshot'
  | 'categoryId'
  | 'repetitions'
  | 'load'
  | 'assistanceLoad'
  | 'dumbbellCount'
  | 'addonLoad'
  | 'second'
  | 'minute'
  | 'meter'
  | 'rir'
  | 'stopReason'
  | 'painMuscleGroupIds'
  | 'anomalyReview'
  | 'note'

/** What the lifter entered for a new set. A validated `second` holds the minutes already: give no `minute` with it. */
export type NewSetInput = { [Field in EnteredField]?: LoggedSet[Field] | null } & {
  drillId: number
  registeredAt?: string | null
}

/** A set made on the device, scored at once. `now` dates it unless the input does. */
export function buildLoggedSet(
  id: string,
  input: NewSetInput,
  day: { dayId: string } & Pick<LoggedSet, 'date' | 'ownWeight'>,
  setNumber: number,
  unitId: number,
  now: Instant,
): LoggedSet {
  const repetitions = input.repetitions ?? 0
  const rir = unitTracksRir(unitId) ? (input.rir ?? null) : null
  const { hss, performedOneRm } = scoreSetHss({ unitId, repetitions, totalWeightKg: totalLoadKg(input), rir })
  return {
    id,
    dayId: day.dayId,
    date: day.date,
    ownWeight: { ...day.ownWeight },
    registered: input.registeredAt || new Date(instantToMs(now)).toISOString(),
    drillId: input.drillId,
    sourceExerciseInstanceId: input.sourceExerciseInstanceId ?? null,
    equipmentLoadSetupId: input.equipmentLoadSetupId ?? null,
    equipmentLoadSetupSnapshot: input.equipmentLoadSetupSnapshot ?? null,
    categoryId: input.categoryId ?? 0,
    repetitions: repetitions || null,
    load: input.load ?? null,
    assistanceLoad: input.assistanceLoad ?? null,
    dumbbellCount: input.dumbbellCount ?? null,
    addonLoad: input.addonLoad ?? null,
    unitId,
    second: durationSecondsOf(input) || null,
    minute: null,
    meter: input.meter ?? null,
    total: null,
    setNumber,
    rir,
    stopReason: input.stopReason ?? null,
    painMuscleGroupIds: input.painMuscleGroupIds ?? [],
    anomalyReview: input.anomalyReview ?? null,
    note: textOrNull(input.note),
    hss,
    performedOneRm,
    personalRecord: null,
  }
}
