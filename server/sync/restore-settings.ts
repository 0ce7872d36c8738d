import * as v from 'valibot'
import { distinct } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { withSettingsChange } from '@/domain/profile/settings-change'
import { readPreferences, storeDrillList, storeDrillNote } from '../account/preferences'
import { profileShape, saveProfile, withLocationLeft, withReadLocations } from '../account/profile/profile-calls'
import { catalogIdShape, idListShape, numberShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'
import { copyFromBeforeLoss, copySettings, readSettings, type Settings } from './settings-copies'

export const heldSettingsShape = v.object({
  revision: numberShape,
  profile: profileShape,
  favoriteDrillIds: idListShape(catalogIdShape),
  hiddenDrillIds: idListShape(catalogIdShape),
  neverSuggestDrillIds: idListShape(catalogIdShape),
  drillNotes: v.record(
    v.pipe(
      v.string(),
      v.check((id) => isPositiveSafeInteger(Number(id)), 'Invalid drill id'),
    ),
    v.string(),
  ),
})

function storeSettings(change: Change, settings: Settings): void {
  // Without one, it was reset here, and stays so.
  if (settings.profile) saveProfile(change, settings.profile)
  storeDrillList(change, 'favorite', settings.favoriteDrillIds)
  storeDrillList(change, 'hidden', settings.hiddenDrillIds)
  storeDrillList(change, 'never_suggest', settings.neverSuggestDrillIds)
  const { drillNotes } = settings
  const notedIds = distinct([...Object.keys(readPreferences(change).drillNotes), ...Object.keys(drillNotes)])
  for (const id of notedIds) storeDrillNote(change, Number(id), drillNotes[Number(id)] ?? null)
}

/**
 * The settings of the device that has heard the latest count, whichever comes first, and over them what the lifter has
 * changed here since they were lost.
 */
export function restoreSettings(change: Change, { revision, ...given }: v.InferOutput<typeof heldSettingsShape>): void {
  const known = copyFromBeforeLoss(change, revision)
  if (!known || revision < known.revision) return
  const held: Settings = { ...given, profile: withReadLocations(given.profile) }
  const now = readSettings(change)
  const merged = withSettingsChange(known.settings, now, held)
  const profile = merged.profile && now.profile ? withLocationLeft(merged.profile, now.profile) : merged.profile
  storeSettings(change, { ...merged, profile })
  copySettings(change, { revision, settings: held })
}
