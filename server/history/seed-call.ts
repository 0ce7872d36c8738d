import * as v from 'valibot'
import { conflict } from '../calls/call-error'
import { defineOpenCall, requireUser } from '../calls/define-call'
import { readRevisions } from '../calls/revisions'
import { parseInput } from '../calls/shapes'
import { seedHistory } from './seed-history'

const optionsShape = v.object({
  size: v.picklist(['month', 'halfYear', 'reference']),
  seed: v.optional(v.pipe(v.number(), v.safeInteger()), 1),
})

/** On the journeys' server only: gives the caller's untouched account a history. */
export const seedHistoryCall = defineOpenCall(
  { method: 'POST', path: '/seed_history', input: v.unknown() },
  (call, body) => {
    const user = requireUser(call)
    const options = parseInput(optionsShape, body)
    if (readRevisions(user).revision > 0) throw conflict('account_in_use')
    seedHistory(call, options)
    return { success: true }
  },
)
