import { parseJsonOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { buildSettings } from '@/services/build-settings'
import { readDeviceSetting } from '@/services/cache/device-settings'

/** As the web client has stored them. It forgets a user as soon as it learns that the sign-in has ended. */
export const storedProviderUser = () =>
  recordOrEmpty(
    parseJsonOrNull(readDeviceSetting(`firebase:authUser:${buildSettings.identityProvider.apiKey}:[DEFAULT]`)),
  )
