import { groupBy, hasRepeats, isPresent } from '../basics/lists'
import { sumOf } from '../basics/numbers'
import {
  finiteOrNull,
  isFiniteNumber,
  isRecord,
  isWholeNumber,
  positiveWholeOrNull,
  textOrNull,
} from '../basics/unknown-values'
import type { TrainingDay } from '../training-days/training-day'
import { isUnitId } from '../units/tracking-types'
import type { FreeSessionSegment } from './planned-exercise-types'

export type FreeDay = Pick<
  TrainingDay,
  'dayId' | 'exercises' | 'activeProgramSession' | 'activeTemplateSession' | 'freeSessionExerciseSegments'
>

/** The stored or received segments of a free workout; null when any of them, or any chain, is unsound. */
export function parsePlannedExercises(value: unknown): FreeSessionSegment[] | null {
  if (value === null || value === undefined) return []
  if (!Array.isArray(value)) return null
  const segments = Array.from(value, parseSegment)
  if (!segments.every(isPresent)) return null
  if (hasRepeats(segments.map((segment) => segment.sourceExerciseInstanceId))) return null
  if (hasRepeats(segments.map((segment) => segment.drillId))) return null
  const chains = groupBy(segments, (segment) => segment.plannedSourceExerciseInstanceId)
  return [...chains.values()].every(isSoundChain) ? segments : null
}

function parseSegment(value: unknown): FreeSessionSegment | null {
  if (!isRecord(value)) return null
  const sourceExerciseInstanceId = textOrNull(value.sourceExerciseInstanceId)
  const plannedSourceExerciseInstanceId = textOrNull(value.plannedSourceExerciseInstanceId)
  const drillLabel = textOrNull(value.drillLabel)
  const drillId = positiveWholeOrNull(value.drillId)
  const plannedDrillId = positiveWholeOrNull(value.plannedDrillId)
  const unitId = finiteOrNull(value.unitId)
  const { plannedSets = null, sets = null } = value
  if (!sourceExerciseInstanceId || !plannedSourceExerciseInstanceId || !drillLabel || !drillId || !plannedDrillId)
    return null
  if (!isUnitId(unitId) || !isSetCount(plannedSets, 1) || !isSetCount(sets, 0)) return null
  return {
    sourceExerciseInstanceId,
    plannedSourceExerciseInstanceId,
    plannedDrillId,
    plannedSets,
    continuedFromSourceExerciseInstanceId: textOrNull(value.continuedFromSourceExerciseInstanceId),
    drillId,
    drillLabel,
    unitId,
    sets,
    repMin: isFiniteNumber(value.repMin) ? value.repMin : null,
    repMax: isFiniteNumber(value.repMax) ? value.repMax : null,
    targetRir: isFiniteNumber(value.targetRir) ? value.targetRir : null,
  }
}

function isSetCount(value: unknown, minimum: number): value is number | null {
  return value === null || (isWholeNumber(value) && value >= minimum)
}

/** The members of one slot share its plan, divide its sets between them and follow one another in a single line. */
function isSoundChain(members: FreeSessionSegment[]): boolean {
  const root = members.find((member) => member.sourceExerciseInstanceId === member.plannedSourceExerciseInstanceId)
  if (!root || root.continuedFromSourceExerciseInstanceId !== null) return false
  const { plannedDrillId, plannedSets } = root
  if (members.some((member) => member.plannedDrillId !== plannedDrillId || member.plannedSets !== plannedSets))
    return false
  if (plannedSets !== null && sumOf(members, (member) => member.sets ?? NaN) !== plannedSets) return false
  return lengthOfLine(root, members) === members.length
}

/** A fork, a cycle or a link out of the chain leaves some member off the line that begins at the root. */
function lengthOfLine(root: FreeSessionSegment, members: FreeSessionSegment[]): number {
  const successors = new Map(members.map((member) => [member.continuedFromSourceExerciseInstanceId, member]))
  let length = 1
  for (
    let next = successors.get(root.sourceExerciseInstanceId);
    next;
    next = successors.get(next.sourceExerciseInstanceId)
  )
    length++
  return length
}

/** The usual instance of a drill that no plan of the day names. */
export function freeExerciseInstanceId(dayId: string, drillId: number): string {
  return `${dayId}:free:${drillId}`
}

/** The instances that a drill's sets name, but for those that the day's plan has since given to another drill. */
function loggedInstancesOf(day: FreeDay, drillId: number): string[] {
  const planned = [...(day.activeProgramSession?.exercises ?? []), ...(day.activeTemplateSession?.exercises ?? [])]
  const ofOthers = planned.filter((exercise) => exercise.drillId !== drillId)
  const otherIds = new Set(ofOthers.map((exercise) => exercise.sourceExerciseInstanceId))
  return day.exercises
    .filter((set) => set.drillId === drillId)
    .map((set) => set.sourceExerciseInstanceId)
    .filter(isPresent)
    .filter((id) => !otherIds.has(id))
}

/**
 * The instance under which a day logs a drill that is in no program or saved workout. Sets that move to another drill
 * take theirs along, and the drill that they leave gets a new one when it is trained after all.
 */
export function freeInstanceOf(day: FreeDay, drillId: number): string {
  const segments = day.freeSessionExerciseSegments
  const loggedIds = loggedInstancesOf(day, drillId)
  const segmentId = segments.findLast((segment) => segment.drillId === drillId)?.sourceExerciseInstanceId
  // Sets from elsewhere may name another instance. They must not take an exercise away from its own sets.
  if (segmentId && (loggedIds.length === 0 || loggedIds.includes(segmentId))) return segmentId
  if (loggedIds[0]) return loggedIds[0]

  const usualId = freeExerciseInstanceId(day.dayId, drillId)
  const takenIds = new Set([...segments, ...day.exercises].map((entry) => entry.sourceExerciseInstanceId))
  let instanceId = usualId
  for (let number = 2; takenIds.has(instanceId); number++) instanceId = `${usualId}:${number}`
  return instanceId
}
