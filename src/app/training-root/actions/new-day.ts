import { toAscendingIds } from '@/domain/basics/id-lists'
import type { DayCreatePayload } from '@/domain/training-days/training-day'
import { MessageError } from '@/locales/message-error'
import { createClientDayId } from '@/services/api/client-ids'
import type { NewDayRequest, PendingDrillsDayRequest } from '@/shell/training-shell'
import { newDayEntryNow, requireStartWeight } from '@/training-log/days/new-day-fields'
import type { ActionContext } from './action-context'
import { freeSessionFields } from './day-plan'

type DayRequest = Omit<DayCreatePayload, 'dayId' | 'entryMode' | 'registeredAt' | 'startedAt'> & {
  isHistorical: boolean
  startedAt?: string | null
}

/** Starts a day on the device and gives its id; null when none could be made. A live one is dated today. */
export function createDay(
  { log, replica }: ActionContext,
  { isHistorical, startedAt, ...request }: DayRequest,
): string | null {
  if (!request.date) return null
  const equipmentProfileId = request.equipmentProfileId?.trim()
  if (!equipmentProfileId) throw new MessageError('session.equipmentProfileRequired')
  if (!replica.credential.value) return null

  const dayId = createClientDayId()
  log.deleteEmptyDays({ excludeDayIds: [dayId] }).catch((error: unknown) => {
    console.warn('[TrainingActions] cleanupKnownEmptySessionDays failed', error)
  })
  if (!isHistorical) log.followDeviceTimeZone()
  const entry = isHistorical
    ? { entryMode: 'historical' as const, registeredAt: new Date().toISOString(), ...(startedAt && { startedAt }) }
    : newDayEntryNow(log.userProfile)
  return log.queuePendingDayCreate({ ...request, dayId, equipmentProfileId, ...entry }) ? dayId : null
}

function freeDayOf(request: NewDayRequest) {
  return {
    date: request.date,
    ownWeight: requireStartWeight(request.weight),
    equipmentProfileId: request.equipmentProfileId,
    sessionMode: 'free' as const,
    ...freeSessionFields(request.freeSessionSource, request.freeSessionSuggestion),
  }
}

export async function createNewDay(context: ActionContext, request: NewDayRequest): Promise<string> {
  const { historicalEntry = false, startedAt } = request
  const dayId = createDay(context, { ...freeDayOf(request), isHistorical: historicalEntry, startedAt })
  if (!dayId) throw new MessageError('errors.createSessionFailed')
  return dayId
}

export async function createFreeSessionWithPendingDrills(
  context: ActionContext,
  request: PendingDrillsDayRequest,
): Promise<string> {
  const pendingDrillIds = toAscendingIds(request.pendingDrillIds)
  if (pendingDrillIds.length === 0) throw new MessageError('errors.missingSelectedExercises')
  const isHistorical = context.log.routeContext.historicalEntry
  const dayId = createDay(context, { ...freeDayOf(request), pendingDrillIds, isHistorical })
  if (!dayId) throw new MessageError('errors.createFreeSessionFailed')
  await context.openDay(dayId, request)
  return dayId
}
