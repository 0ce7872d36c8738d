import type { BackendRequest } from '../../../server/backend'
import type { Overtaking } from '../world/surroundings'

/** By the first word of a fact, the calls that write it without saying which state they are based on. */
const blindWrites: Record<string, string[]> = {
  first: ['/reorder_exercise_sets'],
  state: ['/complete_day', '/reopen_day'],
  exercise: ['/update_drills'],
  measurement: ['/update_body_metric'],
  program: ['/create_program', '/update_program'],
  template: ['/create_session_template', '/update_session_template'],
}

/**
 * Of these calls the last to arrive wins, also when it is one that the device had given up on and replaced by a newer.
 * That can bring an earlier name, weight or order back. It never excuses a set, a loss or a return from deletion.
 */
export function mayBeOverwrittenLate(key: string, overtakings: readonly Overtaking[]): boolean {
  const words = key.split(' ')
  const paths = blindWrites[words[0] ?? ''] ?? []
  const namesRecord = new RegExp(`\\b${words.at(-1)}\\b`)
  const writesFact = ({ path, input }: BackendRequest) =>
    paths.includes(path) && namesRecord.test(JSON.stringify(input))
  return overtakings.some(({ late, newer }) => writesFact(late) && newer.some(writesFact))
}
