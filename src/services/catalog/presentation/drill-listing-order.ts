/*
 * Compares two drills for a list by a chain of criteria, each consulted only when those before it
 * tie.
 */
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { commonnessWeight, rankByDifficulty } from '@/domain/drill-matching/drill-weights'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { AppLocale } from '@/locales/manifest'
import { drillDisplayName } from './catalog-labels'
import { equipmentSortOrder } from './equipment-metadata'

/**
 * Rank of a drill without a difficulty or a sort order. It is finite, so two such drills subtract
 * to 0 and tie, where Infinity would give NaN.
 */
const last = Number.MAX_SAFE_INTEGER

const nameOf = (drill: DrillRecord, language: AppLocale) =>
  drillDisplayName(drill, language, drill.label || drill.shortdesc)
const difficultyRankOf = ({ difficulty }: DrillRecord) => (difficulty ? rankByDifficulty[difficulty] : last)
const equipmentRankOf = (drill: DrillRecord) => equipmentSortOrder(primaryEquipmentKey(drill)) ?? last

/** By name; among namesakes the more common, then the easier, then by equipment. */
export function compareDrillsForListing(first: DrillRecord, second: DrillRecord, language: AppLocale): number {
  // Commonness is subtracted the other way round because a higher weight goes first. An advanced
  // drill precedes one without a difficulty, as its rank minus `last` is negative.
  return (
    compareLocaleText(nameOf(first, language), nameOf(second, language), language) ||
    commonnessWeight(second) - commonnessWeight(first) ||
    difficultyRankOf(first) - difficultyRankOf(second) ||
    equipmentRankOf(first) - equipmentRankOf(second)
  )
}
