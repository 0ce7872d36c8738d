import { weightReps } from '../units/unit-ids'
import type { DrillRecord } from './drill-record'

export interface RelatedSessionSummary {
  drillId: number
  maintenanceFamilyKey?: string | null
  latestSessionDate?: string | null
}

const datePattern = /^\d{4}-\d{2}-\d{2}$/

/** Links drills that train the same movement, so that training one counts as recent training of the others. */
export function getMaintenanceFamilyKey(
  drill: Partial<Pick<DrillRecord, 'unitId' | 'replacementFamilyKey' | 'movementPattern'>> | null | undefined,
): string | null {
  const family = drill?.replacementFamilyKey?.trim()
  const pattern = drill?.movementPattern?.trim()
  return drill?.unitId === weightReps && family && pattern ? `${family}:${pattern}` : null
}

/** The last date, up to the reference date, on which another drill of the family was trained. */
export function findLatestRelatedSessionDate(
  drillId: number,
  familyKey: string | null | undefined,
  summaries: Iterable<RelatedSessionSummary>,
  referenceDate: string,
): string | null {
  if (!familyKey || !datePattern.test(referenceDate)) return null
  let latest: string | null = null
  for (const summary of summaries) {
    if (summary.drillId === drillId || summary.maintenanceFamilyKey !== familyKey) continue
    const date = summary.latestSessionDate
    if (date && datePattern.test(date) && date <= referenceDate && (latest === null || date > latest)) latest = date
  }
  return latest
}
