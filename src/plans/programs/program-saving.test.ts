/*
 * Saves programs through the wizard's draft and checks what reaches the programs store and its
 * queue of pending mutations. The helper creates a program, gives it progression and opens it for
 * editing, and the tests then alter the draft and save. Another phone's work is imitated by
 * writing to the store after the draft was made, which shows that an edit sends only its own
 * changes.
 */
import { beforeEach, expect, test } from 'vitest'
import { noEquipmentProfile } from '@/domain/equipment/equipment-profile'
import { programExerciseFixture, programFixture, programSessionFixture } from '@/domain/plans/plans.fixture'
import { withProgressionContext } from '@/domain/plans/program-slots'
import type { GeneratedProgramSession } from '@/domain/plans/program-types'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { gymCatalog, gymLifter, lifts } from '@/planning/suggestion/daily-suggestion.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { openAt } from '@/shell/navigation/navigation.fixture'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { editingDraftOf } from './existing/editing-draft'
import { useProgramSaving } from './use-program-saving'

const exercise = ({ id: drillId }: { id: number }) => programExerciseFixture({ drillId })

/** A program of bench press and squat, open for editing. Its gym has been archived. */
async function editProgram(sessionKeys = ['A']) {
  const programs = useProgramsStore()
  const wizard = useProgramWizardStore()
  programs.createProgram({
    programId: 'p1',
    program: programFixture({ durationWeeks: 12 }),
    sessions: sessionKeys.map((sessionKey) =>
      programSessionFixture({
        id: `p1_${sessionKey}`,
        sessionKey,
        exercises: [exercise(lifts.bench), exercise(lifts.squat)],
      }),
    ),
  })
  const { program, sessions, exerciseStates } = programs.requireProgramDetail('p1')
  // The 105 kg mark the progression: an exercise that still has them after a save went on, and one
  // with null began anew.
  const trained = exerciseStates.map((state) =>
    withProgressionContext(
      { ...state, nextSuggestedWeight: 105 },
      programExerciseFixture(),
      '2026-03-10T10:00:00.000Z',
    ),
  )
  programs.setProgramExerciseStates('p1', trained)
  // The draft is made from the store as it is now. What a test writes to the store afterwards is
  // unknown to the draft, just like a change from elsewhere.
  wizard.syncDraft(editingDraftOf(program, sessions, useTrainingLogStore().userProfile?.equipmentProfiles))
  const { setUp } = await openAt('/training')
  return { programs, wizard, ...setUp(useProgramSaving) }
}

beforeEach(() => {
  Object.assign(useCatalogStore(), gymCatalog)
  const [gym = noEquipmentProfile] = gymLifter.equipmentProfiles
  // Only the gym that the lifter had is archived. The one with the id 'new' has the same
  // equipment, so a move there changes nothing but the place.
  const archived = { ...gym, archivedAt: '2026-03-01T10:00:00.000Z' }
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [archived, { ...gym, id: 'new' }] }
})

test('a program of an archived gym moves to another one, and the exercises that stay go on where they stood', async () => {
  const { programs, wizard, updateProgram } = await editProgram()
  // The archived gym has been dropped from the answers, so the save is refused until another one
  // is chosen.
  expect(wizard.equipmentProfileIds).toEqual([])
  expect(() => updateProgram('p1')).toThrow('equipmentProfileRequired')

  // A name of blanks counts as none, so the automatic name is expected below.
  wizard.syncDraft({ equipmentProfileIds: ['new'], customName: ' ' })
  wizard.openSelectorForReplace('A', lifts.squat.id)
  wizard.applySelectedDrill(lifts.row)
  updateProgram('p1')
  const { program, sessions, exerciseStates } = programs.requireProgramDetail('p1')
  expect(program).toMatchObject({ name: 'Full body 3x/week', durationWeeks: 12, equipmentProfileIds: ['new'] })
  // The alternatives and the order of choice belong to the draft and must not be saved with the
  // exercises.
  expect(sessions[0]?.exercises.filter((saved) => 'alternatives' in saved || 'choiceOrder' in saved)).toEqual([])
  // Bench press stayed in its place and keeps its load, while the row took the squat's place and
  // starts without one.
  expect(exerciseStates.map(({ drillId, nextSuggestedWeight }) => [drillId, nextSuggestedWeight])).toEqual([
    [lifts.bench.id, 105],
    [lifts.row.id, null],
  ])
})

// Each case names an edit, carries it out and lists the fields that may be sent. A new location
// sends the sessions too, because their loads were chosen for the old equipment.
test.each<[string, (draft: ReturnType<typeof useProgramWizardStore>) => void, string[]]>([
  ['name', (draft) => draft.syncDraft({ customName: 'Summer' }), ['name']],
  ['length', (draft) => draft.syncDraft({ durationWeeks: 16 }), ['durationWeeks']],
  ['location', (draft) => draft.syncDraft({ equipmentProfileIds: ['new'] }), ['equipmentProfileIds', 'sessions']],
  [
    'exercises',
    (draft) => draft.editSession('A', (session) => ({ ...session, exercises: session.exercises.slice(0, 1) })),
    ['sessions'],
  ],
])('an edit of the %s leaves the rest to another phone', async (_, change, fields) => {
  // The gym is active again here. Were it archived, the draft would have no location, and the
  // edits of name, length and exercises would be refused.
  const [gym = noEquipmentProfile] = gymLifter.equipmentProfiles
  useTrainingLogStore().userProfile = { ...gymLifter, equipmentProfiles: [gym, { ...gym, id: 'new' }] }
  const { programs, wizard, updateProgram } = await editProgram()
  // Creating the program queued a mutation of its own. Once that is gone, the update is the first
  // in the queue.
  await programs.clearPendingMutation('p1')
  const { program } = programs.requireProgramDetail('p1')
  // The store now says 8 weeks, while the draft and the settings it began with both say 12. The
  // length therefore counts as unedited and is not sent.
  programs.upsertProgram({ ...program, name: 'Renamed meanwhile', durationWeeks: 8 })
  change(wizard)
  updateProgram('p1')
  const [edit] = programs.pendingMutations
  const sent = edit?.kind === 'update' ? Object.keys(edit.payload) : []
  expect(sent.sort()).toEqual(['clientMutationId', 'programId', ...fields].sort())
})

test('an edit of one workout leaves the others to another phone, and takes along what an unsent edit has changed', async () => {
  const { programs, wizard, updateProgram } = await editProgram(['A', 'B', 'C'])
  wizard.syncDraft({ equipmentProfileIds: ['new'] })
  await programs.clearPendingMutation('p1')
  // Generic, because it serves both the saved sessions and those of the wizard's preview.
  const withoutSquat = <Session extends GeneratedProgramSession>(session: Session) => ({
    ...session,
    exercises: session.exercises.slice(0, 1),
  })
  const sessionsNow = () => programs.getProgramSessions('p1')
  // Workout B loses its squat in the store only, while the draft still has both exercises.
  programs.setProgramSessions(
    'p1',
    sessionsNow().map((session) => (session.sessionKey === 'B' ? withoutSquat(session) : session)),
  )
  wizard.editSession('A', withoutSquat)
  updateProgram('p1')
  // A was edited here, B keeps the other phone's removal although the draft had two exercises, and
  // C is untouched.
  expect(sessionsNow().map(({ exercises }) => exercises.length)).toEqual([1, 1, 2])

  // A second edit begins while the first is still unsent. No profiles are passed, so the location
  // is set again.
  wizard.syncDraft(editingDraftOf(programs.requireProgramDetail('p1').program, sessionsNow(), undefined))
  wizard.syncDraft({ equipmentProfileIds: ['new'] })
  wizard.editSession('C', withoutSquat)
  updateProgram('p1')
  const [edit] = programs.pendingMutations
  const sent = edit?.kind === 'update' ? edit.payload.sessions : []
  // A is sent as changed because of the unsent edit, C because of this one, and only B is marked
  // as unchanged.
  expect(sent?.map(({ isUnchanged }) => isUnchanged ?? false)).toEqual([false, true, false])
})

test('an exercise archived since may stay, also when another phone has removed it; one added since is refused', async () => {
  const { programs, wizard, updateProgram } = await editProgram()
  // Both are archived after the program was made, but only bench press was part of it.
  useTrainingLogStore().hiddenDrillIds = [lifts.bench.id, lifts.row.id]
  wizard.syncDraft({ equipmentProfileIds: ['new'] })
  wizard.openSelectorForAdd('A', { preserveExisting: true })
  wizard.applySelectedDrills([lifts.row])
  expect(() => updateProgram('p1')).toThrow('archivedExerciseUnavailable')
  // Cutting back to the first two takes the row out again, so only the archived bench press is
  // left to judge.
  wizard.editSession('A', (session) => ({ ...session, exercises: session.exercises.slice(0, 2) }))
  // Bench press is gone from the stored program too, so only the draft's mark that it is kept can
  // still let it pass.
  const withoutBench = programs.getProgramSessions('p1').map((session) => ({
    ...session,
    exercises: session.exercises.slice(1),
  }))
  programs.setProgramSessions('p1', withoutBench)
  updateProgram('p1')
  expect(programs.getProgramSessions('p1')[0]?.exercises).toHaveLength(2)
})

test('a new program is saved without what was switched off', async () => {
  const { programs, wizard, createProgram } = await editProgram()
  // Without an id to edit, the draft counts as a new program. The hidden key joins the session key
  // and the position, so 'A:0' is the bench press.
  wizard.syncDraft({
    editingProgramId: null,
    equipmentProfileIds: ['new'],
    customName: 'Spring',
    hiddenExerciseSectionKeys: ['A:0'],
  })
  createProgram()
  // The new program gets an id that the test doesn't know, so it is found as the one that isn't
  // 'p1'.
  const created = programs.programs.find(({ id }) => id !== 'p1')
  expect(created).toMatchObject({ name: 'Spring', status: 'active', focusMuscleGroupId: null })
  const [session] = programs.getProgramSessions(created?.id)
  expect(session?.exercises.map(({ drillId }) => drillId)).toEqual([lifts.squat.id])
})
