import { isNonEmptyText, isRecord } from '@/domain/basics/unknown-values'
import { ApiError, UnreachableBackendError } from './api-error'
import { isJsonReply } from './api-url'

/** What a reply must hold for its reader, be it null. By these fields it is known as the backend's. */
export type ReplyFields<Reply> = readonly (keyof Reply & string)[]

/** An earlier release that doesn't know the call yet, and a server that isn't known by the name it was asked under. */
const codesWithoutVerdict = ['unknown_call', 'forbidden']

async function readJson(response: Response): Promise<unknown> {
  if (!isJsonReply(response)) return null
  return response.json().catch((error: unknown) => {
    if (error instanceof SyntaxError) return null
    throw error
  })
}

const isRefusal = (body: Record<string, unknown>): body is { code: string } =>
  body.success === false && isNonEmptyText(body.code) && !codesWithoutVerdict.includes(body.code)

/**
 * Every answer passes here, so that only the backend's own word confirms or refuses anything. A reply that says whether it is
 * a success may also say no; that is for its reader.
 */
export async function readAnswer<Reply>(response: Response, fields: ReplyFields<Reply>): Promise<Reply> {
  const body = await readJson(response)
  if (isRecord(body)) {
    if (!response.ok && isRefusal(body)) throw new ApiError(response, body)
    const isDenial = body.success === false && fields.some((field) => field === 'success')
    if (response.ok && (isDenial || fields.every((field) => field in body))) return body as Reply
  }
  throw new UnreachableBackendError(response)
}
