import { type AppLocale, catalogLocaleOf } from '@/locales/manifest'
import { textOrNull } from '../basics/unknown-values'
import type { DrillGroupRecord } from '../catalog/drill-group-record'
import type { DrillNameModifier, DrillRecord } from '../catalog/drill-record'
import { localizedLabelOf, pickLocalizedPair } from './localized-text'

export type Drill = DrillRecord | null | undefined

export function inSortOrder(modifiers: readonly DrillNameModifier[]): DrillNameModifier[] {
  return [...modifiers].sort((first, second) => first.sortOrder - second.sortOrder)
}

/** The name of the exercise family, without the variant; empty when there is none. */
export function drillBaseLabel(drill: Drill, language: AppLocale): string {
  const translated = textOrNull(drill?.translations?.[language]?.baseLabel)
  return translated ?? pickLocalizedPair(language, drill?.baseLabelNo, drill?.baseLabelEn)
}

/** An empty translation counts and ends the search: the drill is the base exercise itself. */
export function drillVariantLabel(drill: Drill, language: AppLocale): string {
  const translated = drill?.translations?.[language]?.variantLabel ?? drill?.translations?.en?.variantLabel
  if (typeof translated === 'string') return translated.trim()
  if (!drill || drill.system) return ''
  return inSortOrder(drill.nameModifiers)
    .map((modifier) => textOrNull(language === 'no' ? modifier.labelNo : modifier.labelEn))
    .filter(Boolean)
    .join(', ')
}

/** What sets the user's own drill apart: its first modifier badge, else its last name modifier. */
export function drillModifierLabel(drill: DrillRecord, language: AppLocale): string | null {
  const badges = drill.titleBadges.filter((badge) => badge.kind === 'modifier')
  const candidates = [...badges, ...inSortOrder(drill.nameModifiers).reverse()]
  return candidates.map((candidate) => localizedLabelOf(candidate, language)).find(Boolean) ?? null
}

export function drillGroupLabel(group: DrillGroupRecord | null | undefined, language: AppLocale): string {
  const labelIn = (locale: AppLocale) => textOrNull(group?.translations?.[locale]?.label)
  return labelIn(catalogLocaleOf(language)) ?? labelIn('en') ?? labelIn('no') ?? group?.label ?? ''
}
