/*
 * Decides which pictures a drill's thumbnail may show and in what order they are tried. A primary
 * URL is chosen first, from the group or the equipment, and at most one picture of the exercise
 * itself follows it, so the list holds two entries at most and may be empty. The sizes and the
 * shortened text for thumbnails are kept here too.
 */
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import type { BodyVariant } from '@/domain/profile/user-profile'
import { resolveMediaUrl } from '@/services/catalog/media-url'
import { drillGroupImageUrl, legacyDrillImageUrl } from '@/services/catalog/presentation/catalog-pictures'

/** Width and height in pixels; "choice" fills its container. */
export const thumbnailSizes = {
  sm: 24,
  md: 32,
  overview: 36,
  lg: 40,
  group: 64,
  preview: 48,
  choice: 160,
  xl: 56,
  review: 64,
} as const

export type ThumbnailSize = keyof typeof thumbnailSizes

export interface ThumbnailPicture {
  url: string
  /** The primary picture is a group's or the equipment's; the other two show the exercise itself. */
  kind: 'primary' | 'still' | 'legacy'
}

interface PictureSources {
  drill: DrillRecord | null | undefined
  drillGroup: Pick<DrillGroupRecord, 'image' | 'imageFemale'> | null
  bodyVariant: BodyVariant | null | undefined
  isGroup: boolean
  groupImageUrl: string | null | undefined
  presentationImageUrl: string | null | undefined
}

const maxThumbnailTextLength = 28

/**
 * A missing drill gives false, which leads `primaryUrl` to the presentation image.
 */
export function isCardioCustomDrill(drill: DrillRecord | null | undefined): boolean {
  return Boolean(drill && !drill.system && isConditioningCategory(drill.categoryId))
}

/**
 * Runs of white space shrink to one space before the cut, so they don't use up the 28 characters.
 * The cut may fall inside a word; a missing text gives an empty one.
 */
export function shortenThumbnailText(text: string | null | undefined): string {
  return text?.replace(/\s+/g, ' ').trim().slice(0, maxThumbnailTextLength) ?? ''
}

/**
 * A group image that is passed in wins over all else. The drill group's own picture is used only
 * for a cardio drill that is not a system one; the result may be empty.
 */
function primaryUrl({ drill, drillGroup, bodyVariant, groupImageUrl, presentationImageUrl }: PictureSources) {
  if (groupImageUrl) return groupImageUrl
  if (!drillGroup || !isCardioCustomDrill(drill)) return presentationImageUrl
  return drillGroupImageUrl(pickBodyVariantValue(drillGroup.image, drillGroup.imageFemale, bodyVariant))
}

function exercisePicture(drill: DrillRecord): ThumbnailPicture | null {
  const stillUrl = resolveMediaUrl(drill.exerciseStillImagePath)
  if (stillUrl) return { url: stillUrl, kind: 'still' }
  // A drill with `exerciseImg` gets no legacy picture, so without a still it has none of its own.
  const legacyUrl = drill.exerciseImg ? null : legacyDrillImageUrl(drill)
  return legacyUrl ? { url: legacyUrl, kind: 'legacy' } : null
}

/** The pictures to try, in order: each stands in when the one before it does not load. */
export function thumbnailPictures(sources: PictureSources): ThumbnailPicture[] {
  const { drill, isGroup } = sources
  const url = primaryUrl(sources)
  const pictures: ThumbnailPicture[] = url ? [{ url, kind: 'primary' }] : []
  const own = drill && !isGroup && !isCardioCustomDrill(drill) ? exercisePicture(drill) : null
  // An own picture with the primary's URL is dropped, as trying the same address again would be no
  // fallback.
  return own && own.url !== url ? [...pictures, own] : pictures
}
