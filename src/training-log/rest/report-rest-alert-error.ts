import { captureClientError } from '@/services/errors/capture-client-error'

export function reportRestAlertError(error: unknown): void {
  captureClientError(error, { source: 'rest-notifications', severity: 'warning' })
}
