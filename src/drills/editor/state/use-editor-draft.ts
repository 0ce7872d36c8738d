/*
 * Keeps the draft and the objection raised against it. A new group starts from the draft kept in
 * the store, whereas an edit or a variant is seeded from its drill or group once that is
 * available. Changes go through `replace`, which adjusts the draft to the rules, drops an answered
 * message and stores the result. Seeding bypasses it, since there is no earlier draft to compare
 * with.
 */
import { computed, type Ref, shallowRef, watch } from 'vue'
import { plainCopy } from '@/domain/basics/unknown-values'
import { useDrillCreationStore } from '@/shell/stores/drill-creation-store'
import { type DrillEditorDraft, emptyDraft } from '../editor-draft'
import type { DrillEditorProps, EditorSetting } from '../editor-setting'
import { adjustDraft, pruneExtraEquipment } from '../rules/draft-adjustments'
import { bucketOfCategory } from '../wizard-steps'
import { seedFromDrill, seedFromGroup } from './draft-seeding'
import { type CheckFailure, isAnswered } from './editor-messages'

/** The draft, where it comes from and where it is kept, and what the last check had against it. */
export function useEditorDraft(props: DrillEditorProps, setting: Readonly<Ref<EditorSetting>>) {
  // Decided once at setup. Null for edits and variants, so these do not overwrite the new exercise
  // that is kept.
  const keeper = setting.value.kind === 'new_group' ? useDrillCreationStore() : null
  // Later spreads win: fields of a kept draft replace the bucket and the seed given by the props.
  const start: DrillEditorDraft = {
    ...emptyDraft,
    createSeedDrillId: props.initialSeedDrillId ?? null,
    createWizardBucket: keeper ? (props.initialCreateWizardBucket ?? null) : bucketOfCategory(props.category?.id),
    ...plainCopy(keeper?.draft ?? {}),
  }
  // A shallow ref notices only a new object. Setting a field on the draft in place would neither
  // redraw nor be adjusted, so use `replace` or `patch`.
  const draft = shallowRef(adjustDraft(null, start, setting.value))
  const failure = shallowRef<CheckFailure | null>(null)

  function replace(changed: DrillEditorDraft) {
    const before = draft.value
    draft.value = adjustDraft(before, changed, setting.value)
    // Compares the adjusted draft, so a message also goes when the rules changed its subject as a
    // consequence of another edit.
    if (failure.value && isAnswered(failure.value, before, draft.value)) failure.value = null
    keeper?.save(draft.value)
  }

  const patch = (fields: Partial<DrillEditorDraft>) => replace({ ...draft.value, ...fields })

  const targetGroup = computed(() =>
    setting.value.kind === 'existing_group' ? setting.value.groupById(props.initialGroupId ?? null) : null,
  )

  /** Names what the draft is seeded from; null in the wizard, and while the catalogue lacks the group. */
  const source = computed(() => {
    // A string, so a reloaded but equal record gives the same source and causes no new seeding.
    if (setting.value.drill) return `drill ${setting.value.drill.id}`
    return targetGroup.value && `group ${targetGroup.value.id} ${props.initialSeedDrillId}`
  })

  let seededSource: string | null = null
  function seed() {
    // Remembers the last source. If the group vanishes during a reload and returns, the source
    // goes to null and back, and the user's edits survive.
    if (source.value === null || source.value === seededSource) return
    seededSource = source.value
    failure.value = null
    const { drill } = setting.value
    if (drill) draft.value = seedFromDrill(drill, setting.value)
    else if (targetGroup.value) {
      draft.value = adjustDraft(
        null,
        seedFromGroup(targetGroup.value, props.initialSeedDrillId ?? null, setting.value),
        setting.value,
      )
    }
  }

  // For a variant the source text contains this id as well, so a change also seeds the draft
  // afresh.
  watch(
    () => props.initialSeedDrillId,
    (id) => patch({ createSeedDrillId: id ?? null }),
  )
  // Immediate, so that a drill already at hand is in the draft before the wizard's place is worked
  // out.
  watch(source, seed, { immediate: true })
  // A newly loaded catalogue may lack equipment that the draft still names. Going through
  // `replace` also applies the rules again.
  watch([() => setting.value.equipment, () => setting.value.muscleGroups], () =>
    replace(pruneExtraEquipment(draft.value, setting.value)),
  )

  return { draft, failure, source, replace, patch }
}
