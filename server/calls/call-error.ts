/** A refusal. It undoes the call's transaction and leaves as `{ success: false, code, message, ...details }`. */
export class CallError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string,
    readonly details: object = {},
  ) {
    super(message)
  }

  get body(): object {
    return { success: false, code: this.code, message: this.message, ...this.details }
  }
}

export function badRequest(message: string): CallError {
  return new CallError(400, 'invalid_request', message)
}

/** `what` is a noun in snake case: "body_metric" gives the code "body_metric_not_found". */
export function notFound(what: string): CallError {
  return new CallError(404, `${what}_not_found`, `There is no such ${what.replaceAll('_', ' ')}.`)
}

export function conflict(code: string, details: object = {}): CallError {
  return new CallError(409, code, 'The change conflicts with what is stored.', details)
}

/** For a change that has overtaken the one it needs: the device keeps it and sends it again. */
export function notYetKnown(what: string): CallError {
  return new CallError(503, `${what}_not_yet_known`, `The ${what.replaceAll('_', ' ')} has not arrived yet.`)
}
