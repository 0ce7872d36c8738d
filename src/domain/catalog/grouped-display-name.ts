import { textOrNull } from '../basics/unknown-values'
import type { DrillRecord } from './drill-record'

/** The drill's name within its group; empty when it has none in that language. */
export function groupedDisplayName(
  drill: Pick<DrillRecord, 'groupedDisplayNameEn' | 'groupedDisplayNameNo' | 'translations'>,
  locale: string,
): string {
  if (locale === 'no') return textOrNull(drill.groupedDisplayNameNo) ?? ''
  const translated = locale === 'en' ? null : textOrNull(drill.translations?.[locale]?.label)
  return translated ?? textOrNull(drill.groupedDisplayNameEn) ?? ''
}
