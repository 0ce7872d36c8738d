import * as v from 'valibot'
import type { DrillIdsReply, DrillNoteReply } from '@/domain/api/drill-wire'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { distinct, isPresent } from '@/domain/basics/lists'
import { textOrNull } from '@/domain/basics/unknown-values'
import { withSettingsChange } from '@/domain/profile/settings-change'
import { defineChange } from '../calls/define-call'
import { catalogIdShape, idListShape } from '../calls/shapes'
import type { Change, UserScope } from '../calls/user-scope'
import { noteSettingsChange, type Settings } from './last-changes'

type DrillPreferences = Omit<Settings, 'profile'>

const drillListFields = {
  favorite: 'favoriteDrillIds',
  hidden: 'hiddenDrillIds',
  never_suggest: 'neverSuggestDrillIds',
} as const satisfies Record<string, keyof Settings>

type DrillListName = keyof typeof drillListFields

function readDrillList({ db, userId }: UserScope, name: DrillListName): number[] {
  return db.record('select record from drill_lists where user_id = ? and name = ?', userId, name) ?? []
}

export function readPreferences(scope: UserScope): DrillPreferences {
  const { db, userId } = scope
  const notes = db.records<{ drillId: number; note: string }>(
    'select record from drill_notes where user_id = ?',
    userId,
  )
  return {
    favoriteDrillIds: readDrillList(scope, 'favorite'),
    hiddenDrillIds: readDrillList(scope, 'hidden'),
    neverSuggestDrillIds: readDrillList(scope, 'never_suggest'),
    drillNotes: Object.fromEntries(notes.map(({ drillId, note }) => [drillId, note])),
  }
}

export function storeDrillList(change: Change, name: DrillListName, drillIds: number[]): void {
  const { db, userId } = change
  const field = drillListFields[name]
  noteSettingsChange(change, { [field]: readDrillList(change, name) }, { [field]: drillIds })
  db.run('insert or replace into drill_lists values (?, ?, ?)', userId, name, JSON.stringify(drillIds))
}

export function storeDrillNote(change: Change, drillId: number, note: string | null): void {
  const { db, userId } = change
  const settingsWith = (text?: string | null) => ({ drillNotes: isPresent(text) ? { [drillId]: text } : {} })
  noteSettingsChange(change, settingsWith(readPreferences(change).drillNotes[drillId]), settingsWith(note))
  if (note === null) db.run('delete from drill_notes where user_id = ? and drill_id = ?', userId, drillId)
  else db.run('insert or replace into drill_notes values (?, ?, ?)', userId, drillId, JSON.stringify({ drillId, note }))
}

const drillListShape = v.object({
  drillIds: idListShape(catalogIdShape),
  basedOn: v.nullish(idListShape(catalogIdShape)),
})

/** No id is looked up in the catalogue: an own drill may arrive after the preference for it. */
function drillListCall(name: DrillListName, path: string) {
  return defineChange(
    { method: 'POST', path, input: drillListShape },
    (change, { basedOn, ...input }): DrillIdsReply => {
      const given = distinct(input.drillIds)
      const merged = basedOn ? withSettingsChange(basedOn, given, readDrillList(change, name)) : given
      // Only the favourites have an order of their own.
      const drillIds = basedOn && name !== 'favorite' ? toAscendingIds(merged) : merged
      storeDrillList(change, name, drillIds)
      return { drillIds, revision: change.revise('core') }
    },
  )
}

const setDrillNote = defineChange(
  {
    method: 'POST',
    path: '/set_drill_note',
    input: v.object({ drillId: catalogIdShape, note: v.nullable(v.string()) }),
  },
  (change, { drillId, note: text }): DrillNoteReply => {
    const note = textOrNull(text)
    storeDrillNote(change, drillId, note)
    return { note, revision: change.revise('core') }
  },
)

export const preferenceCalls = [
  drillListCall('favorite', '/set_favorite_drills'),
  drillListCall('hidden', '/set_hidden_drills'),
  drillListCall('never_suggest', '/set_never_suggest_drills'),
  setDrillNote,
]
