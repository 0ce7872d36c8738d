import { App } from '@capacitor/app'
import { accountEndpoints } from '@/services/api/endpoints/account-endpoints'
import { isNativeRuntime } from '@/services/native/platform'
import { captureClientError, setNativeRelease } from './capture-client-error'
import { installConsoleCapture } from './console-capture'
import { enableErrorUpload, scheduleErrorUpload } from './error-upload'

const uploadDelayMs = 100

let stopReporter: (() => void) | null = null

async function readNativeRelease(): Promise<void> {
  try {
    const { version, build } = await App.getInfo()
    setNativeRelease(`${version} (${build})`)
  } catch (error) {
    captureClientError(error, { source: 'native.app-info', severity: 'warning' })
  }
}

/** Begins to capture the console and to upload reports, once. Returns the function that ends both. */
export function startErrorReporter(): () => void {
  if (stopReporter) return stopReporter
  const uploadSoon = () => scheduleErrorUpload(uploadDelayMs)
  const disableUpload = enableErrorUpload(accountEndpoints.reportClientErrors)
  const restoreConsole = installConsoleCapture(captureClientError)
  window.addEventListener('online', uploadSoon)
  if (isNativeRuntime()) void readNativeRelease()
  uploadSoon()

  stopReporter = () => {
    window.removeEventListener('online', uploadSoon)
    restoreConsole()
    disableUpload()
    stopReporter = null
  }
  return stopReporter
}
