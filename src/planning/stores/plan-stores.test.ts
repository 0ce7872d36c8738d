/*
 * Runs the programs store and the saved workouts store through offline use: changes are made, sent
 * by retryPendingMutations to a loopback backend, and laid again over the bundles that
 * applyClientSync brings in. answerWith scripts the answers in order and returns a reader of the
 * requests received, so a test can check what went out as well as what stayed queued. The large
 * cache is shared, so it is emptied before each test and its writes are awaited afterwards.
 * Activating a new Pinia plays a restart, which leaves the stored queue to rebuild the plans from.
 */
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import {
  programExerciseFixture,
  programFixture,
  programSessionFixture,
  templateExerciseFixture,
  templateFixture,
} from '@/domain/plans/plans.fixture'
import { withProgressionContext } from '@/domain/plans/program-slots'
import type { ProgramDetail, ProgramRecord } from '@/domain/plans/program-types'
import { replyJson, serveOnLoopback } from '@/services/api/loopback-backend.fixture'
import { clearLargeCacheEntry } from '@/services/cache/large-cache'
import { allEarlierWrites } from '@/services/cache/large-cache-order'
import { failLargeCache } from '@/services/queues/queue-journal.fixture'
import { initialProgramExerciseStates } from '../programs/program-states'
import { buildCreatedProgram, programSettingsOf } from '../records/program-records'
import { recoverUnstartedProgramLabels } from './label-recovery'
import { useProgramsStore } from './programs-store'
import { useSessionTemplatesStore } from './session-templates-store'

const now = '2026-03-02T10:00:00.000Z'
const force = { force: true }

// Nobody waits for a plan's write, and the signal that follows it needs the window.
afterEach(allEarlierWrites)

/**
 * The id is taken out because a new session gets one derived from its program: the program's id
 * followed by _A.
 */
function sessionOf(...exercises: Parameters<typeof programExerciseFixture>[0][]) {
  return { ...programSessionFixture({ exercises: exercises.map(programExerciseFixture) }), id: undefined }
}

const newProgram = (session = sessionOf({})) => ({ program: programSettingsOf(programFixture()), sessions: [session] })

function bundleOf(fields: Partial<ProgramRecord> = {}) {
  const sessions = [programSessionFixture()]
  return {
    programs: [programFixture(fields)],
    sessionsByProgramId: { p1: sessions },
    exerciseStatesByProgramId: { p1: initialProgramExerciseStates('p1', sessions) },
    startHistoryByProgramId: { p1: [] },
  }
}

/** A backend that gives the answers in turn, and then 503. A function runs while its request is in flight. */
async function answerWith(...answers: (number | object | (() => object))[]) {
  const received = await serveOnLoopback((_, response) => {
    // One answer is used up per request, so the script must follow the order in which entries go
    // out. A number becomes a status with an empty body, an object a 200 with that body.
    const answer = answers.shift() ?? 503
    if (typeof answer === 'number') replyJson(response, answer, {})
    else replyJson(response, 200, typeof answer === 'function' ? answer() : answer)
  })
  return () => received.map(({ url }) => url.split('/').at(-1))
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  await clearLargeCacheEntry()
})

describe('programs', () => {
  test('a program made and edited offline is there after a restart', async () => {
    const before = useProgramsStore()
    const { id } = before.createProgram(newProgram()).program
    before.updateProgram({ programId: id, name: 'Autumn', sessions: [sessionOf({ drillId: 2 })] })
    // The write must be finished before the new Pinia is made, or the second store could hydrate
    // an older queue.
    await before.persistPendingMutations()
    setActivePinia(createPinia())
    const after = useProgramsStore()
    await after.hydratePendingMutations()
    for (const store of [before, after]) {
      expect(store.requireProgramDetail(id)).toMatchObject({
        program: { name: 'Autumn', deload: { plannedSessions: 3 } },
        exerciseStates: [{ id: `program:${id}:${id}_A:0`, drillId: 2 }],
      })
      expect(store.getProgramStartHistory(id)).toEqual([])
    }
  })

  test('an edit neither overtakes its create nor is undone by the reply to it', async () => {
    const store = useProgramsStore()
    const { id } = store.createProgram(newProgram()).program
    // Pass one gets the 503, pass two falls within the wait after it and sends nothing, and the
    // forced pass three gets the 426. Pass four gets the created program and goes straight on to
    // the update, which meets the default 503. That makes three creates and one update.
    const requests = await answerWith(503, 426, buildCreatedProgram(id, newProgram(), now))
    await store.retryPendingMutations('token')
    store.updateProgram({ programId: id, name: 'Autumn', sessions: [sessionOf({ drillId: 2 })] })
    await store.retryPendingMutations('token')
    await store.retryPendingMutations('token', force)
    expect(store.pendingMutations.map(({ attemptCount }) => attemptCount)).toEqual([2, 0])
    await store.retryPendingMutations('token', force)
    expect(requests()).toEqual(['create_program', 'create_program', 'create_program', 'update_program'])
    expect(store.pendingMutations).toMatchObject([{ kind: 'update' }])
    expect(store.requireProgramDetail(id)).toMatchObject({
      program: { name: 'Autumn' },
      exerciseStates: [{ drillId: 2 }],
    })
  })

  test("a new program stays queued until the diary with it, and the backend's dates, is on the disk", async () => {
    const store = useProgramsStore()
    const { id } = store.createProgram(newProgram()).program
    const created = buildCreatedProgram(id, newProgram(), '2026-01-05T10:00:00.000Z')
    await answerWith(created, created)
    const storedDates: (string | undefined)[] = []
    // Records the date the program has when the diary is to be stored, which shows that the reply
    // was filed before.
    const saveReplica = (isStored: boolean) => async () => {
      storedDates.push(store.getProgramById(id)?.updatedAt)
      return isStored
    }
    await store.retryPendingMutations('token', { saveReplica: saveReplica(false) })
    expect(store.pendingMutations).toHaveLength(1)
    // The entry is noted as answered by now, so this pass repeats the storing and clears the entry
    // once that succeeds.
    await store.retryPendingMutations('token', { ...force, saveReplica: saveReplica(true) })
    expect(store.pendingMutations).toEqual([])
    expect(storedDates).toEqual([created.program.updatedAt, created.program.updatedAt])
  })

  // Answers that may turn out differently later keep the delete: a missing sign-in, a rate limit,
  // an outage or a reply without success. A 404 or 409 is final and drops it, just as a
  // confirmation does.
  test.each([
    [401, true],
    [429, true],
    [503, true],
    [{ success: false }, true],
    [404, false],
    [409, false],
    [{ success: true }, false],
  ])('after the answer %j a delete is still queued: %s', async (answer, isKept) => {
    const store = useProgramsStore()
    store.applyClientSync(bundleOf())
    store.deleteProgram('p1')
    await answerWith(answer)
    await store.retryPendingMutations('token')
    // The bundle still contains p1. A queued delete hides it again, whereas without one the
    // program reappears, so both checks give the same value.
    store.applyClientSync(bundleOf())
    expect([store.hasPendingProgramMutation('p1'), store.getProgramById('p1') === null]).toEqual([isKept, isKept])
  })

  test.each<[string, (store: ReturnType<typeof useProgramsStore>) => unknown, string[]]>([
    ['a newer edit', (store) => store.updateProgram({ programId: 'p1', name: 'Winter' }), ['Winter']],
    ['a sign-out', (store) => store.reset(), []],
  ])('a reply that %s has overtaken changes nothing', async (_, meanwhile, names) => {
    const store = useProgramsStore()
    store.applyClientSync(bundleOf())
    const reply = store.updateProgram({ programId: 'p1', name: 'Autumn' })
    // The change happens while the request is in flight. The entry that was sent is then no longer
    // the one in the queue, so sendEntry returns before it files the reply. After the newer edit
    // Winter stays queued; after the sign-out nothing is left.
    await answerWith(() => {
      meanwhile(store)
      return reply
    })
    await store.retryPendingMutations('token')
    expect(store.getPrograms.map(({ name }) => name)).toEqual(names)
    expect(store.pendingMutations).toHaveLength(names.length)
  })

  test('an unsent edit counts from when it was made, whatever arrives later', () => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) })
    onTestFinished(() => void vi.useRealTimers())
    const store = useProgramsStore()
    store.applyClientSync(bundleOf())
    store.updateProgram({ programId: 'p1', name: 'Winter' })
    vi.setSystemTime('2026-03-03T10:00:00.000Z')
    // A day has passed on the clock, but the overlay has to date the edit by when it was queued,
    // not by the arrival of the bundle.
    store.applyClientSync(bundleOf())
    expect(store.getProgramById('p1')).toMatchObject({ name: 'Winter', updatedAt: now })
  })

  test('an edit of an unsent program counts from its own time, not from when the program was made', () => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) })
    onTestFinished(() => void vi.useRealTimers())
    const store = useProgramsStore()
    const { id } = store.createProgram(newProgram()).program
    const later = '2026-03-03T10:00:00.000Z'
    vi.setSystemTime(later)
    store.updateProgram({ programId: id, name: 'Winter' })
    // The create and the edit are one entry here, so laying it over the store must keep two times
    // apart: createdAt from the creation, updatedAt from the edit a day later.
    store.applyPendingMutationsOverlay()
    expect(store.getProgramById(id)).toMatchObject({ name: 'Winter', createdAt: now, updatedAt: later })
  })

  test('a skipped deload and a restart lie over a bundle, and go out in order', async () => {
    const store = useProgramsStore()
    const bundle = bundleOf({ status: 'deload_pending' })
    store.applyClientSync(bundle)
    // A program in deload_pending is not completed, so there is nothing to restart yet. Skipping
    // the deload completes it on the device, and the restart then works before the backend has
    // heard of either.
    expect(() => store.restartProgram('p1')).toThrow('Completed program is not available locally')
    const program = store.updateProgramDeload('p1', 'skip')
    const restarted = store.restartProgram('p1')
    const { id } = restarted.program
    store.applyClientSync(bundle)
    expect(store.getProgramById('p1')?.status).toBe('completed')
    expect(store.requireProgramDetail(id)).toMatchObject({
      program: { status: 'active', completedAt: null },
      sessions: [{ id: `${id}_A` }],
    })
    expect(store.getProgramStartHistory(id)).toEqual([])

    // The 503 meets the deload, and the restart is held behind it for that pass. The forced pass
    // sends both, hence two deload requests before the one restart.
    const requests = await answerWith(503, { success: true, program }, restarted)
    await store.retryPendingMutations('token')
    await store.retryPendingMutations('token', force)
    expect(requests()).toEqual(['update_program_deload', 'update_program_deload', 'restart_program'])
    expect(store.pendingMutations).toEqual([])
  })

  test('a copy that was left untrained is offered again as a program of today', () => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) })
    onTestFinished(() => void vi.useRealTimers())
    const store = useProgramsStore()
    store.applyClientSync(bundleOf({ status: 'completed' }))
    const { id } = store.restartProgram('p1').program
    const later = '2026-06-03T10:00:00.000Z'
    vi.setSystemTime(later)
    // The first copy is still untouched, so it is handed out again under the same id and no second
    // program piles up. Its date moves on by three months, and the overlay below must not set it
    // back.
    expect(store.restartProgram('p1').program).toMatchObject({ id, updatedAt: later })
    store.applyPendingMutationsOverlay()
    expect(store.getProgramById(id)?.updatedAt).toBe(later)

    // After a second round the lifter is stronger than the copy knows.
    const trained = store.getProgramExerciseStates('p1').map((state) => ({ ...state, nextSuggestedWeight: 110 }))
    store.setProgramExerciseStates('p1', trained)
    expect(store.restartProgram('p1').program.id).not.toBe(id)
  })

  test('a waiting deload choice does not take back the easier week that was trained', () => {
    const store = useProgramsStore()
    store.applyClientSync(bundleOf({ status: 'deload_pending' }))
    const started = store.updateProgramDeload('p1', 'start')
    // Stores the trained week while the choice to start it still waits in the queue. Laying that
    // choice over the program again must not wipe out the three completed sessions.
    store.upsertProgram({
      ...started,
      status: 'completed',
      deload: { ...started.deload, completedSessions: 3, completedAt: now },
    })
    expect(store.getProgramById('p1')).toMatchObject({ status: 'completed', deload: { completedSessions: 3 } })
  })

  test('a waiting create does not take back the progression of the edited plan', async () => {
    const store = useProgramsStore()
    const { id } = store.createProgram(newProgram()).program
    // A failed attempt keeps the edit below out of the create, so the queue holds both, and the
    // create still describes the plan as it was before the edit.
    await answerWith(503)
    await store.retryPendingMutations('token')
    const heavy = programExerciseFixture({ repMin: 4, repMax: 6 })
    const edited = store.updateProgram({ programId: id, sessions: [sessionOf(heavy)] })
    // The states are tied to the 4 to 6 rep range of the edited exercise. If the waiting create
    // reset them for the original one, the weight of 110 would be lost.
    store.setProgramExerciseStates(
      id,
      edited.exerciseStates.map((state) => withProgressionContext({ ...state, nextSuggestedWeight: 110 }, heavy, now)),
    )
    store.applyPendingMutationsOverlay()
    expect(store.getProgramExerciseStates(id)).toMatchObject([{ nextSuggestedWeight: 110, nextRepMax: 6 }])
  })
})

describe('label recovery', () => {
  type Store = ReturnType<typeof useProgramsStore>
  const drill = buildTestDrill({ groupedDisplayNameNo: 'Benkpress' })

  async function unlabelledProgram() {
    const store = useProgramsStore()
    // The first exercise has a label of blanks, and the lookup below knows drill 1 alone. Row must
    // stay as it is, as no drill is found for id 2.
    const detail = store.createProgram(newProgram(sessionOf({ drillLabel: ' ' }, { drillId: 2, drillLabel: 'Row' })))
    await store.persistPendingMutations()
    const recover = () =>
      recoverUnstartedProgramLabels(store, detail.program.id, false, (id) => (id === 1 ? drill : null), 'no')
    return { store, detail, recover }
  }

  test('fills the blank labels of the sessions and of the queued create', async () => {
    const { store, detail, recover } = await unlabelledProgram()
    await recover()
    const sessions = [{ exercises: [{ drillLabel: 'Benkpress' }, { drillLabel: 'Row' }] }]
    expect(store.getProgramSessions(detail.program.id)).toMatchObject(sessions)
    expect(store.pendingMutations).toMatchObject([{ kind: 'create', payload: { sessions } }])
  })

  // The first column serves as the test's title and as part of the expected error message.
  test.each<[string, (store: Store, detail: ProgramDetail) => unknown]>([
    [
      'needs explicit recovery',
      (store, { program, exerciseStates }) =>
        store.setProgramExerciseStates(
          program.id,
          exerciseStates.map((state) => ({ ...state, lastReps: 8 })),
        ),
    ],
    [
      'has another pending change',
      async (store, { program }) => {
        // With the create still queued, the edit would be merged into it and leave a lone create,
        // which is the case that can be recovered.
        await store.clearPendingMutation(program.id)
        store.updateProgram({ programId: program.id, name: 'Autumn' })
      },
    ],
    ['could not be saved on this device', () => failLargeCache('put')],
  ])('leaves the queue alone when it %s', async (message, prepare) => {
    const { store, detail, recover } = await unlabelledProgram()
    await prepare(store, detail)
    const queue = store.pendingMutations
    await expect(recover()).rejects.toThrow(message)
    expect([store.pendingMutations, store.recoveringProgramLabels]).toEqual([queue, false])
  })

  test('gives way to a change made meanwhile', async () => {
    const { store, detail, recover } = await unlabelledProgram()
    // Not awaited, so the deletion falls between the start of the recovery and its end. The unsent
    // create is gone by then, and putting a relabelled one back would revive a deleted program.
    const recovery = recover()
    store.deleteProgram(detail.program.id)
    await expect(recovery).rejects.toThrow('changed during recovery')
    expect(store.pendingMutations).toEqual([])
  })
})

describe('saved workouts', () => {
  test('one that is archived while its create waits does not come back', async () => {
    const store = useSessionTemplatesStore()
    const template = store.createTemplate({
      name: ' Push ',
      exercises: [templateExerciseFixture({ sets: 0 })],
      equipmentProfileIds: [],
    })
    expect(store.getTemplates).toMatchObject([{ name: 'Push', exerciseCount: 1, totalSets: 1 }])
    // The answers go to the create twice and then to the archiving twice. The second pass comes
    // too soon after the failure and uses up none. The third files a reply whose template isn't
    // archived, and the waiting archiving must still keep it out of the list.
    const requests = await answerWith(503, { success: true, template }, 503, { success: true, template })
    await store.retryPendingMutations('token')
    store.updateTemplate({ templateId: template.id, archivedAt: now })
    await store.retryPendingMutations('token')
    await store.retryPendingMutations('token', force)
    expect(store.getTemplates).toEqual([])
    await store.retryPendingMutations('token', force)
    expect(requests()).toEqual(['create', 'create', 'update', 'update'].map((verb) => `${verb}_session_template`))
    expect(store.pendingMutations).toEqual([])
  })

  test('waiting changes lie over a bundle', () => {
    const store = useSessionTemplatesStore()
    // One template for each case: untouched, edited twice, archived here while the bundle has it
    // active, and archived in the bundle. The first two are left, the edited one in front.
    const templates = [
      templateFixture({ id: 'kept' }),
      templateFixture(),
      templateFixture({ id: 'gone' }),
      templateFixture({ id: 'old', archivedAt: now }),
    ]
    store.applyClientSync({ templates })
    store.updateTemplate({ templateId: 't1', name: 'Legs' })
    store.updateTemplate({ templateId: 't1', name: 'Pull' })
    expect(store.getTemplateDetail('t1')?.name).toBe('Pull')
    store.updateTemplate({ templateId: 'gone', archivedAt: now })
    store.applyClientSync({ templates })
    expect(store.getTemplates.map(({ id }) => id)).toEqual(['t1', 'kept'])
    expect(store.getTemplateDetail('t1')).toMatchObject({
      name: 'Pull',
      totalSets: 3,
      createdAt: templateFixture().createdAt,
    })
  })
})
