/*
 * Joins the setting, the draft, the wizard's place and the checks into the one object that the
 * editor's view works with. A press on the main button runs the handler for the current step,
 * stores the draft it returns, and then shows a failure, opens a group, moves on or saves. Saving
 * and moving are requests: they go out as events, and the host answers through props. While a
 * payload is being handed over or the host is saving, confirming, going back and dismissing do
 * nothing.
 */
import { computed, type EmitFn, nextTick, reactive, ref, watch } from 'vue'
import { translate } from '@/services/i18n/translate'
import type { DrillEditorDraft } from '../editor-draft'
import type { DrillEditorProps } from '../editor-setting'
import { useGroupMatches } from '../naming/use-group-matches'
import { createWizardBackRouteStep, createWizardFooterActionId } from '../wizard-steps'
import {
  buildDrillEditPayload,
  buildNewDrillPayload,
  type DrillEditPayload,
  type NewDrillPayload,
} from './drill-payloads'
import type { MessageSlot } from './editor-messages'
import { footerActionOf } from './footer-action'
import { checkSave } from './save-checks'
import { confirmations } from './step-confirmation'
import { useEditorDraft } from './use-editor-draft'
import { useEditorSetting } from './use-editor-setting'
import { useWizardPlace } from './use-wizard-place'

export type DrillEditorEvents = {
  save: [payload: NewDrillPayload | DrillEditPayload]
  selectExistingGroup: [groupId: number]
  dismiss: []
  goBack: []
  /**
   * `replace` is true when the route is merely brought into line with the step on show, and false
   * for a real move.
   */
  wizardRouteStep: [step: string, replace: boolean]
  wizardBack: [step: string]
}

export type DrillEditor = ReturnType<typeof useDrillEditor>

/** The editor owns no data: it checks a draft and hands the host a payload. */
export function useDrillEditor(props: DrillEditorProps, emit: EmitFn<DrillEditorEvents>) {
  const setting = useEditorSetting(props)
  const { draft, failure, source, replace, patch } = useEditorDraft(props, setting)
  // The place comes after the draft, because it reads the draft at once to decide which step the
  // route may show.
  const { place, isWizard, progressStep, totalSteps, goTo } = useWizardPlace(props, draft, setting, (step, replacing) =>
    emit('wizardRouteStep', step, replacing),
  )

  const isHandingOver = ref(false)
  const busy = computed(() => isHandingOver.value || props.saving === true)
  /** Counts the objections, so that one that is raised again is shown again. */
  const failureCount = ref(0)
  // Runs synchronously because `confirm` sets the failure to null and may raise the same constant
  // again in one go. A deferred watcher would see no change then; this way a second `noName` takes
  // the count from 1 to 2.
  watch(failure, (raised) => raised && failureCount.value++, { flush: 'sync' })

  // An editor without the wizard has one action, whatever place is held.
  const actionId = computed(() => (isWizard.value ? createWizardFooterActionId(place.value) : 'confirm-editor'))

  const matches = useGroupMatches(draft, setting, () => actionId.value === 'confirm-search')

  async function save() {
    const { kind, drill } = setting.value
    failure.value = checkSave(draft.value, setting.value)
    // An edit has nothing to build on until its drill is there, so it ends without a message.
    if (failure.value || (kind === 'edit' && !drill)) return
    const payload = drill
      ? buildDrillEditPayload(draft.value, setting.value, drill)
      : buildNewDrillPayload(draft.value, setting.value)
    // Set before the event, so that a second press is already refused while the host's `saving`
    // has yet to arrive through the props.
    isHandingOver.value = true
    emit('save', payload)
    // By then `saving` has taken over, unless the host has already failed.
    await nextTick()
    isHandingOver.value = false
  }

  function confirm() {
    if (busy.value) return
    const outcome = confirmations[actionId.value](draft.value, setting.value, matches.value)
    // The draft goes in first. `replace` may clear a standing failure, and both `save` and `goTo`
    // read the new draft to check it or to number the step.
    if (outcome.draft) replace(outcome.draft)
    // Clearing first lets the same objection count as raised anew.
    failure.value = null
    if ('failure' in outcome) failure.value = outcome.failure
    else if ('groupId' in outcome) emit('selectExistingGroup', outcome.groupId)
    else if (outcome.next === 'save') void save()
    else goTo(outcome.next)
  }

  function goBack() {
    if (busy.value) return
    // The bucket selection is the wizard's first screen, so going back from there leaves the
    // editor instead of moving a step.
    if (!isWizard.value || place.value.showBucketSelection) emit('goBack')
    else emit('wizardBack', createWizardBackRouteStep(place.value.step, progressStep.value))
  }

  // `reactive` unwraps the refs, so users of the editor read `draft` or `busy` without `.value`.
  // Destructuring the result would lose that link.
  return reactive({
    draft,
    setting,
    source,
    failure,
    failureCount,
    isWizard,
    progressStep,
    totalSteps,
    actionId,
    matches,
    busy,
    footerAction: computed(() => footerActionOf(actionId.value, draft.value, setting.value, matches.value)),
    /** Empty unless the standing objection belongs to one of these slots. */
    messageIn: (...slots: MessageSlot[]) =>
      failure.value && slots.includes(failure.value.slot) ? translate(failure.value.key) : '',
    replace,
    patch,
    confirm,
    /** For a card that answers its step with one tap. */
    answer(chosen: DrillEditorDraft) {
      // Checked here too, since otherwise the draft would change under a running save even though
      // `confirm` refuses.
      if (busy.value) return
      replace(chosen)
      confirm()
    },
    goBack,
    dismiss() {
      if (!busy.value) emit('dismiss')
    },
  })
}
