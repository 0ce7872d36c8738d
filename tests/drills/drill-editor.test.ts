/*
 * Drives the exercise editor without a page: a bare host component sets up the composable, tests
 * change its draft through the rule functions, and results are read from the draft, from the
 * `save` events or from the payload builders. The catalogue is built once and its fields are
 * written to the store before each test. Wizard tests move on by answering and waiting a tick,
 * since the route step reaches the editor through a prop. Variant tests open on a group, mostly
 * with a seed exercise, and can be read at once. The share check, the category rule, the step
 * lookup and the name search are called directly.
 */
import { createPinia, getActivePinia } from 'pinia'
import { beforeEach, describe, expect, onTestFinished, test } from 'vitest'
import { createApp, nextTick, shallowReactive } from 'vue'
import { equipmentRow } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildOwnDrill } from '@/domain/catalog/own-drill'
import { drillBaseLabel } from '@/domain/naming/drill-labels'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { emptyDraft, isBodyweightChoice, type MovementChoice } from '@/drills/editor/editor-draft'
import type { DrillEditorProps } from '@/drills/editor/editor-setting'
import { addMuscle } from '@/drills/editor/muscles/muscle-edits'
import { searchExerciseGroups } from '@/drills/editor/naming/group-search'
import { buildDrillPreview } from '@/drills/editor/naming/preview-drill'
import { categoryFromMuscles } from '@/drills/editor/rules/draft-category'
import {
  chooseBodyweight,
  chooseCustomEquipment,
  chooseEquipmentGroup,
  choosePrimaryEquipment,
} from '@/drills/editor/rules/equipment-choices'
import { equipmentCountOf } from '@/drills/editor/rules/equipment-count'
import { trackingUnitIds } from '@/drills/editor/rules/tracking-options'
import { seedFromBucket } from '@/drills/editor/state/draft-seeding'
import { buildDrillEditPayload, buildNewDrillPayload } from '@/drills/editor/state/drill-payloads'
import { checkShare } from '@/drills/editor/state/save-checks'
import { type DrillEditor, useDrillEditor } from '@/drills/editor/state/use-drill-editor'
import { type CreateBucket, createWizardStepForRoute } from '@/drills/editor/wizard-steps'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useLanguageStore } from '@/services/language/language-store'
import { buildCatalogue } from '../../catalogue/build-catalogue'
import { bench, dumbbellBench } from '../backend/training.fixture'

/**
 * Shared by the whole module. Tests that need other groups or equipment spread it into new
 * objects, because a change made in place would outlast the test that made it.
 */
const { payload } = buildCatalogue()

beforeEach(() => {
  // Called outside a component, so this needs a Pinia that is already active. The same one has to
  // serve the editor below, or it would read another, empty catalogue.
  const catalog = useCatalogStore()
  catalog.equipmentCatalog = payload.equipmentCatalog
  catalog.metadataLocales = payload.metadataLocales ?? null
  catalog.setMuscleGroups(payload.muscle_groups)
  catalog.setDrillGroups(payload.drill_groups)
  catalog.setDrills(payload.drills)
})

/** An editor under a host that follows its route steps and never raises `saving`. */
function openEditor(given: DrillEditorProps) {
  // Reactive, because `emit` writes the next route step here and the editor has to notice it, as
  // it would with props from a router. Shallow, so that a drill passed in stays the plain object
  // it was. `given` is spread last, so `mode: 'edit'` wins over the default.
  const props = shallowReactive<DrillEditorProps>({ mode: 'create', wizardRouteStep: '1', ...given })
  const saved: unknown[] = []
  // Carries the editor out of `setup`, whose own return value has to be the render function.
  const editors: DrillEditor[] = []
  function emit(event: string, value?: unknown) {
    if (event === 'wizardRouteStep') props.wizardRouteStep = String(value)
    if (event === 'save') saved.push(value)
  }
  // The composable runs inside a component so that its watchers and hooks have an instance to
  // belong to. There is nothing to render, hence the `null`.
  const app = createApp({
    setup() {
      editors.push(useDrillEditor(props, emit))
      return () => null
    },
  })
  // Mounting runs `setup` synchronously, so the editor can be taken from the array straight
  // afterwards. The active Pinia comes first: it is the one whose catalogue store was filled
  // before the test.
  app.use(getActivePinia() ?? createPinia()).mount(document.createElement('div'))
  // Runs when the test ends, not when this function returns. A test that opens an editor for every
  // shipped drill therefore keeps them mounted side by side until then.
  onTestFinished(() => app.unmount())
  const [editor] = editors
  if (!editor) throw new Error('The editor was not set up')
  return { editor, props, saved }
}

/**
 * Without a second argument the present draft is confirmed as it stands. The tick lets the new
 * route step reach the editor; an answer given sooner could still count for the step before.
 */
async function answer(editor: DrillEditor, draft = editor.draft) {
  editor.answer(draft)
  await nextTick()
}

/**
 * Two answers, type and name, which take the wizard from step 1 to step 3. The second spreads
 * `editor.draft` only after the first has settled, so it keeps what the seeding filled in.
 */
async function wizardNamed(bucket: CreateBucket) {
  const opened = openEditor({})
  const { editor } = opened
  await answer(editor, seedFromBucket(bucket, editor.setting))
  await answer(editor, { ...editor.draft, createGroupSearchQuery: 'Zeppelin' })
  return opened
}

/**
 * Two further answers, the equipment group and the movement, so the wizard stands at step 5 with
 * no particular equipment chosen yet.
 */
async function wizardAtEquipment(group: string, createMovementChoice: MovementChoice) {
  const opened = await wizardNamed('strength')
  const { editor } = opened
  await answer(editor, chooseEquipmentGroup(editor.draft, group))
  await answer(editor, { ...editor.draft, createMovementChoice })
  return opened
}

const groupOf = (drillId: number) => useCatalogStore().getDrillById(drillId)?.groupId
/**
 * Goes through `replace`, not `answer`: the draft changes and its rules run, but the wizard stays
 * on its step.
 */
const choose = (editor: DrillEditor, key: string) =>
  editor.replace(choosePrimaryEquipment(editor.draft, editor.setting, key))

describe('the wizard', () => {
  test('custom equipment is saved once, and a host that fails at once leaves the editor usable', async () => {
    const { editor, saved } = await wizardAtEquipment('machines', 'squat')
    editor.replace(chooseCustomEquipment(editor.draft, editor.setting))
    // Custom equipment has no label yet, so the step cannot be left.
    expect(editor.footerAction?.enabled).toBe(false)
    await answer(editor, { ...editor.draft, customEquipmentLabel: 'Häck squat machine!' })
    await answer(editor, addMuscle(editor.draft, editor.setting, 9))
    // Confirmed twice in a row without a tick between, like a double tap. The array below has one
    // element, and matching an array also compares its length, so a second save would fail here.
    editor.confirm()
    editor.confirm()
    // The key is made from the label: "Häck squat machine!" becomes `hack-squat-machine`, without
    // the accent, the capital and the exclamation mark, while the badge keeps the text as typed.
    // Muscle 9, added by hand, comes in with 5 percent, and the others make room: 19 + 57 + 19 + 5
    // = 100.
    expect(saved).toMatchObject([
      {
        categoryId: 2,
        unitId: 1,
        machine: true,
        customEquipment: { filterKey: 'custom:pin_loaded_machine:hack-squat-machine', modalityKey: 'machine' },
        titleBadges: [{ labelEn: 'Häck squat machine!' }],
        muscleGroups: [
          { muscleGroupId: 6, percentage: 19, stimulusFactor: 0.5 },
          { muscleGroupId: 8, percentage: 57, stimulusFactor: 1 },
          { muscleGroupId: 10, percentage: 19, stimulusFactor: 0.5 },
          { muscleGroupId: 9, percentage: 5, stimulusFactor: 0.5 },
        ],
      },
    ])
    // The host never reports that it is saving, so the busy state has to end by itself within a
    // tick. Otherwise the footer would stay locked after a save that failed at once.
    await nextTick()
    expect(editor.busy).toBe(false)
  })

  test('a movement that the chosen rig cannot do leaves no equipment, and not the bodyweight choice', async () => {
    const { editor } = await wizardAtEquipment('bodyweight_rigs', 'horizontal_push')
    choose(editor, 'dip_bars')
    editor.patch({ localMovementPattern: 'hinge' })
    // Both are read because an empty equipment key must not pass for the lifter having chosen
    // bodyweight.
    expect([editor.draft.localEquipmentKey, isBodyweightChoice(editor.draft)]).toEqual([null, false])
  })

  test('an exercise with dumbbells takes two until the lifter says one; other equipment counts anew', async () => {
    const { editor } = await wizardAtEquipment('free_weights', 'isolation')
    // A function, since `replace` and `patch` change the draft and a count read once would go
    // stale.
    const count = () => equipmentCountOf(editor.draft, editor.setting)
    choose(editor, 'dumbbell')
    expect(count()).toBe(2)
    // The lifter's own 1 outlives choosing the same dumbbells again, but not the way over the
    // barbell and back, which returns to the default of 2.
    editor.patch({ localEquipmentCount: 1 })
    choose(editor, 'dumbbell')
    expect(count()).toBe(1)
    choose(editor, 'barbell')
    choose(editor, 'dumbbell')
    expect(count()).toBe(2)
    // Sets 2 by hand first, so that the 1 below proves that custom equipment drops the count and
    // does not inherit it.
    editor.patch({ localEquipmentCount: 2 })
    editor.replace(chooseCustomEquipment(editor.draft, editor.setting))
    expect(count()).toBe(1)
  })

  test('the tracking type follows the equipment, also for a composite movement', async () => {
    const { editor } = await wizardAtEquipment('other_equipment', 'other')
    choose(editor, 'resistance_band')
    expect(editor.draft.createUnitId).toBe(1)
    editor.patch({ localMovementPattern: 'horizontal_pull' })
    // With the new movement the band offers units 4 and 5. The unit held so far, 1, is not among
    // them, so the draft moves to 4.
    expect([trackingUnitIds(editor.draft, editor.setting), editor.draft.createUnitId]).toEqual([[4, 5], 4])
  })

  test('a plyometric preset brings its muscles and its tracking type', async () => {
    const texts = { labelEn: 'Jump', labelNo: 'Hopp', descriptionEn: '', descriptionNo: '' }
    const muscleGroups = [{ muscleGroupId: 8, percentage: 100, stimulusFactor: 0.3 }]
    const catalog = useCatalogStore()
    // Unit 4 and the single muscle at 100 percent are what the saved exercise must show at the
    // end; nothing later in the test enters them.
    catalog.plyoMovementPresets = [{ ...texts, key: 'jump', sortOrder: 1, defaultUnitId: 4, muscleGroups }]
    catalog.setDrillGroups([...payload.drill_groups, { id: 1, categoryId: 13 }])
    const { editor, saved } = await wizardNamed('plyometrics')
    await answer(editor, { ...editor.draft, selectedCreatePlyoPresetKey: 'jump' })
    await answer(editor)
    // Type, name, preset and one plain confirmation are four answers, which lead from step 1 to
    // step 5. The fifth answer, on the last step, saves.
    expect([editor.progressStep, editor.totalSteps]).toEqual([5, 5])
    await answer(editor)
    expect(saved).toMatchObject([{ categoryId: 13, unitId: 4, equipmentDetails: [], muscleGroups }])
  })

  test.each([
    ['5', null, false, undefined],
    ['2', 'cardio', false, 'search'],
    ['3', 'strength', false, undefined],
    ['4', 'cardio', true, 'details'],
    ['5', 'cardio', true, undefined],
    ['details', 'strength', true, undefined],
  ] as const)('route step %s with %s (started: %s) shows %s', (routeStep, bucket, isStarted, step) => {
    // `undefined` means that the route has no step to show. Cardio ends with `details` at 4, so 5
    // leads nowhere even when started, and a step is found by its number, not by its name. Before
    // the wizard is started, 2 can be opened but 3 cannot.
    const subject = { bucket, usesPlyoPreset: false, requiresEquipment: false }
    expect(createWizardStepForRoute(routeStep, subject, isStarted)?.step).toBe(step)
  })
})

// Spaces around a number are ignored, but spaces alone are not the same as an empty field: the
// empty one passes when the exercise is not bodyweight, the blank one fails. 10 is still allowed,
// 100.5 is too much.
test.each([
  [' 50 ', false, true],
  [10, true, true],
  ['100.5', false, false],
  ['  ', false, false],
  ['', false, true],
  ['lots', true, false],
])('a share of "%s" (bodyweight: %s) passes: %s', (localPercent, isBodyweight, passes) => {
  // The check answers with `null` when there is nothing to object to, so `null` is the passing
  // case.
  expect(checkShare({ ...emptyDraft, localPercent, equipType: isBodyweight ? 'calisthenics' : 'free' }) === null).toBe(
    passes,
  )
})

// Without a primary muscle there is no category, not a default one. The first row has the muscles
// of the custom squat machine above, which was saved with the same category, 2.
test.each([
  [8, [10, 6], 2],
  [1, [8], 3],
  [6, [], 4],
  [19, [], 2],
  [null, [], null],
])('muscle %s with %j is category %s', (primaryId, secondaryIds, categoryId) => {
  expect(categoryFromMuscles(primaryId, secondaryIds)).toBe(categoryId)
})

test('the search lists a group once, the best first, and only within the type', () => {
  const { drills, getDrillGroupById: getGroupById } = useCatalogStore()
  // The name language is English, yet the query below is the Norwegian spelling, so a hit shows
  // that names are searched beyond the language of the labels.
  const search = (query: string, categoryIds: number[]) =>
    searchExerciseGroups({ drills, categoryIds, query, drillLanguage: 'en', getGroupById })
  const [best, ...others] = search('benkpress', [1])
  expect(best).toMatchObject({ label: 'Bench press', score: 980 })
  // The card previews fewer exercises than it counts, so the count cannot be taken from the length
  // of the preview.
  expect(best?.previewDrills.length).toBeLessThan(best?.exerciseCount ?? 0)
  expect(others.map(({ label }) => label)).not.toContain('Bench press')
  expect(search('benkpress', [7])).toEqual([])
  // Even a broad word over four categories gives ten cards at the most.
  expect(search('press', [1, 2, 3, 4]).length).toBeLessThanOrEqual(10)
})

describe('a variant', () => {
  test('starts from its seed, takes the share of other equipment, and keeps that through a catalogue refresh', async () => {
    const { editor } = openEditor({ initialGroupId: groupOf(bench), initialSeedDrillId: dumbbellBench })
    expect(editor.draft.localEquipmentKey).toBe('dumbbell')
    choose(editor, 'pull_up_bar')
    // A new object with the same content stands in for a refresh: whatever watches the catalogue
    // sees a change. Seeding again at this point would bring the dumbbell back.
    useCatalogStore().equipmentCatalog = { ...payload.equipmentCatalog }
    // Gives those watchers their turn. Without the tick the check below would run before a reset
    // could happen.
    await nextTick()
    expect(buildNewDrillPayload(editor.draft, editor.setting)).toMatchObject({
      calisthenics: true,
      percentOwnWeight: payload.equipmentCatalog.equipmentMetaByKey.pull_up_bar?.defaultPercentOwnWeight,
      equipmentDetails: [{ equipmentKey: 'pull_up_bar' }],
      groupedDisplayNameNo: 'Benkpress',
      seedDrillId: dumbbellBench,
    })
    editor.replace(chooseBodyweight(editor.draft, editor.setting))
    expect(buildNewDrillPayload(editor.draft, editor.setting)).toMatchObject({ equipmentDetails: [], titleBadges: [] })
  })

  test('of any shipped exercise is logged as that is, and one of a group as the group is', () => {
    // Joined to one string so that two exercises compare with `===`. A count of `null` and one
    // that is `undefined` both become an empty part and so count as equal.
    const loggingOf = (drill: DrillRecord) => [drill.unitId, resolveLoadMode(drill), drill.defaultEquipmentCount].join()
    const catalog = useCatalogStore()
    function loggingOfVariant(initialGroupId: number, initialSeedDrillId?: number) {
      const { editor } = openEditor({ initialGroupId, initialSeedDrillId })
      // The payload is built into a full record first, because the load mode is resolved from a
      // drill, not from a payload.
      return loggingOf(buildOwnDrill(1, buildNewDrillPayload(editor.draft, editor.setting), catalog))
    }
    const changedDrills = catalog.drills.filter((seed) => loggingOfVariant(seed.groupId, seed.id) !== loggingOf(seed))
    // Without a seed there is no single exercise to compare with, so it is enough that one drill
    // of the group is logged the same way. A group without drills counts as strange, since `some`
    // is false for an empty list.
    const strangeGroups = catalog.drillGroups.filter(({ id }) => {
      const logging = loggingOfVariant(id)
      return !catalog.drills.some((drill) => drill.groupId === id && loggingOf(drill) === logging)
    })
    // Compares labels, not lengths, so that a failure names the exercises at fault.
    expect([...changedDrills, ...strangeGroups].map(({ label }) => label)).toEqual([])
  })

  // The last pair holds the expected unit and count, where `null` means that the equipment is not
  // counted. It differs from a count of 1, as the barbell and the cable show.
  test.each([
    ['dumbbells, two as in the rest of the group', 'barbell_incline_press', 'dumbbell', [1, 2]],
    ['a barbell, which is not counted', 'dumbbell_incline_press', 'barbell', [1, null]],
    ['a band, which has no weight to log', 'dumbbell_biceps_curl', 'resistance_band', [4, null]],
    ['a cable, which has one', 'band_pull_apart', 'cable', [1, 1]],
    ['a pull-up bar without assistance', 'assisted_pull_up', 'pull_up_bar', [1, null]],
  ])('changes to %s', (_, seedKey, equipmentKey, [unitId, defaultEquipmentCount]) => {
    const seed = useCatalogStore().drills.find(({ key }) => key === seedKey)
    const { editor } = openEditor({ initialGroupId: seed?.groupId, initialSeedDrillId: seed?.id })
    choose(editor, equipmentKey)
    const variant = buildNewDrillPayload(editor.draft, editor.setting)
    // The modifier has to be gone in these cases, too: a pull-up bar chosen in place of assistance
    // must not go on reducing the load.
    expect(variant).toMatchObject({ unitId, defaultEquipmentCount, loadModifier: null })
  })

  test('of an exercise with a sandbag is done with the sandbag', () => {
    // The sandbag is based on the dumbbell, which by itself would count as two.
    const customEquipment = {
      label: 'Sandbag',
      modalityKey: 'free_weights',
      baseEquipmentKey: 'dumbbell',
      filterKey: 'custom:dumbbell:sandbag',
    } as const
    const catalog = useCatalogStore()
    const press = catalog.getDrillById(dumbbellBench)
    // Replaces the shipped press under its own id. The count of 1 tells the two cases apart: a
    // variant that fell back to the dumbbell would come out with 2.
    if (press) catalog.upsertDrill({ ...press, customEquipment, defaultEquipmentCount: 1 })
    const { editor } = openEditor({ initialGroupId: press?.groupId, initialSeedDrillId: dumbbellBench })
    const variant = buildNewDrillPayload(editor.draft, editor.setting)
    expect(variant).toMatchObject({ customEquipment, defaultEquipmentCount: 1, titleBadges: [{ labelEn: 'Sandbag' }] })
  })

  test('is stored under the names of its group in every language, and previewed in the one of the lifter', async () => {
    // Each group gets the same German label, which is enough here because one group is opened.
    const groups = payload.drill_groups.map((group) => ({ ...group, translations: { de: { label: 'Bankdrücken' } } }))
    useCatalogStore().setDrillGroups(groups)
    await useLanguageStore().setLanguage('de')
    const { editor } = openEditor({ initialGroupId: groupOf(bench) })
    editor.patch({ localDesc: 'Pause' })
    const variant = buildNewDrillPayload(editor.draft, editor.setting)
    // German is the lifter's language but not part of these stored names: they stay English and
    // Norwegian, and the German one is looked up when the preview is labelled.
    expect(variant).toMatchObject({ baseLabelEn: 'Bench press', baseLabelNo: 'Benkpress' })
    expect(drillBaseLabel(buildDrillPreview(editor.draft, editor.setting)?.drill, 'de')).toBe('Bankdrücken')
  })

  test('of any shipped exercise can be saved as it opens', () => {
    const unsaved = useCatalogStore().drills.filter(({ id, groupId }) => {
      const { editor, saved } = openEditor({ initialGroupId: groupId, initialSeedDrillId: id })
      // Confirmed without touching the draft and without waiting, so the seed alone has to satisfy
      // the save checks. A refused save leaves the list empty, and the drill's key is then
      // reported.
      editor.confirm()
      return saved.length === 0
    })
    expect(unsaved.map(({ key }) => key)).toEqual([])
  })

  test('is edited without losing what the editor does not show', () => {
    // Holds details that an edit could easily drop: an equipment count of 2, an optional plate and
    // a grip in the name. The share of 5 lies below the 10 asked of a newly entered one, and still
    // has to come through an untouched save.
    const stored = {
      baseLabelEn: 'Dip',
      baseLabelNo: 'Dips',
      calisthenics: true,
      percentOwnWeight: 5,
      equipmentDetails: [equipmentRow('flat_bench', 'primary', 2), equipmentRow('weight_plate', 'optional_load')],
      nameModifiers: [
        { modifierType: 'grip', renderStyle: 'parenthetical', sortOrder: 1, labelEn: 'Wide', labelNo: 'Bred' },
      ],
    } satisfies Partial<DrillRecord>
    const drill = buildOwnDrill(1, { ...stored, desc: 'Dip', categoryId: 1 }, useCatalogStore())
    const { editor, saved } = openEditor({ mode: 'edit', drill })
    editor.confirm()
    // The shown name is put together from the base label and the modifier: "Dip" and "Wide" give
    // "Dip · Wide".
    expect(saved).toMatchObject([{ ...stored, nameModifiers: drill.nameModifiers, groupedDisplayNameEn: 'Dip · Wide' }])
    // Clearing the variant text removes the modifier with it, and the description falls back to
    // the base label.
    editor.patch({ localDesc: '' })
    expect(buildDrillEditPayload(editor.draft, editor.setting, drill)).toMatchObject({ nameModifiers: [], desc: 'Dip' })
  })
})
