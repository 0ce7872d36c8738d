import type { LocationQuery } from 'vue-router'
import { isIsoDate } from '@/domain/basics/calendar-dates'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'

export interface StartRouteQuery {
  suggestion: boolean
  programId: string | null
  equipmentProfileId: string | null
  /** An unstarted day that a program start replaces. */
  replaceDayId: string | null
  sessionDate: string | null
  /** In kilograms. */
  sessionWeight: number | null
}

/** Throws for a value that no screen of the app would write. */
export function parseStartRouteQuery(query: LocationQuery): StartRouteQuery {
  function read(key: string, isValid: (text: string) => boolean = () => true): string | null {
    const value = query[key]
    if (value === undefined) return null
    const text = typeof value === 'string' ? value.trim() : ''
    if (!text) throw new Error(`Invalid ${key} route value`)
    if (!isValid(text)) throw new Error(`Invalid ${key} route value ${text}`)
    return text
  }

  // These two lead to the ordinary menu, where both workouts are one tap away.
  read('free')
  read('readiness')
  const sessionWeight = read('sessionWeight', (text) => normalizeBodyweightKg(Number(text)) !== null)
  return {
    suggestion: read('suggestion') === '1',
    programId: read('programId'),
    equipmentProfileId: read('equipmentProfileId'),
    replaceDayId: read('replaceDayId'),
    sessionDate: read('sessionDate', isIsoDate),
    sessionWeight: sessionWeight === null ? null : Number(sessionWeight),
  }
}
