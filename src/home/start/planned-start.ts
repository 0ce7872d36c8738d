import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { PlannedExerciseInstance } from '@/domain/plans/planned-exercise-types'
import { MessageError } from '@/locales/message-error'
import { isProfileCompatibleWithExercises } from '@/planning/locations/location-compatibility'
import { captureAccountGeneration } from '@/services/account/account-generation'
import { createClientDayId } from '@/services/api/client-ids'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { newDayEntryNow, requireStartWeight } from '@/training-log/days/new-day-fields'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** What the start of a program session or a saved workout is told. */
export interface PlannedStartOptions {
  /** "YYYY-MM-DD"; today when absent. */
  date?: string
  /** In kilograms. */
  ownWeight: number | null
  equipmentProfileId: string
  excludedSourceExerciseInstanceIds?: readonly string[]
  replaceNavigation?: boolean
}

/** Runs a step that waits. The start ends when nobody is signed in, or somebody else is afterwards. */
export async function whileSignedIn(step: () => Promise<unknown>): Promise<void> {
  const isSameAccount = captureAccountGeneration()
  const auth = useAuthStore()
  if (auth.isAuthenticated) await step()
  if (!auth.isAuthenticated || !isSameAccount()) throw new MessageError('authActions.loginRequired')
}

/** What a new day and the request that starts it on the backend have in common, and what only one of them has. */
export function draftPlannedDay(options: PlannedStartOptions) {
  const log = useTrainingLogStore()
  log.followDeviceTimeZone()
  const { registeredAt, date, ...entry } = newDayEntryNow(log.userProfile)
  const excludedIds = new Set(options.excludedSourceExerciseInstanceIds)
  const shared = {
    ...entry,
    dayId: createClientDayId(),
    // One that is written down at a wide screen starts as it is made, and so today.
    date: (!entry.startedAt && options.date?.trim()) || date,
    ownWeight: requireStartWeight(options.ownWeight),
    equipmentProfileId: options.equipmentProfileId.trim(),
  }
  return {
    day: { ...shared, registeredAt, activeProgramSession: null, activeTemplateSession: null },
    request: excludedIds.size > 0 ? { ...shared, excludedSourceExerciseInstanceIds: [...excludedIds] } : shared,
    excludedIds,
  }
}

export type PlannedDayDraft = ReturnType<typeof draftPlannedDay>

export function requireEquipmentFor(exercises: readonly PlannedExerciseInstance[], location: EquipmentProfile): void {
  const { getDrillById, equipmentCatalog } = useCatalogStore()
  if (!isProfileCompatibleWithExercises(exercises, location, getDrillById, equipmentCatalog)) {
    throw new MessageError('session.equipmentProfileIncompatible')
  }
}

export function useDayOpener() {
  const { pushRouteToDay, replaceRouteToDay } = useTrainingNavigation()
  return (dayId: string, { replaceNavigation }: PlannedStartOptions) =>
    replaceNavigation ? replaceRouteToDay(dayId) : pushRouteToDay(dayId)
}
