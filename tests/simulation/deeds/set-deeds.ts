import type { SetEntryFields } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { kindOfDay, orderFacts, setsOfDrill, setValues } from '../model/diary'
import { type ChooseDeed, chooseDay, loggedSetChanges, ofDay, type Scene, supersetChanges } from './deed'
import { entriesFor } from './set-entries'
import { startFreeWorkout } from './workout-deeds'

const drillsAtHand = ({ stores }: Scene) => stores.catalogStore.drills

function chooseSet(scene: Scene, fits = (_set: LoggedSet, _day: TrainingDay) => true) {
  const setsOf = (day: TrainingDay) => day.exercises.filter((set) => fits(set, day))
  const day = chooseDay(scene, (held) => !held.closedAt && setsOf(held).length > 0)
  const set = day && (scene.dice.chance(0.4) ? setsOf(day).at(-1) : scene.dice.pick(setsOf(day)))
  return day && set ? { day, set } : null
}

function chooseDrill(scene: Scene, day: TrainingDay) {
  const planned = (day.activeProgramSession ?? day.activeTemplateSession)?.exercises ?? []
  const begun = [...day.exercises, ...planned]
  const drillId =
    (scene.dice.chance(0.65) && scene.dice.pick(begun)?.drillId) || scene.dice.pick(drillsAtHand(scene))?.id
  const instance = begun.find((exercise) => exercise.drillId === drillId)?.sourceExerciseInstanceId
  const drill = drillId && scene.stores.catalogStore.getDrillById(drillId)
  return drill ? { drill, sourceExerciseInstanceId: instance ?? `free:${drillId}` } : null
}

export const logSet: ChooseDeed = (scene) => {
  const day = chooseDay(scene, (held) => !held.closedAt)
  if (!day) return startFreeWorkout(scene)
  const chosen = chooseDrill(scene, day)
  if (!chosen) return null
  const { id: drillId, unitId } = chosen.drill
  const { dayId } = day
  const id = `s${scene.serial}`
  const values: SetEntryFields = Object.assign({}, ...entriesFor(scene.dice, chosen.drill))
  const set = { ...values, unitId, dayId, drillId, sourceExerciseInstanceId: chosen.sourceExerciseInstanceId }
  return {
    told: `logs ${id} (${setValues(values)}) of drill ${drillId} in ${dayId}`,
    changes: [...loggedSetChanges(id, set), ofDay(dayId, 'kind', kindOfDay(day))],
    promise: 'stored',
    perform: () =>
      scene.root.shell.addExercise({ ...set, clientExerciseId: id, clientMutationId: `set-logger-add:${id}` }),
  }
}

export const editSet: ChooseDeed = (scene) => {
  const { set } = chooseSet(scene) ?? {}
  const drill = set && scene.stores.catalogStore.getDrillById(set.drillId)
  if (!set || !drill) return null
  const { id } = set
  const edit = { ...scene.dice.pick([...entriesFor(scene.dice, drill), { note: `note ${scene.serial}` }]) }
  const value = setValues({ ...set, ...edit })
  if (value === setValues(set)) return null
  // The editor sends these with every edit, whatever has changed.
  const always = {
    unitId: set.unitId,
    categoryId: drill.categoryId,
    registeredAt: set.registered ?? scene.now.toISOString(),
    equipmentLoadSetupId: set.equipmentLoadSetupId,
    expectedRevision: set.revision ?? 0,
    clientMutationId: `set-logger-edit:${id}:${scene.serial}`,
  }
  return {
    told: `edits ${id} to ${value}`,
    changes: [{ key: `set ${id}`, value }],
    promise: 'stored',
    perform: () => scene.root.shell.saveExercise(id, { ...always, ...edit }),
  }
}

export const deleteSet: ChooseDeed = (scene) => {
  const { set } = chooseSet(scene) ?? {}
  if (!set) return null
  return {
    told: `deletes ${set.id}`,
    changes: [{ key: `set ${set.id}` }],
    promise: 'stored',
    perform: () => scene.root.shell.removeExercise(set.id),
  }
}

export const removeExercise: ChooseDeed = (scene) => {
  const { day, set } = chooseSet(scene) ?? {}
  if (!day || !set || !scene.stores.catalogStore.getDrillById(set.drillId)) return null
  const ids = setsOfDrill(day, set.drillId).map(({ id }) => id)
  const supersets = day.supersets.filter(({ drillIds }) => !drillIds.includes(set.drillId))
  // Another device's set that arrives meanwhile stays, and the remark with it.
  const keepsSet = () =>
    scene.log.getDayById(day.dayId)?.exercises.some(({ drillId }) => drillId === set.drillId) ?? false
  return {
    told: `removes drill ${set.drillId} from ${day.dayId}, with ${ids.join(', ')}`,
    changes: [
      ...ids.map((id) => ({ key: `set ${id}` })),
      { ...ofDay(day.dayId, `remark on ${set.drillId}`, 'none'), isPossibleOnly: keepsSet },
      ...supersetChanges(scene, day.dayId, supersets),
    ],
    promise: 'shown',
    perform: () => scene.root.removeDrill(day.dayId, set.drillId),
  }
}

export const reorderSets: ChooseDeed = (scene) => {
  const { day, set } = chooseSet(scene, ({ drillId }, held) => setsOfDrill(held, drillId).length > 1) ?? {}
  if (!day || !set) return null
  const { dayId, drillId } = set
  const ids = setsOfDrill(day, drillId).map(({ id }) => id)
  const exerciseIds = ids.filter((id) => id !== set.id).toSpliced(scene.dice.between(0, ids.length - 1), 0, set.id)
  return {
    told: `orders the sets ${exerciseIds.join(', ')}`,
    changes: orderFacts(exerciseIds).map(({ key, value, pair }) => ({
      key,
      value,
      partOf: pair.map((id) => `set ${id}`),
      mayVanish: true,
      order: { drillId, ids: exerciseIds },
    })),
    promise: 'stored',
    perform: () => scene.log.reorderExerciseSets({ dayId, drillId, exerciseIds }),
  }
}

export const moveSets: ChooseDeed = (scene) => {
  const { day, set } = chooseSet(scene, ({ unitId }) => unitId === 1) ?? {}
  if (!day || !set?.sourceExerciseInstanceId) return null
  const { dayId, drillId: sourceDrillId, sourceExerciseInstanceId } = set
  const loadMode = resolveLoadMode(scene.stores.catalogStore.getDrillById(sourceDrillId))
  const planned = (day.activeProgramSession ?? day.activeTemplateSession)?.exercises ?? day.freeSessionExerciseSegments
  const isFree = (drill: DrillRecord) =>
    drill.unitId === set.unitId &&
    resolveLoadMode(drill) === loadMode &&
    ![...day.exercises, ...planned].some(({ drillId }) => drillId === drill.id)
  const target = scene.dice.pick(drillsAtHand(scene).filter(isFree))
  if (!target) return null
  const ids = setsOfDrill(day, sourceDrillId)
    .filter((other) => other.sourceExerciseInstanceId === sourceExerciseInstanceId)
    .map(({ id }) => id)
  const move = { dayId, sourceDrillId, sourceExerciseInstanceId, targetDrillId: target.id }
  return {
    told: `moves ${ids.join(', ')} to drill ${target.id}`,
    changes: [
      ...ids.map((id) => ({ key: `drill of ${id}`, value: String(target.id) })),
      // A move to the partner ends the superset, also one that only another device knows of so far.
      { ...ofDay(dayId, 'supersets', 'none'), isPossibleOnly: true },
    ],
    promise: 'stored',
    perform: () => scene.log.moveDayDrillSetsLocally({ ...move, targetDrillLabel: target.label }),
  }
}
