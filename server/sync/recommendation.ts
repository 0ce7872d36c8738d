/*
 * Supplies the evidence from which a user's workout of the day is suggested, keeping the latest
 * result per user in memory. `currentRecommendation` returns the kept result while revision and
 * date still match; otherwise it reads the profile and has a snapshot built from the diary and the
 * user's drills.
 */
import { toReadinessPatternStats } from '@/domain/muscles/readiness-patterns'
import { sealRecommendationSnapshot } from '@/domain/plans/snapshot-check'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import { calendarDateInZone, timeZoneOrDefault } from '@/domain/time/time-zones'
import { overlayLocalRecommendationEvidence } from '@/planning/suggestion/evidence/evidence-overlay'
import { systemCatalogue } from '../account/catalogue/system-catalogue'
import { catalogVersionOf, readUserCatalogue } from '../account/catalogue/user-catalogue'
import { readProfile } from '../account/profile/profile-store'
import { keptPerUser } from '../calls/kept-per-user'
import type { UserRevisions } from '../calls/revisions'
import type { UserCall } from '../calls/user-scope'
import { readEvidenceDays } from './evidence-days'

/** The evidence for the workout of the day at one revision and date. */
export interface Recommendation {
  revision: number
  referenceDate: string
  /**
   * Kept so that the date can be checked without reading the profile.
   */
  timeZone: string
  /** Null until onboarding is complete. */
  snapshot: RecommendationSnapshot | null
}

// Not stored: the same data give the same key, so devices notice nothing of a restart.
const kept = keptPerUser<Recommendation>()

function buildSnapshot(
  call: UserCall,
  revisions: UserRevisions,
  referenceDate: string,
  timeZone: string,
): RecommendationSnapshot {
  // Both seals below share this origin.
  const origin = {
    builtFromSourceMutationRevision: revisions.revision,
    repairEpoch: 0,
    catalogVersion: catalogVersionOf(call.userId, revisions.domainRevisions.catalog),
    systemCatalogVersion: systemCatalogue().payload.catalogVersion,
    referenceDate,
    timeZone,
    generatedAt: call.nowIso,
  }
  const readinessPatternStats = toReadinessPatternStats(() => undefined)
  // Serves as the base for the overlay and as the result when the overlay gives nothing.
  const empty = sealRecommendationSnapshot(origin, { recentDays: [], drillEvidence: [], readinessPatternStats })
  const days = readEvidenceDays(call, revisions.revision, referenceDate)
  const { drills } = readUserCatalogue(call)
  const overlaid = overlayLocalRecommendationEvidence(
    { snapshot: empty, drills, days, referenceDate, offlineDayRevisions: {} },
    call.nowMs,
  )
  return overlaid ? sealRecommendationSnapshot(origin, overlaid.evidence) : empty
}

/** Built anew at a new revision or date; otherwise nothing is read. */
export function currentRecommendation(call: UserCall, revisions: UserRevisions): Recommendation {
  const { revision } = revisions
  const known = kept.get(call)
  // The date is taken in the kept time zone: at 23:30 UTC on the 1st it is already the 2nd at
  // UTC+2, so a result for the 1st no longer matches. A changed zone in the profile is noticed
  // only once the revision or date differs.
  if (known?.revision === revision && known.referenceDate === calendarDateInZone(call.nowMs, known.timeZone))
    return known

  const profile = readProfile(call)
  const timeZone = timeZoneOrDefault(profile?.timeZone)
  const referenceDate = calendarDateInZone(call.nowMs, timeZone)
  const snapshot = profile?.onboardingCompletedAt ? buildSnapshot(call, revisions, referenceDate, timeZone) : null
  const recommendation = { revision, referenceDate, timeZone, snapshot }
  // A null snapshot is kept as well, until the revision or date changes.
  kept.set(call, recommendation)
  return recommendation
}
