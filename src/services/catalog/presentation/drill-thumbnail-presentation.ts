/*
 * Turns a drill into what a thumbnail draws: a picture, small equipment badges and a caption. The
 * effective thumbnail source steers all three, so picture, badges and caption follow the same
 * choice. Missing pictures and texts become null, while a badge has letters to fall back on.
 */
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import {
  effectiveThumbnailSource,
  listThumbnailEquipmentKeys,
  thumbnailCaption,
} from '@/domain/catalog/drill-thumbnail'
import { drillBaseLabel, drillModifierLabel } from '@/domain/naming/drill-labels'
import type { BodyVariant } from '@/domain/profile/user-profile'
import type { AppLocale } from '@/locales/manifest'
import { uiArtworkByKey } from '../media-url'
import {
  combinationPatternImageUrl,
  drillEquipmentImageUrl,
  movementPatternImageUrl,
  picturedUrl,
} from './catalog-pictures'
import { equipmentMetaOf, equipmentName } from './equipment-metadata'

/** A small badge of one piece of equipment along the bottom of a thumbnail. */
export interface EquipmentMiniature {
  key: string
  imageUrl: string | null
  /** Shown where there is no picture. */
  fallbackText: string
  label: string
}

export interface DrillThumbnailPresentation {
  imageUrl: string | null
  equipmentMiniatures: EquipmentMiniature[]
  topLabel: string | null
  bottomLabel: string | null
  variantBadge: boolean
  /** Shade the picture under the texts. */
  dimImageForText: boolean
  /** Show the picture on white, without blending. */
  preserveImageBrightness: boolean
}

interface ThumbnailSubject {
  drill: DrillRecord
  language: AppLocale
  bodyVariant?: BodyVariant | null
}

export function equipmentMiniatureOf(
  key: string,
  language: AppLocale,
  bodyVariant?: BodyVariant | null,
): EquipmentMiniature {
  // Null for a key the catalogue doesn't know, and the key itself then supplies the texts:
  // "pull_up_bar" gives "PU" and, if no name is found, "pull up bar". `||` lets an empty emoji or
  // name fall through as well.
  const meta = equipmentMetaOf(key)
  return {
    key,
    imageUrl: picturedUrl(meta, bodyVariant),
    fallbackText: meta?.emoji || key.slice(0, 2).toUpperCase(),
    label: equipmentName(key, language) || key.replaceAll('_', ' '),
  }
}

/**
 * Collapses runs of whitespace before uppercasing by the language's rules, so "Bench  press"
 * becomes "BENCH PRESS". Text that is blank ends as null, not as an empty caption.
 */
function thumbnailText(text: string | null, language: AppLocale): string | null {
  return text?.replace(/\s+/g, ' ').trim().toLocaleUpperCase(language) || null
}

function thumbnailImageUrl({ drill, bodyVariant }: ThumbnailSubject): string | null {
  switch (effectiveThumbnailSource(drill)) {
    case 'equipment_visual':
      return drillEquipmentImageUrl(drill, bodyVariant)
    case 'equipment_initials':
      // Conditioning drills get no picture here, while others share the free workout artwork.
      return isConditioningCategory(drill.categoryId) ? null : uiArtworkByKey['free-workout']
    case 'movement_equipment':
      // A pattern without a picture of its own, or a drill without a pattern, falls back to the
      // combination picture.
      return movementPatternImageUrl(drill.movementPattern) ?? combinationPatternImageUrl()
    default:
      return null
  }
}

export function resolveDrillThumbnailPresentation(subject: ThumbnailSubject): DrillThumbnailPresentation {
  const { drill, language, bodyVariant } = subject
  const mode = effectiveThumbnailSource(drill)
  const baseText = thumbnailText(drillBaseLabel(drill, language), language)
  // System drills pass no modifier to the caption, even if they have one.
  const modifierText = drill.system ? null : thumbnailText(drillModifierLabel(drill, language), language)
  return {
    imageUrl: thumbnailImageUrl(subject),
    equipmentMiniatures: listThumbnailEquipmentKeys(drill, mode).map((key) =>
      equipmentMiniatureOf(key, language, bodyVariant),
    ),
    topLabel: null,
    bottomLabel: thumbnailCaption(mode, baseText, modifierText),
    variantBadge: false,
    dimImageForText: false,
    preserveImageBrightness: mode === 'equipment_visual',
  }
}
