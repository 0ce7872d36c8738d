import * as v from 'valibot'
import { isIsoDate } from '@/domain/basics/calendar-dates'
import { normalizeIsoTimestamp } from '@/domain/time/timestamps'
import { numberShape } from '../calls/shapes'

/** Far beyond anything lifted or run, and small enough for sums and products to stay finite. */
export const measureShape = v.pipe(numberShape, v.minValue(-1e12), v.maxValue(1e12))

export const loadShape = v.object({ value: measureShape, unit: v.picklist(['kg', 'lb']) })

// Dates are ordered as text and counted backwards and forwards from, which needs four digits with room to spare.
const hasPlainYear = (text: string) => /^[1-8]\d{3}-/.test(text)

export const dateShape = v.pipe(
  v.string(),
  v.check((text) => isIsoDate(text) && hasPlainYear(text), 'Invalid date'),
)

/** An instant, given back in UTC with milliseconds. */
export const momentShape = v.pipe(
  v.string(),
  v.transform((text) => normalizeIsoTimestamp(text) ?? ''),
  v.check(hasPlainYear, 'Invalid time'),
)

/** For a record that the device made and will read again: only what the server's own rules need is checked. */
export function carriedShape<Carried>(entries: v.ObjectEntries) {
  return v.pipe(
    v.looseObject(entries),
    v.transform((record) => record as Carried),
  )
}

/** For a value that a parser of the app reads; what it gives nothing for is not the call's shape. */
export function parsedShape<Parsed>(parse: (value: unknown) => Parsed | null) {
  return v.pipe(
    v.unknown(),
    v.rawTransform(({ dataset, addIssue, NEVER }) => {
      const parsed = parse(dataset.value)
      if (parsed !== null) return parsed
      addIssue({ message: 'Invalid value' })
      return NEVER
    }),
  )
}

export const queryFlagShape = v.pipe(
  v.picklist(['true', 'false']),
  v.transform((text) => text === 'true'),
)
