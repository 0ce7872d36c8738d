/*
 * Replays short series of changes through the queue rules for programs and for saved workouts and
 * checks which entries are left. Steps turn a queue and a time into a new queue; play folds them
 * over an empty one, and outline reduces the result to kind@time so that a table row can state it.
 * The attempt step matters most: before it a change can still be merged into an entry or cancel
 * it, while after it the backend may know that entry, and the change has to wait behind.
 */
import { describe, expect, test } from 'vitest'
import type { PendingProgramMutation, PendingTemplateMutation } from '@/domain/plans/plan-mutation-types'
import { programFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import { type MutationAttempts, markMutationAttempt } from '@/domain/time/retry-backoff'
import { getClientMutationId } from '@/services/queues/client-mutation'
import {
  isProgramMutationHeld,
  queueProgramCreate,
  queueProgramDelete,
  queueProgramDeload,
  queueProgramRestart,
  queueProgramUpdate,
} from './programs/program-queue-rules'
import { queueTemplateArchive, queueTemplateCreate, queueTemplateUpdate } from './templates/template-queue-rules'

type Step<Entry> = (queue: Entry[], now: number) => Entry[]

/** Each step happens at the time of its position. */
function play<Entry>(steps: Step<Entry>[]): Entry[] {
  // The index counts from 0, and attempt takes up a place too. In [create, attempt, rename,
  // remove] the delete runs fourth, hence delete@3.
  return steps.reduce<Entry[]>((queue, step, now) => step(queue, now), [])
}

const attempt = <Entry extends MutationAttempts>(queue: Entry[]) => queue.map((entry) => markMutationAttempt(entry, 0))
const outline = (queue: { kind: string; queuedAtMs: number }[]) =>
  queue.map(({ kind, queuedAtMs }) => `${kind}@${queuedAtMs}`).join(' ')

describe('programs', () => {
  type ProgramStep = Step<PendingProgramMutation>
  const program = programFixture({ focusMuscleGroupId: 4 })
  const create: ProgramStep = (queue, now) =>
    queueProgramCreate(queue, { programId: 'p1', program, sessions: [], clientMutationId: 'first' }, now)
  const rename: ProgramStep = (queue, now) => queueProgramUpdate(queue, { programId: 'p1', name: 'Autumn' }, now)
  // Builds the update against an empty queue and appends it, past the rule that drops an edit
  // after a delete. That gives a queue with both, which remove followed by rename does not.
  const renameInOtherTab: ProgramStep = (queue, now) => [...queue, ...rename([], now)]
  const unfocus: ProgramStep = (queue, now) =>
    queueProgramUpdate(queue, { programId: 'p1', focusMuscleGroupId: null }, now)
  const deload: ProgramStep = (queue, now) => queueProgramDeload(queue, 'p1', 'skip', now)
  const remove: ProgramStep = (queue, now) => queueProgramDelete(queue, 'p1', now)
  const restart: ProgramStep = (queue, now) =>
    queueProgramRestart(
      queue,
      'p1',
      { success: true, program: programFixture({ id: 'p2' }), sessions: [], exerciseStates: [] },
      now,
    )

  // A delete removes an unsent create and its edits altogether, since the backend has not heard of
  // them. Once the create was attempted, the backend may hold the program, so the delete has to
  // follow it. A restart in between keeps the create as well, because p2 is made from p1.
  test.each<[string, ProgramStep[], string]>([
    ['an unsent program leaves no trace', [create, rename, remove], ''],
    ['a sent create is followed by its delete', [create, attempt, rename, remove], 'create@0 delete@3'],
    ['an edit waits behind a sent create', [create, attempt, rename, unfocus], 'create@0 update@3'],
    [
      'and behind a sent edit, which could otherwise arrive last',
      [rename, attempt, unfocus, rename],
      'update@0 update@0',
    ],
    ['an edit keeps the deload choice', [deload, rename], 'deload@0 update@0'],
    ['so does an edit of an unsent create', [create, deload, rename], 'create@0 deload@1'],
    ['the last deload choice holds', [deload, rename, deload], 'update@0 deload@0'],
    ['a delete ends everything', [rename, deload, remove, rename], 'delete@0'],
    ['but not what a restart builds on', [create, deload, restart, remove], 'create@0 deload@1 restart@2 delete@3'],
  ])('%s', (_, steps, expected) => {
    expect(outline(play(steps))).toBe(expected)
  })

  test('edits add up: in an unsent create under its id, otherwise under a new one', () => {
    const edits = { name: 'Autumn', focusMuscleGroupId: null }
    expect(play([create, rename, unfocus])).toMatchObject([{ payload: { program: edits, clientMutationId: 'first' } }])
    const once = play([rename])
    // Called directly so that once stays available for comparison; the step must leave the old
    // entry alone. The new id lets clearPendingMutation tell the merged edit from the version
    // before it.
    const twice = unfocus(once, 1)
    expect(twice).toMatchObject([{ payload: edits }])
    expect(getClientMutationId(twice[0])).not.toBe(getClientMutationId(once[0]))
  })

  // Place in the queue does not decide alone. In the last row the restart comes third, yet it goes
  // first, before the program it starts from is deleted.
  test.each<[ProgramStep[], string]>([
    [[create, attempt, rename], 'create'],
    [[deload, restart, deload], 'deload'],
    [[restart, remove], 'restart'],
    [[remove, renameInOtherTab, restart], 'restart'],
  ])('only one change is free to go (%#)', (steps, expected) => {
    const queue = play(steps)
    expect(queue.filter((entry) => !isProgramMutationHeld(entry, queue)).map(({ kind }) => kind)).toEqual([expected])
  })
})

describe('saved workouts', () => {
  type TemplateStep = Step<PendingTemplateMutation>
  const input = {
    templateId: 't1',
    name: 'Push',
    exercises: [templateExerciseFixture({ sets: 0 })],
    equipmentProfileIds: ['gym'],
  }
  const create: TemplateStep = (queue, now) => queueTemplateCreate(queue, { ...input, clientMutationId: 'first' }, now)
  const rename: TemplateStep = (queue, now) =>
    queueTemplateUpdate(queue, { templateId: 't1', name: 'Pull', clientMutationId: `m${now}` }, now)
  const archive: TemplateStep = (queue, now) =>
    queueTemplateArchive(queue, 't1', '2026-03-02T10:00:00.000Z', `m${now}`, now)

  // Archiving plays the part that deletion has for programs. In the third row the rename at 2
  // gives way to the archiving at 3, and the rename at 4 is dropped.
  test.each<[string, TemplateStep[], string]>([
    ['an unsent workout leaves no trace', [create, archive], ''],
    ['an edit waits behind a sent create', [create, attempt, rename, rename], 'create@0 update@3'],
    ['a sent create is followed by its archiving', [create, attempt, rename, archive, rename], 'create@0 archive@3'],
    ['archiving ends everything', [rename, archive, rename], 'archive@0'],
  ])('%s', (_, steps, expected) => {
    expect(outline(play(steps))).toBe(expected)
  })

  test('a second edit keeps what the first one changed', () => {
    const move: TemplateStep = (queue, now) =>
      queueTemplateUpdate(queue, { templateId: 't1', equipmentProfileIds: ['home'], clientMutationId: 'last' }, now)
    const payload = { name: 'Pull', equipmentProfileIds: ['home'], clientMutationId: 'last' }
    expect(play([rename, move])).toMatchObject([{ kind: 'update', payload }])
  })

  // The create keeps its own id although the rename brings m1, and the 0 sets of the input end up
  // as 1.
  test('an edit of an unsent create goes into it', () => {
    const payload = { ...input, name: 'Pull', exercises: [{ sets: 1 }], clientMutationId: 'first' }
    expect(play([create, rename])).toMatchObject([{ kind: 'create', payload }])
  })
})
