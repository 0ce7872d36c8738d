import type { DayUpdatePayload } from '@/domain/api/day-wire'
import { isDraftWithoutSets } from '@/domain/training-days/active-workout-policy'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { isRouteNamed } from '@/shell/routes/route-names'
import type { HistoryOptions } from '@/shell/training-shell'
import type { ActionContext } from './action-context'

async function fetchUnknownDay({ log, replica }: ActionContext, dayId: string): Promise<void> {
  if (log.getDayById(dayId) || !replica.credential.value) return
  try {
    await log.fetchDayById(replica.credential.value, dayId)
  } catch (error) {
    console.warn('[TrainingActions] selectDayId prefetch failed', { dayId, error })
  }
  if (log.getDayById(dayId)) void replica.cache.saveTrainingCache()
}

export async function selectDayId(
  context: ActionContext,
  id: string,
  drillIdOrOptions?: number | HistoryOptions | null,
  optionsAfterDrill?: HistoryOptions,
): Promise<void> {
  const { log } = context
  const dayId = String(id)
  const drillId = typeof drillIdOrOptions === 'number' ? drillIdOrOptions : null
  const options = (typeof drillIdOrOptions === 'object' && drillIdOrOptions) || optionsAfterDrill

  if (drillId === null) await fetchUnknownDay(context, dayId)
  const isLoaded = log.getDayById(dayId)?.detailLoaded
  if (isLoaded) {
    log.updateTimerFromDayExercises(dayId)
    void context.replica.cache.saveTrainingCache()
  }
  if (drillId === null) return context.openDay(dayId, options)

  context.modeStore.setAddExerciseState(dayId, drillId)
  if (!isLoaded) context.prefetchDay(dayId)
  await context.openDayDrill(dayId, drillId, options)
}

/** Leaves a drill for the overview of its day. */
export function clearDrill({ log, modeStore, openDay }: ActionContext): void {
  modeStore.clearExercise()
  if (log.routeContext.dayId) void openDay(log.routeContext.dayId)
}

export function updateDay({ log, api, modeStore, navigation }: ActionContext, payload: DayUpdatePayload): void {
  void api.runApi('updateDay', () => log.apiUpdateDay(payload))
  modeStore.clearChangeDrill()
  void ignoringFailure(navigation.goBackToTrainingHome())
}

export async function deleteDay(context: ActionContext, dayId: string): Promise<void> {
  const { log, api, modeStore, navigation } = context
  // A workout without sets may have some on another phone, which could not send them yet.
  const options = { onlyIfEmpty: isDraftWithoutSets(log.getDayById(dayId)) }
  void api.runApi('deleteDay', () => log.apiDeleteDay(dayId, options))
  modeStore.clearExercise()
  if (!isRouteNamed(context.currentRoute(), 'training-home')) void ignoringFailure(navigation.returnToTrainingHome())
  log.endRestOf(dayId)
}
