import * as v from 'valibot'
import { millisecondsPerHour } from '@/domain/basics/calendar-dates'
import { CallError } from '../calls/call-error'
import { type Call, defineOpenCall } from '../calls/define-call'
import { idShape } from '../calls/shapes'
import { isEmailAddress } from '../identity/email-address'

export const signupsPerHour = 20

const signupShape = v.object({
  email: v.pipe(v.string(), v.trim(), v.check(isEmailAddress, 'Invalid address')),
  platform: v.picklist(['ios', 'android']),
  locale: idShape,
  /** The form's trap: no person sees this field. */
  website: v.optional(v.string(), ''),
  consentVersion: idShape,
})

/** One limit for the whole server, since every caller is this machine. */
export function createEarlyAccessCall(): Call {
  let recentTimes: number[] = []

  return defineOpenCall({ method: 'POST', path: '/join_early_access', input: signupShape }, (call, signup) => {
    recentTimes = recentTimes.filter((time) => time > call.nowMs - millisecondsPerHour)
    if (recentTimes.length >= signupsPerHour) throw new CallError(429, 'rate_limited', 'Try again in an hour.')
    recentTimes.push(call.nowMs)
    // A robot and an address that is on the list already get the same answer as anyone.
    if (!signup.website) {
      call.db.run(
        'insert or replace into early_access_signups values (?, ?, ?, ?, ?)',
        signup.email,
        signup.platform,
        signup.locale,
        signup.consentVersion,
        call.nowIso,
      )
    }
    return { success: true }
  })
}
