import { isValidTimeZone, timeZoneOrDefault, wallClockMs } from '@/domain/time/time-zones'
import { deviceTimeZone } from '@/services/device-time-zone'
import type { TrainingLogState } from '../store/training-log-state'
import { buildUserProfilePayload, changeUserProfile } from './change-profile'

/**
 * A workout belongs to the date where it is done, so call this as one starts or is written down afterwards. Zones whose
 * clocks agree are not told apart, for their names differ from browser to browser.
 */
export function followDeviceTimeZone(state: TrainingLogState): void {
  const timeZone = deviceTimeZone()
  const payload = buildUserProfilePayload(state, { timeZone })
  if (!payload || !isValidTimeZone(timeZone)) return
  const now = Date.now()
  const formerZone = timeZoneOrDefault(state.userProfile?.timeZone)
  if (wallClockMs(now, formerZone) !== wallClockMs(now, timeZone)) changeUserProfile(state, payload)
}
