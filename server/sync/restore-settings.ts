import * as v from 'valibot'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { distinct } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { laterSettings } from '@/domain/profile/last-changes'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { readLastChanges, type Settings, storeLastChanges } from '../account/last-changes'
import { readPreferences, storeDrillList, storeDrillNote } from '../account/preferences'
import { profileShape, saveProfile, withLocationLeft, withReadLocations } from '../account/profile/profile-calls'
import { readProfile } from '../account/profile/profile-store'
import { catalogIdShape, idListShape, revisionShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'

export const heldSettingsShape = v.object({
  revision: revisionShape,
  lastChanges: v.nullish(v.record(v.string(), revisionShape)),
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

function readSettings(change: Change): Settings {
  const profile = readProfile(change)
  return { ...readPreferences(change), profile: profile && payloadOfProfile(profile) }
}

function storeSettings(change: Change, settings: Settings): void {
  // Without one, it was reset here, and stays so.
  if (settings.profile) saveProfile(change, settings.profile)
  storeDrillList(change, 'favorite', settings.favoriteDrillIds)
  storeDrillList(change, 'hidden', toAscendingIds(settings.hiddenDrillIds))
  storeDrillList(change, 'never_suggest', toAscendingIds(settings.neverSuggestDrillIds))
  const { drillNotes } = settings
  const notedIds = distinct([...Object.keys(readPreferences(change).drillNotes), ...Object.keys(drillNotes)])
  for (const id of notedIds) storeDrillNote(change, Number(id), drillNotes[Number(id)] ?? null)
}

/** Of each setting the later change counts, in whatever order devices come, and however often the data went back. */
export function restoreSettings(
  change: Change,
  { revision, lastChanges, ...given }: v.InferOutput<typeof heldSettingsShape>,
): void {
  const now = readSettings(change)
  const { settings, changes } = laterSettings<Settings>(
    { settings: now, changes: readLastChanges(change) },
    // A device that doesn't know them holds each setting as it was at its revision.
    { settings: { ...given, profile: withReadLocations(given.profile) }, changes: lastChanges ?? { '': revision } },
  )
  const { profile } = settings
  storeSettings(change, {
    ...settings,
    profile: profile && now.profile ? withLocationLeft(profile, now.profile) : profile,
  })
  storeLastChanges(change, changes)
}
