import { ownDrillDraft } from '../../backend/account.fixture'
import { kg } from '../../backend/training.fixture'
import { firstOwnDrillId } from '../world/small-catalogue'
import type { ChooseDeed, Deed, Scene } from './deed'

export function change(key: string, value: string | undefined, perform: Deed['perform']): Deed {
  const told = value === undefined ? `deletes ${key}` : `makes ${key} "${value}"`
  return { told, changes: [{ key, value }], promise: 'shown', perform }
}

/** Makes one more of a kind of record, or edits or deletes one that is there. */
export function chooseChange<Item>({ dice }: Scene, items: readonly Item[]) {
  const item = dice.chance(0.65) ? dice.pick(items) : undefined
  return { item, isDeletion: dice.chance(0.3) }
}

export const changeOwnExercise: ChooseDeed = (scene) => {
  const { stores, log, serial } = scene
  const ownDrills = stores.catalogStore.drills.filter(({ id }) => id >= firstOwnDrillId)
  const { item: drill } = chooseChange(scene, ownDrills)
  const desc = `Row ${serial}`
  if (drill) return change(`exercise ${drill.id}`, desc, () => scene.root.shell.updateDrills([{ ...drill, desc }]))
  const clientDrillId = firstOwnDrillId + serial * 2
  const groupTarget = { kind: 'new_group' as const, label: desc }
  const draft = { ...ownDrillDraft, desc, groupTarget, clientDrillId, clientGroupId: clientDrillId + 1 }
  return { ...change(`exercise ${clientDrillId}`, desc, () => log.addNewDrill(draft)), promise: 'stored' }
}

export const changeBodyWeight: ChooseDeed = (scene) => {
  const metrics = scene.stores.bodyMetricsStore
  const weighedAtHome = metrics.entries.filter((entry) => !entry.contextDayId)
  const { item, isDeletion } = chooseChange(scene, weighedAtHome)
  const id = item?.id ?? `m${scene.serial}`
  const key = `measurement ${id}`
  const stored = (value: string | undefined, store: () => Promise<unknown>): Deed => ({
    ...change(key, value, () => store().then(() => true)),
    promise: 'stored',
  })
  if (item && isDeletion) return stored(undefined, () => metrics.deleteMetric({ id }))
  // No workout weighs that much, and so none follows when it is deleted.
  const weight = (1500 + scene.serial) / 10
  const measuredAt = item?.measuredAt ?? scene.now.toISOString()
  const request = { id, metricKey: 'bodyweight' as const, value: kg(weight), measuredAt }
  return stored(String(weight), () => (item ? metrics.updateMetric(request) : metrics.saveMetric(request)))
}
