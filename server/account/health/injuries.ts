import { randomUUID } from 'node:crypto'
import * as v from 'valibot'
import type { Injury } from '@/domain/health/injury'
import { applyInjuryPatch } from '@/domain/health/injury-patch'
import { notFound } from '../../calls/call-error'
import { defineChange } from '../../calls/define-call'
import { catalogIdShape, idShape, instantShape, numberShape } from '../../calls/shapes'
import type { Change, UserScope } from '../../calls/user-scope'

export function readInjuries({ db, userId }: UserScope): Injury[] {
  return db.records('select record from injuries where user_id = ? and record is not null order by id', userId)
}

/** Null for a deleted injury, undefined for one that never was. */
export function readInjury({ db, userId }: UserScope, id: string): Injury | null | undefined {
  return db.record("select coalesce(record, 'null') as record from injuries where user_id = ? and id = ?", userId, id)
}

function storeInjury({ db, userId, revise }: Change, id: string, injury: Injury | null): void {
  db.run('insert or replace into injuries values (?, ?, ?)', userId, id, injury && JSON.stringify(injury))
  revise('health')
}

function blankInjury(id: string, startedAt: string, nowIso: string): Injury {
  return {
    id,
    status: 'rest',
    severity: null,
    muscleGroupIds: [],
    bodyAreaKey: null,
    side: null,
    note: null,
    lastPainAt: null,
    startedAt,
    createdAt: nowIso,
    resolvedAt: null,
    updatedAt: nowIso,
  }
}

const patchFields = {
  status: v.nullish(v.string()),
  severity: v.nullish(v.union([v.string(), numberShape])),
  muscleGroupIds: v.optional(v.array(catalogIdShape)),
  bodyAreaKey: v.nullish(v.string()),
  side: v.nullish(v.string()),
  note: v.nullish(v.string()),
  lastPainAt: v.nullish(instantShape),
  resolvedAt: v.nullish(instantShape),
}

export const newInjuryShape = v.object({
  ...patchFields,
  id: v.nullish(idShape),
  startedAt: v.nullish(instantShape),
})

export function saveNewInjury(
  change: Change,
  { id: givenId, startedAt, ...patch }: v.InferOutput<typeof newInjuryShape>,
): Injury {
  const { nowIso } = change
  const id = givenId ?? `injury_${randomUUID()}`
  const injury = applyInjuryPatch(blankInjury(id, startedAt ?? nowIso, nowIso), patch, nowIso)
  const isDeleted = readInjury(change, id) === null
  if (!isDeleted) storeInjury(change, id, injury)
  return injury
}

const saveInjuryFromPain = defineChange(
  { method: 'POST', path: '/save_injury_from_pain', input: newInjuryShape },
  (change, input) => ({ success: true, injury: saveNewInjury(change, input) }),
)

const updateInjury = defineChange(
  { method: 'POST', path: '/update_injury', input: v.object({ ...patchFields, id: idShape }) },
  (change, patch) => {
    const stored = readInjury(change, patch.id)
    if (!stored) throw notFound('injury')
    const injury = applyInjuryPatch(stored, patch, change.nowIso)
    storeInjury(change, patch.id, injury)
    return { success: true, injury }
  },
)

const deleteInjury = defineChange(
  { method: 'DELETE', path: '/delete_injury', input: v.object({ id: idShape }) },
  (change, { id }) => {
    // Also one that is not known: a device may yet give it back to a server that has lost it.
    if (readInjury(change, id) !== null) storeInjury(change, id, null)
    return { success: true }
  },
)

export const injuryCalls = [saveInjuryFromPain, updateInjury, deleteInjury]
