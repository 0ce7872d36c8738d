import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { ownDrillTimes } from '@/domain/catalog/own-drill-times'
import type { Change, UserScope } from '../../calls/user-scope'

export function readOwnDrills({ db, userId }: UserScope): DrillRecord[] {
  const drills: DrillRecord[] = db.records('select record from own_drills where user_id = ? order by id', userId)
  return drills.map((drill) => ({ ...drill, timeEstimateProfile: ownDrillTimes(drill) }))
}

export function readOwnDrillGroups({ db, userId }: UserScope): DrillGroupRecord[] {
  return db.records('select record from own_drill_groups where user_id = ? order by id', userId)
}

export function storeOwnDrill({ db, userId, nowIso, revise }: Change, drill: DrillRecord): DrillRecord {
  const stored = { ...drill, updatedAt: nowIso }
  db.run('insert or replace into own_drills values (?, ?, ?)', userId, drill.id, JSON.stringify(stored))
  revise('catalog')
  return stored
}

export function storeOwnDrillGroup({ db, userId, revise }: Change, group: DrillGroupRecord): void {
  db.run('insert or replace into own_drill_groups values (?, ?, ?)', userId, group.id, JSON.stringify(group))
  revise('catalog')
}
