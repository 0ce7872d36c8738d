import type { ClientConfigReply } from '@/domain/api/account-wire'
import { defineOpenCall } from '../calls/define-call'
import { noInputShape } from '../calls/shapes'

/** A new value makes every device wipe its caches. */
export const clientCacheEpoch = 'local-1'

export const fetchClientConfig = defineOpenCall(
  { method: 'GET', path: '/fetch_client_config', input: noInputShape },
  (): ClientConfigReply => ({ clientCacheEpoch }),
)
