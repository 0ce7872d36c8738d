import type { SyncDomain } from '@/domain/sync/client-data-manifest'
import type { ClientSyncBundle } from '@/domain/sync/sync-client'
import { readBodyMetricsPart } from '../account/health/body-metric-store'
import { readInjuries } from '../account/health/injuries'
import { readLastChanges } from '../account/last-changes'
import { readPreferences } from '../account/preferences'
import { readProfile } from '../account/profile/profile-store'
import type { UserScope } from '../calls/user-scope'
import { storedPrograms, storedTemplates } from '../plans/plan-store'
import { listDayChanges, listDayIds } from '../training/store/day-lists'
import { readLinkedDays, requireDay, requireSummaryDay } from '../training/store/day-store'
import { readDrillRecords } from '../training/store/drill-records'

/** Enough for the home screen and the last weeks' statistics; the device fetches the rest in the background. */
const newestDayCount = 40
/** Up to this many changed days come with their sets, which spares the device a request for each. */
const detailedChangeCount = 12

/** A domain's part of the bundle, for a device that holds it up to `knownRevision`, or not at all. */
type ReadPart = (scope: UserScope, knownRevision: number | undefined) => ClientSyncBundle

function wholeHome(scope: UserScope): ClientSyncBundle {
  const { dayIds, hasMore } = listDayIds(scope, { limit: newestDayCount })
  const keptDays = listDayChanges(scope).filter((day) => day.state === 'kept')
  return {
    homeIsDelta: false,
    home: {
      days: dayIds.map((dayId) => requireSummaryDay(scope, dayId)),
      hasMore,
      offlineDayRevisions: Object.fromEntries(keptDays.map((day) => [day.id, day.revision])),
      drill_records: readDrillRecords(scope),
    },
  }
}

function changedHome(scope: UserScope, knownRevision: number): ClientSyncBundle {
  const changes = listDayChanges(scope, knownRevision)
  const changed = changes.filter((day) => day.state === 'kept')
  const readDay = changed.length <= detailedChangeCount ? requireDay : requireSummaryDay
  return {
    homeIsDelta: true,
    home: {
      days: changed.map((day) => readDay(scope, day.id)),
      deletedDayIds: changes.filter((day) => day.state !== 'kept').map((day) => day.id),
      drill_records: readDrillRecords(scope, knownRevision),
    },
  }
}

function plans(scope: UserScope): ClientSyncBundle {
  const details = storedPrograms.list(scope)
  const byProgramId = <Value>(pick: (detail: (typeof details)[number]) => Value) =>
    Object.fromEntries(details.map((detail) => [detail.program.id, pick(detail)]))
  return {
    programs: {
      programs: details.map((detail) => detail.program),
      sessionsByProgramId: byProgramId((detail) => detail.sessions),
      exerciseStatesByProgramId: byProgramId((detail) => detail.exerciseStates),
      startHistoryByProgramId: byProgramId((detail) => readLinkedDays(scope, detail.program.id)),
    },
    templates: { templates: storedTemplates.list(scope).filter((template) => !template.archivedAt) },
  }
}

/** The catalogue has no part: the device fetches it apart. */
export const bundleParts: readonly (readonly [SyncDomain, ReadPart])[] = [
  [
    'core',
    (scope) => ({
      core: { ...readPreferences(scope), userProfile: readProfile(scope), lastChanges: readLastChanges(scope) },
    }),
  ],
  ['training', (scope, known) => (known === undefined ? wholeHome(scope) : changedHome(scope, known))],
  ['planning', plans],
  [
    'health',
    (scope, known) => ({ bodyMetrics: readBodyMetricsPart(scope, known), injuries: { injuries: readInjuries(scope) } }),
  ],
]
