import * as v from 'valibot'
import { isRecord } from '@/domain/basics/unknown-values'
import { badRequest } from './call-error'

/** An id that the device made. It becomes a key, so it must survive the database unchanged. */
export const idShape = v.pipe(v.string(), v.regex(/^[^\p{Cc}\p{Cs}]{1,200}$/u, 'Invalid id'))

export const numberShape = v.pipe(v.number(), v.finite())

/** The backend counts its changes in whole numbers, and stores no other. */
export const revisionShape = v.pipe(v.number(), v.safeInteger())

/** The id of a drill, a drill group or a muscle group. */
export const catalogIdShape = v.pipe(v.number(), v.safeInteger(), v.minValue(1))

/** Far more than a device ever sends. Some calls answer for each id, also for one that they don't know. */
const maxIdCount = 10_000

/** A list of ids, which is refused by its length before anybody looks at them. */
export function idListShape<Id extends v.GenericSchema>(id: Id) {
  return v.pipe(v.array(v.unknown()), v.maxLength(maxIdCount), v.array(id))
}

export const instantShape = v.pipe(
  v.string(),
  v.check((text) => !Number.isNaN(Date.parse(text)), 'Invalid time'),
)

export const loadValueShape = v.object({ value: numberShape, unit: v.picklist(['kg', 'lb']) })

/** An object whose content is left to a normaliser of the app. */
export const recordShape = v.custom<Record<string, unknown>>(isRecord, 'Invalid type: Expected Object')

/** A whole number above 0 in a query. */
export const queryNumberShape = v.pipe(v.string(), v.digits(), v.transform(Number), catalogIdShape)

export const noInputShape = v.object({})

export function parseInput<Shape extends v.GenericSchema>(shape: Shape, input: unknown): v.InferOutput<Shape> {
  const result = v.safeParse(shape, input, { abortEarly: true })
  if (result.success) return result.output
  const [issue] = result.issues
  throw badRequest(`${v.getDotPath(issue) ?? 'body'}: ${issue.message}`.slice(0, 300))
}

/** Runs a normaliser of the app over a part of the body. What it throws on is not the call's shape. */
export function readOrRefuse<Result>(read: () => Result): Result {
  try {
    return read()
  } catch (error) {
    throw badRequest(error instanceof Error ? error.message.slice(0, 300) : 'Unreadable body')
  }
}
