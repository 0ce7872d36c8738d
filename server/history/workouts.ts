import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type Form, type Performance, warmups, workSet } from './performances'
import { routines, systemDrill } from './routines'
import { inTurn } from './seeded-random'

export interface PerformedSet extends Performance {
  drill: DrillRecord
}

export interface Workout {
  /** In the order in which they were done. */
  sets: PerformedSet[]
  supersetDrillIds?: [number, number]
}

const weeksPerBlock = 4
const mainWorkSetCount = 3

export function workSets(drill: DrillRecord, form: Form, count: number): PerformedSet[] {
  return Array.from({ length: count }, (_, place) => ({ drill, ...workSet(drill, form, place) }))
}

/** `first` is at least as long as `second`. */
function alternated(first: readonly PerformedSet[], second: readonly PerformedSet[]): PerformedSet[] {
  return first.flatMap((set, round) => [set, ...second.slice(round, round + 1)])
}

/** The workout with that number, of exactly `setCount` sets. Every other week its accessories are a superset. */
export function freeWorkout(number: number, setCount: number, form: Form, ownDrills: readonly DrillRecord[]): Workout {
  const routine = inTurn(routines, number)
  const week = Math.floor(number / routines.length)
  const main = systemDrill(routine.main)
  const accessory = systemDrill(inTurn(routine.accessories, Math.floor(week / weeksPerBlock)))
  const ownDrill = inTurn(ownDrills, number)

  const opening = [
    ...warmups(main, form).map((set) => ({ drill: main, ...set })),
    ...workSets(main, form, mainWorkSetCount),
  ]
  const finisher = workSets(systemDrill(inTurn(routine.finishers, week)), form, 1)
  const thirdOfRest = (place: number) => Math.ceil((setCount - opening.length - finisher.length - place) / 3)
  const second = workSets(systemDrill(routine.second), form, thirdOfRest(0))
  const pair = [workSets(accessory, form, thirdOfRest(1)), workSets(ownDrill, form, thirdOfRest(2))] as const

  const isSuperset = week % 2 === 1
  return {
    sets: [...opening, ...second, ...(isSuperset ? alternated(...pair) : pair.flat()), ...finisher],
    ...(isSuperset && { supersetDrillIds: [accessory.id, ownDrill.id] }),
  }
}
