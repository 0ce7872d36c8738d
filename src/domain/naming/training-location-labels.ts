import type { Translate } from '@/locales/message-types'
import { isNoEquipmentProfileId } from '../equipment/profile-lookups'

type Text = string | null | undefined

/** The name of a training location; the built-in one and one not yet named are worded by the app. */
export function equipmentProfileLabel({ id, name }: { id?: Text; name?: Text }, translate: Translate): string {
  if (isNoEquipmentProfileId(id)) return translate('session.noEquipment')
  if (id === 'default' && name === 'Standard') return translate('drill.trainingLocationUnnamed')
  return name?.trim() ?? ''
}

/** The name of the training location that a day's equipment was copied from. */
export function equipmentSnapshotLabel(
  snapshot: { sourceProfileId?: Text; sourceProfileName?: Text },
  translate: Translate,
): string {
  return equipmentProfileLabel({ id: snapshot.sourceProfileId, name: snapshot.sourceProfileName }, translate)
}
