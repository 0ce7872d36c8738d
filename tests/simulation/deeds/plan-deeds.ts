import { springProgram } from '../../home/plans.fixture'
import type { Change } from '../model/notebook'
import { gymId } from '../world/server'
import { type ChooseDeed, chooseDrills, type Deed, type Scene } from './deed'
import { change, chooseChange } from './record-deeds'

/** What is made gets its id in the wizard: it is the one that wasn't there. */
function createIn(kind: string, name: string, idsNow: () => string[], perform: () => void): Deed {
  const idsBefore = idsNow()
  const created = (): Change[] =>
    idsNow()
      .filter((id) => !idsBefore.includes(id))
      .map((id) => ({ key: `${kind} ${id}`, value: name }))
  return { told: `saves the new ${kind} "${name}"`, changes: [], created, promise: 'shown', perform }
}

function createProgram(scene: Scene): Deed {
  const { root, stores, dice, serial } = scene
  const name = `Program ${serial}`
  const { programs: wizard } = root.wizards()
  const programs = stores.programStore
  if (wizard.hasDraft()) {
    const idsNow = () => programs.programs.map(({ id }) => id)
    const drills = chooseDrills(scene, 2)
    return createIn('program', name, idsNow, () => wizard.saveDraft(name, drills))
  }
  if (dice.chance(0.6)) {
    const perform = () => wizard.draft(dice.between(2, 4), [gymId])
    return { told: 'answers the questions of the program wizard', changes: [], promise: 'shown', perform }
  }
  const programId = `p${serial}`
  const plan = springProgram([gymId], programId)
  return change(`program ${programId}`, name, () =>
    programs.createProgram({ ...plan, program: { ...plan.program, name } }),
  )
}

export const changeProgram: ChooseDeed = (scene) => {
  const { root, stores, serial } = scene
  const programs = stores.programStore
  const { item, isDeletion } = chooseChange(scene, programs.programs)
  const [drill] = chooseDrills(scene, 1)
  if (!item || !drill) return createProgram(scene)
  const key = `program ${item.id}`
  if (isDeletion) return change(key, undefined, () => programs.deleteProgram(item.id))
  // Until its first synchronisation after a kill, the device may know only the program's name.
  if (!programs.getCachedProgramDetail(item.id)) return null
  const name = `Program ${serial}`
  return change(key, name, () => root.wizards().programs.edit(item.id, name, drill))
}

export const changeSavedWorkout: ChooseDeed = (scene) => {
  const { root, stores, serial } = scene
  const templates = stores.sessionTemplateStore
  const { item, isDeletion } = chooseChange(scene, Object.values(templates.templateDetailsById))
  const name = `Workout ${serial}`
  const drills = chooseDrills(scene, 2)
  const [drill] = drills
  if (!drill) return null
  if (!item) {
    const idsNow = () => templates.templates.map(({ id }) => id)
    return createIn('template', name, idsNow, () => root.wizards().workouts.create(name, drills, [gymId]))
  }
  const key = `template ${item.id}`
  const archivedAt = scene.now.toISOString()
  if (isDeletion) return change(key, undefined, () => templates.updateTemplate({ templateId: item.id, archivedAt }))
  return change(key, name, () => root.wizards().workouts.edit(item, name, drill))
}
