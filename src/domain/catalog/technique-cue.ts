import { textOrNull } from '../basics/unknown-values'
import type { DrillRecord } from './drill-record'

/** The drill's short technique cue in a language, else its own; empty when it has none. */
export function drillTechniqueCue(
  drill: Pick<DrillRecord, 'translations' | 'techniqueCue'> | null | undefined,
  locale: string,
): string {
  return textOrNull(drill?.translations?.[locale]?.techniqueCue) ?? textOrNull(drill?.techniqueCue) ?? ''
}
