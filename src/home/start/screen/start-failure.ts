/** Logs a failure of the start screen, and gives the text to show for it. */
export function noteStartFailure(logLine: string, error: unknown, fallbackText: string): string {
  console.error(`[NewSessionView] ${logLine}`, error)
  return (error instanceof Error && error.message) || fallbackText
}
