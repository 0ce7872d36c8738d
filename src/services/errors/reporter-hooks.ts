/** What the reporter needs of the stores that themselves report through it; handed over at start-up. */
export interface ErrorReporterHooks {
  getCredential: () => string | null | undefined
  notifyUnexpectedError: (errorId: string, error: unknown) => void
}

const idleHooks: ErrorReporterHooks = { getCredential: () => null, notifyUnexpectedError: () => {} }

export const errorReporterHooks: ErrorReporterHooks = { ...idleHooks }

export function configureErrorReporter(hooks: Partial<ErrorReporterHooks>): void {
  Object.assign(errorReporterHooks, idleHooks, hooks)
}
