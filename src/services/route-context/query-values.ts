/*
 * Reads typed values from what a router gives for a query key or a path parameter. The parsers all
 * start from `firstQueryValue`, and what doesn't fit becomes null, false or a shorter list.
 */
import { distinct, isPresent } from '@/domain/basics/lists'
import { finiteOrNull, isOneOf, positiveWholeOrNull, textOrNull } from '@/domain/basics/unknown-values'

/** The trimmed text of a query or parameter value; of a repeated key, the first. */
export function firstQueryValue(value: unknown): string | null {
  return textOrNull(Array.isArray(value) ? value[0] : value)
}

/**
 * Needs at least one digit and takes decimals only: `.5`, `5.` and `1e3` pass, while `0x10` and
 * `Infinity` do not.
 */
const decimalNumber = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i

export function parseQueryNumber(value: unknown): number | null {
  const text = firstQueryValue(value) ?? ''
  return decimalNumber.test(text) ? finiteOrNull(text) : null
}

export function parseQueryFlag(value: unknown): boolean {
  return firstQueryValue(value) === '1'
}

export function parseQueryChoice<const Choice>(choices: readonly Choice[], value: unknown): Choice | null {
  const text = firstQueryValue(value)
  return isOneOf(choices, text) ? text : null
}

export function parseTextList(value: unknown): string[] {
  return distinct((firstQueryValue(value) ?? '').split(',').map(textOrNull).filter(isPresent))
}

export function parsePositiveIdList(value: unknown): number[] {
  // Made distinct again after parsing, since different texts may stand for one id. `3,x,3,5` gives
  // 3 and 5.
  return distinct(parseTextList(value).map(positiveWholeOrNull).filter(isPresent))
}
