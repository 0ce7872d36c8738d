import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import type { Root } from '../app/app-entry'
import type { Dice } from '../dice'
import { setValues, supersetsText } from '../model/diary'
import type { Change } from '../model/notebook'

/** What the lifter has before them. */
export interface Scene {
  root: Root
  stores: Root['replica']['stores']
  log: Root['replica']['stores']['trainingLog']
  dice: Dice
  /** No other step of the life has it, so names and values made from it tell whose they are. */
  serial: number
  now: Date
}

export interface Deed {
  told: string
  changes: Change[]
  /** What it makes under ids that only come with the tap itself. Asked for right after that. */
  created?(): Change[]
  /**
   * "stored": the app answers only once the change is on the disk, and false when it is not.
   * "shown": the app shows it at once and stores it behind the screen.
   */
  promise: 'stored' | 'shown'
  perform(): Promise<unknown> | unknown
}

/** Null when there is nothing to do it to. */
export type ChooseDeed = (scene: Scene) => Deed | null

export const ofDay = (dayId: string, fact: string, value: string): Change => ({
  key: `${fact} of ${dayId}`,
  value,
  partOf: [`day ${dayId}`],
  mayVanish: true,
})

export function supersetChanges({ log }: Scene, dayId: string, supersets: readonly DaySuperset[]): Change[] {
  const drillIds = supersets.flatMap((superset) => superset.drillIds)
  // The day's queue is sent before the sets': an earlier move away from one of a pair may then end it.
  const overtakesMove = log
    .getPendingExerciseMutationsForDay(dayId)
    .some((entry) => entry.kind === 'changeDrill' && drillIds.includes(entry.payload.sourceDrillId))
  const ended = { ...ofDay(dayId, 'supersets', 'none'), isPossibleOnly: true }
  return [ofDay(dayId, 'supersets', supersetsText(supersets)), ...(overtakesMove ? [ended] : [])]
}

export function loggedSetChanges(id: string, set: AddExerciseRequest): Change[] {
  const { dayId, drillId } = set
  return [
    { key: `set ${id}`, value: setValues(set), partOf: [`day ${dayId}`] },
    { key: `day of ${id}`, value: dayId, partOf: [`set ${id}`, `day ${dayId}`] },
    { key: `drill of ${id}`, value: String(drillId), partOf: [`set ${id}`, `day ${dayId}`] },
  ]
}

/** So many exercises that a plan can hold, and that nobody has hidden. */
export function chooseDrills({ stores, log, dice }: Scene, count: number): DrillRecord[] {
  const drills = stores.catalogStore.drills.filter((drill) => isProgramDrill(drill) && !log.isDrillHidden(drill.id))
  const first = dice.between(0, Math.max(0, drills.length - count))
  return drills.slice(first, first + count)
}

/** Mostly the one on the screen, else the latest, as in life. */
export function chooseDay({ log, dice }: Scene, fits: (day: TrainingDay) => unknown): TrainingDay | undefined {
  const days = log.days.filter((day) => day.detailLoaded && fits(day))
  const onScreen = days.find(({ dayId }) => dayId === log.routeContext.dayId)
  return dice.chance(0.7) ? (onScreen ?? days[0]) : dice.pick(days)
}
