import { recordOrEmpty } from '@/domain/basics/unknown-values'
import type { BackendRequest } from '../../../server/backend'
import type { Overtaking } from '../world/surroundings'
import { firstOfPair } from './diary'

type Body = Record<string, unknown>

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** The calls that don't say which state they are based on, each with the facts that it writes. */
const blindWrites: Record<string, (body: Body) => Body> = {
  '/complete_day': ({ dayId }) => ({ [`state of ${dayId}`]: 'finished' }),
  '/reopen_day': ({ dayId }) => ({ [`state of ${dayId}`]: 'open' }),
  '/update_body_metric': ({ id, value }) => ({ [`measurement ${id}`]: recordOrEmpty(value).value }),
  '/update_program': ({ programId, name }) => ({ [`program ${programId}`]: name }),
  '/update_session_template': ({ templateId, name }) => ({ [`template ${templateId}`]: name }),
  '/update_drills'({ drills }) {
    const { id, desc } = recordOrEmpty(listOf(drills)[0])
    return { [`exercise ${id}`]: desc }
  },
}

function valueWritten(key: string, { path, input }: BackendRequest): string | undefined {
  const body = recordOrEmpty(input)
  if (path === '/reorder_exercise_sets') return firstOfPair(key, listOf(body.exerciseIds).map(String))
  return blindWrites[path]?.(body)[key]?.toString()
}

/**
 * A second name, weight, order or state takes the first one's place in the queue, even when that has been sent, and
 * the calls carry nothing to tell the older by. So the last to arrive wins, also when it is the one that was replaced.
 * These are the values that such a request brought back after `sinceMs`. No set's values are among them: its edits
 * wait for each other and name their revision.
 */
export function valuesWrittenLate(key: string, overtakings: readonly Overtaking[], sinceMs: number): string[] {
  return overtakings
    .filter(({ atMs, newer }) => atMs >= sinceMs && newer.some((request) => valueWritten(key, request)))
    .flatMap(({ late }) => valueWritten(key, late) ?? [])
}
