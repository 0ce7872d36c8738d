import * as v from 'valibot'
import { distinct } from '@/domain/basics/lists'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import { payloadOfProfile } from '@/domain/profile/profile-with-payload'
import { withSettingsChange } from '@/domain/profile/settings-change'
import { readPreferences, storeDrillList, storeDrillNote } from '../account/preferences'
import { profileShape, saveProfile } from '../account/profile/profile-calls'
import { readProfile } from '../account/profile/profile-store'
import { readRevisions } from '../calls/revisions'
import { catalogIdShape, idListShape, numberShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'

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

type HeldSettings = v.InferOutput<typeof heldSettingsShape>

type Settings = Omit<HeldSettings, 'revision'>

function readSettings(change: Change): Settings | null {
  const profile = readProfile(change)
  if (!profile) return null
  const { basedOn: _, equipmentProfiles, ...settings } = payloadOfProfile(profile)
  const locations = equipmentProfiles?.map((location) => ({ ...location }))
  return { ...readPreferences(change), profile: { ...settings, equipmentProfiles: locations } }
}

function storeSettings(change: Change, settings: Settings): void {
  saveProfile(change, settings.profile)
  storeDrillList(change, 'favorite', settings.favoriteDrillIds)
  storeDrillList(change, 'hidden', settings.hiddenDrillIds)
  storeDrillList(change, 'never_suggest', settings.neverSuggestDrillIds)
  const { drillNotes } = settings
  const notedIds = distinct([...Object.keys(readPreferences(change).drillNotes), ...Object.keys(drillNotes)])
  for (const id of notedIds) storeDrillNote(change, Number(id), drillNotes[id] ?? null)
}

/**
 * The settings of the device that has heard the latest count, whichever comes first. What the lifter has changed here
 * since another device gave back its own stays.
 */
export function restoreSettings(change: Change, { revision, ...held }: HeldSettings, lostSince: number): void {
  const current = readRevisions(change).domainRevisions.core
  const returned = change.db.one<{ revision: number; record: string }>(
    'select revision, record from returned_settings where user_id = ?',
    change.userId,
  )
  const isUntouched = current <= lostSince
  const isNewest = isUntouched ? revision >= current : returned !== undefined && revision > returned.revision
  if (!isNewest) return
  const now = isUntouched ? null : readSettings(change)
  storeSettings(change, returned && now ? withSettingsChange<Settings>(JSON.parse(returned.record), now, held) : held)
  change.db.run(
    'insert or replace into returned_settings values (?, ?, ?)',
    change.userId,
    revision,
    JSON.stringify(held),
  )
}
