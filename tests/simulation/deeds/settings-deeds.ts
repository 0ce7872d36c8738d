import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { appLocales, catalogLocaleOf } from '@/locales/manifest'
import { presetLocation } from '../../../server/history/preset-location'
import { drillLists, settingKey } from '../model/diary'
import { systemDrillIds } from '../world/small-catalogue'
import type { ChooseDeed, Deed, Scene } from './deed'

/** Changes one setting of the profile, all of which is then sent. */
function changeSetting(
  { log, root }: Scene,
  name: string,
  value: string,
  changes: Partial<UserProfilePayload>,
): Deed | null {
  const payload = log.buildUserProfilePayload(changes)
  if (!payload) return null
  return {
    told: `makes the setting ${name} ${value}`,
    changes: [{ key: settingKey(name, payload), value }],
    promise: 'stored',
    perform: () => root.saveUserProfile(payload).localPersistence,
  }
}

export const changeProfile: ChooseDeed = (scene) => {
  const { dice, serial, log } = scene
  if (dice.chance(0.5)) return changeSetting(scene, 'height', String(100 + serial), { height: 100 + serial })
  const weightDisplayMode = log.userProfile?.weightDisplayMode === 'total' ? 'per_item' : 'total'
  return changeSetting(scene, 'display', weightDisplayMode, { weightDisplayMode })
}

/** On an exercise, wherever it is trained. */
export const changeDrillNote: ChooseDeed = ({ log, dice, serial }) => {
  const id = dice.pick(systemDrillIds)
  if (!id || !log.userProfile) return null
  const text = dice.chance(0.2) ? '' : `note ${serial}`
  return {
    told: `notes "${text}" on drill ${id}`,
    changes: [{ key: settingKey(`note on ${id}`, log.userProfile), value: text || 'none' }],
    promise: 'stored',
    perform: () => log.setDrillNote(id, text),
  }
}

/** The device's own, and nothing that is sent. */
export const changeLanguage: ChooseDeed = ({ root, dice }) => {
  const locale = dice.pick(appLocales) ?? 'en'
  const language = root.language
  const perform = dice.chance(0.5)
    ? () => language.setLanguage(locale)
    : () => language.setDrillLanguage(catalogLocaleOf(locale))
  return { told: `reads the app, or its exercises, in ${locale}`, changes: [], promise: 'shown', perform }
}

/** Chooses where to train, or renames or adds a place. */
export const changeLocation: ChooseDeed = (scene) => {
  const { dice, serial, log } = scene
  const locations = log.userProfile?.equipmentProfiles ?? []
  const location = dice.pick(locations)
  if (!location) return null
  if (dice.chance(0.4)) {
    return changeSetting(scene, 'location', location.id, { defaultEquipmentProfileId: location.id })
  }
  const name = `Place ${serial}`
  const isNew = dice.chance(0.3)
  const { id } = isNew ? { id: `l${serial}` } : location
  const equipmentProfiles = isNew
    ? [...locations, { ...presetLocation('full_gym'), id, name }]
    : locations.map((each) => (each === location ? { ...each, name } : each))
  return changeSetting(scene, `name of ${id}`, name, { equipmentProfiles })
}

export const changeDrillList: ChooseDeed = ({ log, dice }) => {
  const list = dice.pick(drillLists)
  const id = dice.pick(systemDrillIds)
  if (!list || !id || !log.userProfile) return null
  const [heldIds, toggle] = {
    favorites: [log.pinnedFavoriteDrillIds, () => log.togglePinnedFavorite(id)] as const,
    hidden: [log.hiddenDrillIds, () => log.setDrillHidden(id, !log.hiddenDrillIds.includes(id))] as const,
    neverSuggested: [
      log.neverSuggestDrillIds,
      () => log.setDrillNeverSuggested(id, !log.neverSuggestDrillIds.includes(id)),
    ] as const,
  }[list]
  const value = String(!heldIds.includes(id))
  return {
    told: `makes ${list} of drill ${id} ${value}`,
    changes: [{ key: settingKey(`${list} ${id}`, log.userProfile), value }],
    promise: 'shown',
    perform: toggle,
  }
}
