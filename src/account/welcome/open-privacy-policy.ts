import { privacyPolicyUrl } from '@/services/auth/legal-record'
import { openInAppBrowser } from '@/services/native/in-app-browser'
import { isNativeRuntime } from '@/services/native/platform'

/** Opens the policy beside the app, so that a half-filled form stays as it is. */
export async function openPrivacyPolicy(): Promise<void> {
  try {
    // A browser allows the new window only while the tap is still being handled, so it must not wait.
    if (isNativeRuntime() && (await openInAppBrowser(privacyPolicyUrl))) return
  } catch (error) {
    console.warn('[WelcomeStep] Failed to open privacy policy in the native browser:', error)
  }
  const opened = window.open(privacyPolicyUrl, '_blank', 'noopener,noreferrer')
  if (opened) opened.opener = null
}
