import * as v from 'valibot'
import type { DrillIdsReply, DrillNoteReply } from '@/domain/api/drill-wire'
import { distinct } from '@/domain/basics/lists'
import { textOrNull } from '@/domain/basics/unknown-values'
import type { ClientSyncCore } from '@/domain/sync/sync-client'
import { defineChange } from '../calls/define-call'
import { catalogIdShape } from '../calls/shapes'
import type { UserScope } from '../calls/user-scope'

export type DrillPreferences = Omit<ClientSyncCore, 'userProfile'>

type DrillListName = 'favorite' | 'hidden' | 'never_suggest'

export function readPreferences({ db, userId }: UserScope): DrillPreferences {
  const readList = (name: DrillListName) =>
    db.record<number[]>('select record from drill_lists where user_id = ? and name = ?', userId, name) ?? []
  const notes = db.records<{ drillId: number; note: string }>(
    'select record from drill_notes where user_id = ?',
    userId,
  )
  return {
    favoriteDrillIds: readList('favorite'),
    hiddenDrillIds: readList('hidden'),
    neverSuggestDrillIds: readList('never_suggest'),
    drillNotes: Object.fromEntries(notes.map(({ drillId, note }) => [drillId, note])),
  }
}

/** No id is looked up in the catalogue: an own drill may arrive after the preference for it. */
function drillListCall(name: DrillListName, path: string) {
  return defineChange(
    { method: 'POST', path, input: v.object({ drillIds: v.array(catalogIdShape) }) },
    ({ db, userId, revise }, input): DrillIdsReply => {
      const drillIds = distinct(input.drillIds)
      db.run('insert or replace into drill_lists values (?, ?, ?)', userId, name, JSON.stringify(drillIds))
      revise('core')
      return { drillIds }
    },
  )
}

const setDrillNote = defineChange(
  {
    method: 'POST',
    path: '/set_drill_note',
    input: v.object({ drillId: catalogIdShape, note: v.nullable(v.string()) }),
  },
  ({ db, userId, revise }, { drillId, note: text }): DrillNoteReply => {
    const note = textOrNull(text)
    if (note === null) db.run('delete from drill_notes where user_id = ? and drill_id = ?', userId, drillId)
    else
      db.run('insert or replace into drill_notes values (?, ?, ?)', userId, drillId, JSON.stringify({ drillId, note }))
    revise('core')
    return { note }
  },
)

export const preferenceCalls = [
  drillListCall('favorite', '/set_favorite_drills'),
  drillListCall('hidden', '/set_hidden_drills'),
  drillListCall('never_suggest', '/set_never_suggest_drills'),
  setDrillNote,
]
