import { computed, nextTick, onScopeDispose, type Ref, ref, watch } from 'vue'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { currentWording } from '@/services/i18n/translate'
import type { AppNotification } from '@/services/notifications/app-notification'
import { useCelebrationCards } from '@/services/notifications/celebration-cards'
import { useNotificationStore } from '@/services/notifications/notification-store'
import type { SetLoggerDraft } from '@/training-day/set-logger/drafts/draft-types'
import type { SetAddPayload } from '@/training-day/set-logger/payloads/payload-types'
import type { LoggerDrill } from '../../core/use-logger-drill'
import type { LoggerRows } from '../../core/use-logger-rows'
import { firstSuggestionRow } from '../../rows/logger-rows'
import type { SetLoggerRow } from '../../rows/row-types'
import { buildInSessionGuidanceCard } from './guidance-card-texts'
import { type GuidanceRirAssessment, guidanceRirAssessment } from './guidance-state'
import { effortTargetStep, type NextLoadContext, nextGuidanceOf } from './next-guidance'
import { useInSessionGuidance } from './use-in-session-guidance'

const guidanceAutoHideMs = 4500

export interface GuidanceCardDeps {
  loggerDrill: LoggerDrill
  loadSetups: { weightUnitLabel: Readonly<Ref<string>> }
  loggerRows: LoggerRows
  suggestionValues: { suggestedWeightPlaceholder: NextLoadContext['suggestedLoadText'] }
}

export type GuidanceCard = ReturnType<typeof useGuidanceCard>

/** The newest notice of a record, so that it can go when the lifter moves on. */
function useRecordNotice() {
  const notices = useNotificationStore()
  let latestRecordNotice: AppNotification | null = null

  watch(
    () => notices.notifications.findLast(({ type }) => type === 'record'),
    (notice) => {
      latestRecordNotice = notice ?? null
    },
    { immediate: true },
  )

  return {
    forgetRecordNotice(): void {
      latestRecordNotice = null
    },
    dismissRecordNotice(): void {
      if (latestRecordNotice) useCelebrationCards().leaveRecord(latestRecordNotice)
    },
  }
}

/** The coach's word on the set just logged and on the next one. */
export function useGuidanceCard({ loggerDrill, loadSetups, loggerRows, suggestionValues }: GuidanceCardDeps) {
  const { active, dispatch, dispose } = useInSessionGuidance()
  const { forgetRecordNotice, dismissRecordNotice } = useRecordNotice()
  const { prescriptionInUse, loggedSets } = loggerRows
  const dismissedGuidanceExerciseId = ref<string | null>(null)
  let hideTimer: ReturnType<typeof setTimeout> | undefined

  const nextGuidance = computed(() =>
    nextGuidanceOf(prescriptionInUse.value, firstSuggestionRow(loggerRows.visibleRows.value), {
      supportsLoad: loggerDrill.supportsLoad.value,
      loadMode: loggerDrill.loadMode.value,
      itemCount: loggerDrill.inputItemCount.value,
      unitLabel: loadSetups.weightUnitLabel.value,
      suggestedLoadText: suggestionValues.suggestedWeightPlaceholder,
    }),
  )
  const card = computed(() =>
    buildInSessionGuidanceCard(active.value, nextGuidance.value, dismissedGuidanceExerciseId.value, currentWording()),
  )

  watch(
    [() => card.value?.exerciseId, () => Boolean(card.value?.next), () => card.value?.thresholdMilestone],
    ([cardId, hasNextLine]) => {
      clearTimeout(hideTimer)
      if (!cardId) return
      dismissedGuidanceExerciseId.value = null
      if (hasNextLine) return
      hideTimer = setTimeout(() => {
        dismissedGuidanceExerciseId.value = cardId
      }, guidanceAutoHideMs)
    },
    { immediate: true },
  )

  onScopeDispose(() => {
    clearTimeout(hideTimer)
    dispose()
  })

  /** To be asked before the row is logged, since that moves the plan on. */
  function assessRegistration(row: SetLoggerRow, draft: SetLoggerDraft): GuidanceRirAssessment | null {
    if (!loggerRows.suggestionsActive.value) return null
    const step = effortTargetStep(row, prescriptionInUse.value)
    return guidanceRirAssessment(draft.values.rir, step?.targetRirMin, step?.targetRirMax)
  }

  function onSetRegistered(
    payload: Pick<SetAddPayload, 'clientExerciseId' | 'registeredAt'>,
    assessment: GuidanceRirAssessment | null,
  ): void {
    const registeredAtMs = Date.parse(payload.registeredAt)
    if (Number.isNaN(registeredAtMs)) return
    dispatch({
      type: 'set_registered',
      exerciseId: payload.clientExerciseId,
      registeredAtMs,
      nowMs: Date.now(),
      assessment,
    })
  }

  /** The feedback knows a set by the id that it was logged under, which the backend may have replaced by now. */
  function guidanceIdOf({ id, optimisticClientId }: LoggedSet): string {
    return optimisticClientId && optimisticClientId === active.value?.exerciseId ? optimisticClientId : id
  }

  async function onThresholdCrossed({ muscleName }: { muscleName: string }): Promise<void> {
    await nextTick()
    const set = loggedSets.value.findLast((logged) => !isWarmupSet(logged) && !isFailedSet(logged))
    if (!set) return
    dispatch({ type: 'threshold_crossed', exerciseId: guidanceIdOf(set), muscleName })
    dismissedGuidanceExerciseId.value = null
  }

  return {
    card,
    assessRegistration,
    onSetRegistered,
    forgetRecordNotice,
    onThresholdCrossed,
    onThresholdLeft: ({ muscleName }: { muscleName: string }) => dispatch({ type: 'threshold_left', muscleName }),
    onSetDeleted: (set: LoggedSet) => dispatch({ type: 'set_deleted', exerciseId: guidanceIdOf(set) }),
    dismissCelebration(): void {
      dispatch({ type: 'dismissed' })
      dismissRecordNotice()
    },
    reset: () => dispatch({ type: 'context_changed' }),
  }
}
