export const clientPlatforms = ['web', 'android', 'ios', 'unknown'] as const
export type ClientPlatform = (typeof clientPlatforms)[number]

export const errorSeverities = ['error', 'warning'] as const
export type ErrorSeverity = (typeof errorSeverities)[number]

/** One failure of the app, redacted. Repeats in quick succession are counted into it. */
export interface ClientErrorReport {
  schemaVersion: 1
  errorId: string
  occurredAt: string
  lastOccurredAt: string
  occurrenceCount: number
  severity: ErrorSeverity
  source: string
  name: string
  message: string
  stack?: string | null
  route?: string | null
  release: string
  platform: ClientPlatform
  online?: boolean | null
  userAgent?: string | null
}

export interface ReportClientErrorsRequest {
  events: ClientErrorReport[]
}

export interface ReportClientErrorsReply {
  success: boolean
  accepted: number
}
