import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { UserProfile } from '@/domain/profile/user-profile'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import {
  isWideNonNativeScreen,
  type NewDayEntry,
  newDayEntryDefaults,
} from '@/domain/training-days/lifecycle/new-day-entry'
import { type LoadValue, toLoadValue } from '@/domain/units/load-value'
import { MessageError } from '@/locales/message-error'
import { platformName } from '@/services/native/platform'

export function requireStartWeight(weightKg: number | null | undefined): LoadValue {
  const ownWeight = isPositiveNumber(weightKg) ? toLoadValue(weightKg, 'kg') : null
  if (!ownWeight) throw new MessageError('session.bodyWeightRequired')
  return ownWeight
}

/** The entry fields of a day that is started now, on this screen. */
export function newDayEntryNow(profile: UserProfile | null): NewDayEntry {
  const isHistorical = isWideNonNativeScreen(window.innerWidth, platformName())
  return newDayEntryDefaults(timeZoneOrDefault(profile?.timeZone), new Date(), isHistorical)
}
