import type { AppLocale } from '@/locales/manifest'
import { textOrNull } from '../basics/unknown-values'
import type { DrillGroupRecord } from '../catalog/drill-group-record'
import type { Drill } from './drill-labels'

export function drillDescription(drill: Drill, language: AppLocale): string {
  const translations = drill?.translations
  return (
    textOrNull(translations?.[language]?.desc) ??
    textOrNull(translations?.en?.desc) ??
    textOrNull(drill?.fulldesc) ??
    ''
  )
}

export function guideGroupDescription(group: DrillGroupRecord | null | undefined, language: AppLocale): string {
  const textIn = (locale: AppLocale) => textOrNull(group?.translations?.[locale]?.desc)
  return textIn(language) ?? textIn('en') ?? textIn('no') ?? ''
}
