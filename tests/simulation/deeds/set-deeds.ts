import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { warmupRir } from '@/domain/sets/rir-scale'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { unitTracksRir } from '@/domain/units/tracking-types'
import { kg } from '../../backend/training.fixture'
import { orderFacts, setsOfDrill, setValues } from '../model/diary'
import { type ChooseDeed, chooseDay, ofDay, type Scene } from './deed'
import { startFreeWorkout } from './workout-deeds'

const drillsAtHand = ({ stores }: Scene) => stores.catalogStore.drills

function chooseSet(scene: Scene): { day: TrainingDay; set: LoggedSet } | null {
  const day = chooseDay(scene, (held) => !held.closedAt && held.exercises.length > 0)
  const set = day && (scene.dice.chance(0.4) ? day.exercises.at(-1) : scene.dice.pick(day.exercises))
  return day && set ? { day, set } : null
}

function amountFor({ dice }: Scene, unitId: number) {
  return unitId === 5 ? { minute: 0, second: dice.between(10, 59) } : { repetitions: dice.between(1, 30) }
}

const loadFor = ({ dice }: Scene, unitId: number) => (unitId === 1 ? { load: kg(dice.between(10, 60) * 2) } : {})

function chooseDrill(scene: Scene, day: TrainingDay) {
  const planned = (day.activeProgramSession ?? day.activeTemplateSession)?.exercises ?? []
  const begun = [...day.exercises, ...planned]
  const drillId =
    (scene.dice.chance(0.7) && scene.dice.pick(begun)?.drillId) || scene.dice.pick(drillsAtHand(scene))?.id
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
  const values = { unitId, ...amountFor(scene, unitId), ...loadFor(scene, unitId) }
  const effort = unitTracksRir(unitId) && { rir: scene.dice.chance(0.2) ? warmupRir : 2 }
  const set = { ...values, ...effort, dayId, drillId, sourceExerciseInstanceId: chosen.sourceExerciseInstanceId }
  return {
    told: `logs ${id} (${setValues(values)}) of drill ${drillId} in ${dayId}`,
    changes: [
      { key: `set ${id}`, value: setValues(values), partOf: [`day ${dayId}`] },
      { key: `day of ${id}`, value: dayId, partOf: [`set ${id}`, `day ${dayId}`] },
      { key: `drill of ${id}`, value: String(drillId), partOf: [`set ${id}`, `day ${dayId}`] },
    ],
    promise: 'stored',
    perform: () => scene.root.shell.addExercise({ ...set, clientExerciseId: id }),
  }
}

export const editSet: ChooseDeed = (scene) => {
  const { set } = chooseSet(scene) ?? {}
  if (!set) return null
  const { id, unitId } = set
  const fields = [amountFor(scene, unitId), loadFor(scene, unitId), { note: `note ${scene.serial}` }]
  const edit = { ...scene.dice.pick(fields.filter((field) => Object.keys(field).length > 0)) }
  const value = setValues({ ...set, ...edit })
  if (value === setValues(set)) return null
  return {
    told: `edits ${id} to ${value}`,
    changes: [{ key: `set ${id}`, value }],
    promise: 'stored',
    perform: () => scene.root.shell.saveExercise(id, edit),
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
  if (!day || !set) return null
  const ids = setsOfDrill(day, set.drillId).map(({ id }) => id)
  return {
    told: `removes drill ${set.drillId} from ${day.dayId}, with ${ids.join(', ')}`,
    // The plan is sent with the own weight that this device shows, and so may beat a weighing on another.
    changes: [...ids.map((id) => ({ key: `set ${id}` })), ofDay(day.dayId, 'own weight', String(day.ownWeight?.value))],
    promise: 'shown',
    perform: () => scene.root.removeDrill(day.dayId, set.drillId),
  }
}

export const reorderSets: ChooseDeed = (scene) => {
  const { day, set } = chooseSet(scene) ?? {}
  if (!day || !set) return null
  const { dayId, drillId } = set
  const ids = setsOfDrill(day, drillId).map(({ id }) => id)
  if (ids.length < 2) return null
  const exerciseIds = ids.filter((id) => id !== set.id).toSpliced(scene.dice.between(0, ids.length - 1), 0, set.id)
  return {
    told: `orders the sets ${exerciseIds.join(', ')}`,
    changes: orderFacts(exerciseIds).map(({ key, value, pair }) => ({
      key,
      value,
      partOf: pair.map((id) => `set ${id}`),
      mayVanish: true,
      sentWith: `order in ${dayId}`,
    })),
    promise: 'stored',
    perform: () => scene.log.reorderExerciseSets({ dayId, drillId, exerciseIds }),
  }
}

export const moveSets: ChooseDeed = (scene) => {
  const { day, set } = chooseSet(scene) ?? {}
  if (!day || !set?.sourceExerciseInstanceId) return null
  const { dayId, drillId: sourceDrillId, sourceExerciseInstanceId } = set
  const isFree = ({ id, unitId }: DrillRecord) => unitId === set.unitId && setsOfDrill(day, id).length === 0
  const target = scene.dice.pick(drillsAtHand(scene).filter(isFree))
  if (!target) return null
  const ids = setsOfDrill(day, sourceDrillId)
    .filter((other) => other.sourceExerciseInstanceId === sourceExerciseInstanceId)
    .map(({ id }) => id)
  const move = { dayId, sourceDrillId, sourceExerciseInstanceId, targetDrillId: target.id }
  return {
    told: `moves ${ids.join(', ')} to drill ${target.id}`,
    changes: ids.map((id) => ({ key: `drill of ${id}`, value: String(target.id) })),
    promise: 'stored',
    perform: () => scene.log.moveDayDrillSetsLocally({ ...move, targetDrillLabel: target.label }),
  }
}
