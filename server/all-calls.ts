import { catalogueCalls } from './account/catalogue/catalogue-calls'
import { ownDrillCalls } from './account/catalogue/own-drill-calls'
import { fetchClientConfig } from './account/client-config'
import { reportClientErrors } from './account/client-errors'
import { injuryCalls } from './account/health/injuries'
import { preferenceCalls } from './account/preferences'
import { profileCalls } from './account/profile/profile-calls'
import { sessionCalls } from './account/session-calls'
import type { Call } from './calls/define-call'
import { programCalls } from './plans/program-calls'
import { planSessionCalls } from './plans/session-calls'
import { templateCalls } from './plans/template-calls'
import { restoreRecords } from './sync/restore-records'
import { syncClient } from './sync/sync-call'
import { trainingCalls } from './training/training-calls'
import { bodyMetricCalls } from './training/weighings/body-metric-calls'

/** The calls that every server answers. */
export const diaryCalls: readonly Call[] = [
  ...sessionCalls,
  fetchClientConfig,
  reportClientErrors,
  ...profileCalls,
  ...preferenceCalls,
  ...catalogueCalls,
  ...ownDrillCalls,
  ...bodyMetricCalls,
  ...injuryCalls,
  ...trainingCalls,
  ...programCalls,
  ...templateCalls,
  ...planSessionCalls,
  syncClient,
  restoreRecords,
]
