import { CallError } from '../../../server/calls/call-error'

export interface Answer {
  status: number
  /** A page is text. */
  body: object | string | null
  /** Only the server tells it. */
  dataPosition?: string
}

const page = '<!doctype html><title>Welcome</title>'

/** Who else may answer at the server's address, and how. None of it says anything about the diary. */
export const strangers: Readonly<Record<string, Answer>> = {
  'another project': { status: 404, body: page },
  'a server that only serves files': { status: 405, body: '' },
  "a proxy's limit": { status: 413, body: page },
  'a captive network': { status: 200, body: page },
  "a proxy's login": { status: 401, body: page },
  'a forbidden page': { status: 403, body: page },
  'a maintenance page': { status: 503, body: page },
  "another project's API": { status: 200, body: { status: 'ok' } },
  'an API without such a call': { status: 404, body: { error: 'Not found' } },
  'an earlier release': { status: 404, body: new CallError(404, 'unknown_call', 'There is no such call.').body },
  'the server, asked under another name': { status: 403, body: new CallError(403, 'forbidden', 'Unknown name').body },
}
