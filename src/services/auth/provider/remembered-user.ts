// The web client is large, and asks its server before it tells who is signed in. Its last answer is at hand at once.
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'

const storageKey = 'tovrik-provider-user'

export const rememberedProviderUid = () => readDeviceSetting(storageKey)

/** Null when nobody is signed in. */
export function rememberProviderUid(uid: string | null): void {
  if (uid !== rememberedProviderUid()) writeDeviceSetting(storageKey, uid)
}
