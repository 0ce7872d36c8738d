import { Capacitor } from '@capacitor/core'
import { type ClientPlatform, clientPlatforms } from '@/domain/api/client-error-report'
import { isOneOf } from '@/domain/basics/unknown-values'

/** The app runs inside a phone shell, not in a browser. */
export function isNativeRuntime(): boolean {
  return Capacitor.isNativePlatform()
}

export function platformName(): ClientPlatform {
  const name = Capacitor.getPlatform()
  return isOneOf(clientPlatforms, name) ? name : 'unknown'
}

export function isAndroidRuntime(): boolean {
  return platformName() === 'android'
}

/** An iPhone or iPad, in the shell or in a browser. An iPad's browser calls itself a Macintosh. */
export function isIosDevice(): boolean {
  const { userAgent, maxTouchPoints } = navigator
  return /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)
}
