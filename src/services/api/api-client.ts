import { accountEndpoints } from './endpoints/account-endpoints'
import { drillEndpoints } from './endpoints/drill-endpoints'
import { healthEndpoints } from './endpoints/health-endpoints'
import { planEndpoints } from './endpoints/plan-endpoints'
import { restoreEndpoints } from './endpoints/restore-endpoints'
import { trainingEndpoints } from './endpoints/training-endpoints'

/**
 * Every operation of the backend. None retries, caches or judges its reply: that is the callers' business. What runs
 * before the sign-in takes `accountEndpoints`, as a visitor's start has no use for the others.
 */
export const ApiClient = {
  ...accountEndpoints,
  ...drillEndpoints,
  ...trainingEndpoints,
  ...healthEndpoints,
  ...planEndpoints,
  ...restoreEndpoints,
}
