/** An object that is neither null nor a list. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

export function isFiniteNumber(value: unknown): value is number {
  return Number.isFinite(value)
}

export function isWholeNumber(value: unknown): value is number {
  return Number.isInteger(value)
}

/** Both ends are included. */
export function isWholeBetween(value: unknown, minimum: number, maximum = Number.MAX_SAFE_INTEGER): value is number {
  return isWholeNumber(value) && value >= minimum && value <= maximum
}

export function isNonEmptyText(value: unknown): value is string {
  return typeof value === 'string' && value.trim() !== ''
}

export function isOneOf<const T>(choices: readonly T[], value: unknown): value is T {
  return choices.includes(value as T)
}

/** A finite number, also from its text; null for everything else, the empty text included. */
export function finiteOrNull(value: unknown): number | null {
  const number = isNonEmptyText(value) ? Number(value) : value
  return isFiniteNumber(number) ? number : null
}

/** A whole number above 0, also from its text; else null. */
export function positiveWholeOrNull(value: unknown): number | null {
  const number = finiteOrNull(value)
  return isWholeNumber(number) && number > 0 ? number : null
}

/** The trimmed text; null when the value is blank or no text. */
export function textOrNull(value: unknown): string | null {
  return isNonEmptyText(value) ? value.trim() : null
}

export function listOrEmpty(value: unknown): unknown[] {
  return Array.isArray(value) ? value : []
}

export function recordOrEmpty(value: unknown): Record<string, unknown> {
  return isRecord(value) ? value : {}
}

/** The value of a JSON text; null when there is none or it is broken. */
export function parseJsonOrNull(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : null
  } catch {
    return null
  }
}

/** A deep copy of JSON data that is free of reactive wrappers. */
export function plainCopy<T>(value: T): T {
  return value === undefined ? value : JSON.parse(JSON.stringify(value))
}

export function isPositiveNumber(value: unknown): value is number {
  return isFiniteNumber(value) && value > 0
}

export function positiveOrZero(value: unknown): number {
  return isPositiveNumber(value) ? value : 0
}

export function isDateText(value: unknown): value is string {
  return typeof value === 'string' && !Number.isNaN(Date.parse(value))
}

export function isNonNegativeNumber(value: unknown): value is number {
  return isFiniteNumber(value) && value >= 0
}

export function isPositiveSafeInteger(value: unknown): value is number {
  return isWholeNumber(value) && value > 0 && value <= Number.MAX_SAFE_INTEGER
}
