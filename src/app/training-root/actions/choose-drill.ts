import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { getOptimisticSyncStatus } from '@/domain/sets/optimistic-sync'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { loadValueToKg } from '@/domain/units/load-value'
import { MessageError } from '@/locales/message-error'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { captureClientError } from '@/services/errors/capture-client-error'
import { withMessages } from '@/services/i18n/message-loading'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { drillFlowModeOfRoute } from '@/services/route-context/training-route-context'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import type { HistoryOptions } from '@/shell/training-shell'
import { requireStartWeight } from '@/training-log/days/new-day-fields'
import { continueDayDrillLocally, replaceUnstartedDayDrillLocally } from '@/training-log/sets/drill-changes'
import type { ActionContext } from './action-context'
import { snapshotDayPlan } from './day-plan'
import { createDay } from './new-day'

interface DrillSwitch {
  dayId: string
  oldDrillId: number
  newDrillId: number
}

export function drillNameOf({ catalogStore }: ActionContext, id: number): string {
  return drillDisplayName(
    catalogStore.getDrillById(id),
    useLanguageStore().drillLanguage,
    translate('drill.unknownExerciseWithId', { id }),
  )
}

function holdsSetOf(day: TrainingDay | null, drillId: number): boolean {
  return day?.exercises.some((set) => set.drillId === drillId && getOptimisticSyncStatus(set) !== 'failed') ?? false
}

/** A drill that has sets stays in the day, and the new one carries on from it; one without is replaced. */
function switchLocally(
  { log }: ActionContext,
  { dayId, oldDrillId, newDrillId }: DrillSwitch,
  hasSets: boolean,
): boolean {
  const state = log.sharedState()
  if (hasSets) return continueDayDrillLocally(state, dayId, oldDrillId, newDrillId) !== null
  if (replaceUnstartedDayDrillLocally(state, dayId, oldDrillId, newDrillId)) return true
  const { pendingDrillIds = [], activeProgramSession, activeTemplateSession } = log.getDayById(dayId) ?? {}
  const planned = [...(activeProgramSession?.exercises ?? []), ...(activeTemplateSession?.exercises ?? [])]
  const isOldGone = ![...pendingDrillIds, ...planned.map(({ drillId }) => drillId)].includes(oldDrillId)
  return isOldGone && pendingDrillIds.includes(newDrillId)
}

/** What the exercise's page keeps beside the plan. The switch stands without it. */
async function handOverTraining(
  { catalogStore }: ActionContext,
  dayBefore: TrainingDay | null,
  { oldDrillId, newDrillId }: DrillSwitch,
): Promise<void> {
  const [from, to] = [oldDrillId, newDrillId].map(catalogStore.getDrillById)
  if (!dayBefore || !from || !to) return
  try {
    const piece = await withMessages('whole', import('@/training-day/exercise/actions/hand-over-training'))
    await piece.handOverTraining(dayBefore, from, to)
  } catch (error) {
    captureClientError(error, { source: 'training-actions.hand-over-training', severity: 'warning' })
  }
}

/** Takes the lifter to the new drill. False, with a notice, when the day can't change. */
export async function switchDayDrill(context: ActionContext, change: DrillSwitch): Promise<boolean> {
  const { log, navigation } = context
  const { dayId, oldDrillId, newDrillId } = change
  const dayBefore = log.getDayById(dayId)
  const hasSets = holdsSetOf(dayBefore, oldDrillId)
  let isChanged = false
  try {
    isChanged = switchLocally(context, change, hasSets)
    if (!isChanged) throw new MessageError('errors.exerciseChangeUnavailable')
    // First, as an app that dies before would show a change that is never sent.
    await context.persistDayPlan(dayId)
    await handOverTraining(context, dayBefore, change)
    await context.finishDrillChange(dayId, newDrillId)
    const feedback = hasSets ? 'drill.exerciseContinuedFeedback' : 'drill.exerciseChangedFeedback'
    context.notificationStore.showConfirmation(translate(feedback, { exercise: drillNameOf(context, newDrillId) }))
    return true
  } catch (error) {
    if (isChanged && dayBefore) {
      log.applyDayPatch(dayId, snapshotDayPlan(dayBefore))
      await ignoringFailure(navigation.replaceRouteToDayDrill(dayId, oldDrillId))
    }
    if (await context.api.handleApiError(error)) return false
    console.warn('[TrainingActions] variant replacement failed', error)
    context.notificationStore.show(translate('errors.exerciseChangeUnavailable'), 'error', 5000)
    return false
  }
}

async function startFreeSessionWith(context: ActionContext, drillId: number, options?: HistoryOptions): Promise<void> {
  const { log } = context
  const { sessionWeight, sessionDate, equipmentProfileId, historicalEntry } = log.routeContext
  const weights = [Number(sessionWeight), loadValueToKg(log.userProfile?.ownWeight), log.getCurrentOwnWeight]
  const dayId = createDay(context, {
    ownWeight: requireStartWeight(weights.find(isPositiveNumber)),
    date: sessionDate || calendarDateInZone(Date.now(), timeZoneOrDefault(log.userProfile?.timeZone)),
    equipmentProfileId,
    isHistorical: historicalEntry,
  })
  if (!dayId) throw new MessageError('errors.createFreeSessionFailed')
  context.prepareDrill(dayId, drillId)
  await context.openDayDrill(dayId, drillId, options)
}

/** What a tap on a drill in the selector means depends on where the selector was opened from. */
export async function chooseDrill(context: ActionContext, drillId: number, options?: HistoryOptions): Promise<void> {
  const { log } = context
  const { dayId, programId, freeSession, variantsPicker, contextDrillId, routeName } = log.routeContext
  const replacedDrillId = (variantsPicker ? contextDrillId : null) ?? context.modeStore.drillSelectReplaceDrillId

  if (replacedDrillId === drillId) return context.finishDrillChange(dayId, drillId)
  if (replacedDrillId !== null) {
    if (!dayId) throw new MessageError('errors.missingDayForExerciseChange')
    await switchDayDrill(context, { dayId, oldDrillId: replacedDrillId, newDrillId: drillId })
    return
  }
  if (freeSession && !dayId && !programId) return startFreeSessionWith(context, drillId, options)
  if (drillFlowModeOfRoute(routeName) === 'select' && !log.getCurrentDay && !programId) {
    if (context.replica.credential.value) await log.togglePinnedFavorite(drillId)
    return
  }
  context.prepareDrill(dayId, drillId)
  if (dayId) await context.openDayDrill(dayId, drillId, options)
  else if (programId) await ignoringFailure(context.navigation.goBackToProgramEdit(programId))
}
