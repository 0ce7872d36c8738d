import { beforeEach, expect, test, vi } from 'vitest'
import { defineComponent, effectScope, h, nextTick, provide, shallowReactive, shallowRef } from 'vue'
import { buildTestDrill } from '@/domain/catalog/catalog.fixture'
import { freeExerciseInstanceId } from '@/domain/plans/free-segments'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { kgLoad } from '@/domain/sets/logged-set.fixture'
import { warmupRir } from '@/domain/sets/rir-scale'
import type { SetChanges } from '@/domain/sets/set-change'
import { dayCopy, daySet } from '@/domain/training-days/training-day.fixture'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { trainingShellKey } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useTestLoggerCore } from '../core/assembled.fixture'
import type { SetEditDraft } from '../drafts/draft-types'
import { buttonsNamed, enterText, mountInPage, tapButton } from '../mounted.fixture'
import type { EditRowProps } from './editor-types'
import SetEditor from './set-editor.vue'
import { useEditRow } from './use-edit-row'
import { useEditorBindings } from './use-editor-bindings'
import { useSetCorrection } from './use-set-correction'

const set = (id: string, setNumber: number, fields: Partial<LoggedSet> = {}) =>
  daySet({
    id,
    setNumber,
    revision: 1,
    repetitions: 8,
    load: kgLoad(80),
    rir: 2,
    sourceExerciseInstanceId: freeExerciseInstanceId('day-1', 1),
    ...fields,
  })

/** The editor on the logger's own bindings, over a log that writes as told and keeps a list of it. */
function openEditor(
  initial = [set('a', 1), set('b', 2)],
  drill = buildTestDrill(),
  nextWeight: (weight: number) => number | null = (weight) => weight + 2.5,
) {
  let sets = initial
  let revision = 0
  const state = {
    writes: [] as string[],
    changes: [] as SetChanges[],
    alerts: new Set<string>(),
    refusesRemoval: false,
    saved: 0,
  }
  const editor = shallowRef<{ leave(): Promise<boolean> } | null>(null)
  const alertText = () => document.querySelector('[role=alert]')?.textContent.trim() ?? ''

  async function hold(next: LoggedSet[]) {
    sets = next
    useTrainingLogStore().ingest([dayCopy({ exercises: sets, entryMode: 'historical', revision: ++revision })])
    await nextTick()
    state.alerts.add(alertText())
  }

  const shell = {
    async saveExercise(id: string, changes: SetChanges) {
      state.writes.push(`save ${id}`)
      state.changes.push(changes)
      const { repetitions, note } = changes
      await hold(
        sets.map((held) =>
          held.id === id ? { ...held, repetitions: repetitions ?? held.repetitions, note: note ?? null } : held,
        ),
      )
      return true
    },
    async removeExercise(id: string) {
      if (state.refusesRemoval) return false
      state.writes.push(`remove ${id}`)
      await hold(sets.filter((held) => held.id !== id))
      return true
    },
  }

  const Logger = defineComponent(() => {
    const core = useTestLoggerCore({})
    async function registerEditorDraft({ draftId, values }: SetEditDraft) {
      state.writes.push(`add ${values.weight} x ${values.repetitions}`)
      await hold([...sets, set(draftId, 9, { repetitions: values.repetitions })])
      editorBindings.value.discardDraft(draftId)
      return null
    }
    const { editorBindings } = useEditorBindings({
      ...core,
      setCorrection: useSetCorrection({
        ...core,
        guidanceCard: { onSetDeleted() {} },
      }),
      suggestionValues: { resolveAdjacentWeights: (value) => ({ previous: null, next: nextWeight(value ?? 0) }) },
      setRegistration: { registerEditorDraft },
    })
    return () => h(SetEditor, { ...editorBindings.value, ref: editor, onSaved: () => state.saved++ })
  })

  useCatalogStore().drills = [drill]
  void hold(initial)
  mountInPage(
    defineComponent(() => {
      provide(trainingShellKey as symbol, shell)
      return () => h(Logger)
    }),
  )
  return { state, hold, alertText, leave: () => editor.value?.leave() }
}

const numbers = (field: string) =>
  [...document.querySelectorAll(`[data-field=${field}]`)].map((box) => box.textContent.replace(/[^\d.,]/g, ''))
const canSave = () => buttonsNamed('Save')[0]?.disabled === false

async function typeReps(rowIndex: number, digit: string) {
  await tapButton(/^Reps/, rowIndex)
  await tapButton(digit)
}

async function save() {
  await tapButton('Save')
  await vi.waitFor(() => expect(document.querySelector('[aria-busy=true]')).toBeNull())
}

beforeEach(() => {
  localStorage.clear()
  vi.stubGlobal('matchMedia', () => Object.assign(new EventTarget(), { matches: false }))
})

test('one Save corrects, deletes and adds, in that order and without an alert', async () => {
  const { state } = openEditor()
  await typeReps(1, '6')
  await tapButton('Delete set', 0)
  await tapButton('Add set')
  await tapButton(/^Weight/, 1)
  await tapButton(/82\.5/)
  expect(state.writes).toEqual([])

  await save()
  expect(state.writes).toEqual(['save b', 'remove a', 'add 82.5 x 6'])
  expect([state.saved, [...state.alerts], numbers('repetitions'), canSave()]).toEqual([1, [''], ['6', '6'], false])
})

test('a weight steps by halves where the equipment names no next one', async () => {
  openEditor([set('a', 1)], buildTestDrill(), () => null)
  await tapButton(/^Weight/)
  await tapButton('+0,5')
  expect(numbers('weight')).toEqual(['80,5'])
})

test('warm-ups and work sets are numbered apart, and a new row goes on from the last like it', async () => {
  openEditor([set('a', 1, { rir: warmupRir }), set('b', 2)])
  await tapButton('Add set')
  const rows = [...document.querySelectorAll('[data-touch-set-row]')]
  expect(rows.map((row) => row.textContent.match(/^W?\d/)?.[0])).toEqual(['W1', '1', '2'])
})

test('a comment alone sends no load and no setup', async () => {
  const { state } = openEditor([set('a', 1, { equipmentLoadSetupId: 'bar' })])
  await tapButton('Note about the set')
  await enterText('textarea', 'Slow')
  await save()
  expect(state.changes[0]).toMatchObject({ note: 'Slow', expectedRevision: 1 })
  expect(Object.keys(state.changes[0] ?? {})).not.toContain('equipmentLoadSetupSnapshot')
  expect(Object.keys(state.changes[0] ?? {})).not.toContain('load')
})

test('a weight added to the body can be corrected also where the next sets go without', () => {
  openEditor([set('a', 1, { addonLoad: kgLoad(10) }), set('b', 2)], buildTestDrill({ calisthenics: true }))
  expect([numbers('addonWeight'), numbers('repetitions')]).toEqual([['10'], ['8', '8']])
})

test('a value that is changed back is no change', async () => {
  openEditor()
  await enterText('select', '0')
  expect(canSave()).toBe(true)
  await enterText('select', '2')
  expect(canSave()).toBe(false)
})

test('an invalid row stops the save and keeps what was typed', async () => {
  const { state, alertText } = openEditor()
  await typeReps(0, '0')
  await tapButton('Delete set', 1)
  await save()
  expect([state.writes, state.saved, alertText(), numbers('repetitions')]).toEqual([
    [],
    0,
    'Check the values in this set.',
    ['0'],
  ])
  await typeReps(0, '6')
  expect(alertText()).toBe('')
})

test('who goes back while "Save" runs is let go once all is saved', async () => {
  const { state, leave } = openEditor()
  await typeReps(0, '6')
  await typeReps(1, '7')
  buttonsNamed('Save')[0]?.click()
  expect([await leave(), state.writes]).toEqual([true, ['save a', 'save b']])
})

test('after a refused deletion a second Save does only the rest', async () => {
  const { state, alertText } = openEditor()
  state.refusesRemoval = true
  await typeReps(0, '5')
  await tapButton('Delete set', 1)
  await save()
  expect([state.saved, alertText()]).toEqual([0, 'The set could not be saved locally. Try again.'])

  state.refusesRemoval = false
  await save()
  expect([state.writes, state.saved, alertText()]).toEqual([['save a', 'remove b'], 1, ''])
})

test('a set from another phone blocks Save until Undo', async () => {
  const { hold, alertText } = openEditor()
  await typeReps(0, '5')
  await tapButton('Delete set', 1)
  await hold([set('a', 1), set('b', 2), set('c', 3)])
  expect([alertText(), canSave()]).toEqual(['The sets have changed. Close and reopen the order editor.', false])

  await tapButton('Undo changes')
  expect([alertText(), numbers('repetitions')]).toEqual(['', ['8', '8', '8']])
})

test('Undo brings a deleted set back as it is logged, not as it was typed over', async () => {
  openEditor()
  await typeReps(1, '5')
  await tapButton('Delete set', 1)
  await tapButton('Undo changes')
  expect([numbers('repetitions'), canSave()]).toEqual([['8', '8'], false])
})

test.each([
  ['an upload that renames the set', set('remote', 1, { optimisticClientId: 'a', revision: 3 }), 3],
  ['the upload of an earlier correction', set('a', 1, { revision: 2 }), 2],
  ['a correction from another phone', set('a', 1, { revision: 2, rir: 0 }), 1],
])('an edit that outlasts %s is saved against the revision it was made on', async (_, arrived, expectedRevision) => {
  const { state, hold } = openEditor([set('a', 1)])
  await typeReps(0, '5')
  await hold([arrived])
  await save()
  expect([state.writes, [...state.alerts]]).toEqual([[`save ${arrived.id}`], ['']])
  expect(state.changes[0]).toMatchObject({ repetitions: 5, expectedRevision })
})

test('an upload leaves the keypad open, and a row without changes follows its set', async () => {
  const { hold } = openEditor([set('a', 1)])
  await tapButton(/^Reps/)
  await hold([set('a', 1, { revision: 2 })])
  expect(buttonsNamed('5')).toHaveLength(1)

  await hold([set('a', 1, { revision: 3, repetitions: 6 })])
  expect([numbers('repetitions'), canSave()]).toEqual([['6'], false])
})

test('a weight is copied to the rows below, each in its own unit', async () => {
  openEditor([set('a', 1, { load: kgLoad(10) }), set('b', 2, { load: { value: 45, unit: 'lb' } })])
  await tapButton(/^Weight/, 0)
  await tapButton(/all fields below/i)
  expect(numbers('weight')).toEqual(['10', '22.05'])
})

test('what was left unsaved is there again, and says so until it is saved', async () => {
  openEditor()
  await typeReps(0, '5')
  const { state, alertText } = openEditor()
  await nextTick()
  expect([numbers('repetitions').slice(-2), alertText()]).toEqual([['5', '8'], 'These sets are not saved yet.'])
  await tapButton('Save', 1)
  await vi.waitFor(() => expect([state.writes, alertText()]).toEqual([['save a'], '']))
})

test('a weight typed over a pair stays the same load when weights are entered in total, also once reopened', async () => {
  const pair = set('a', 1, { load: kgLoad(40), dumbbellCount: 2 })
  const props = shallowReactive<EditRowProps>({ exercise: pair, displayItemCount: 2, weightUnit: 'kg' })
  const scope = effectScope()
  const openRow = () => useEditRow(props, { onDraftChange() {}, onReset() {} })
  const row = scope.run(openRow)
  row?.setInput('weight', 22.5)
  props.displayItemCount = 1
  await nextTick()
  expect([row?.inputs.value.weight, row?.baseline.value.weight]).toEqual([45, 40])

  props.displayItemCount = 2
  expect(scope.run(openRow)?.inputs.value.weight).toBe(22.5)
  scope.stop()
})
