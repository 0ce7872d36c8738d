/*
 * Finds the picture addresses for equipment, drills, drill groups and movement patterns. Records
 * that carry their own paths go through `picturedUrl`, which chooses by body figure; pictures
 * known by file name go through `urlIn`, which joins folder and file. Both end in
 * `resolveMediaUrl`, and a missing path or name gives null, so callers can chain fallbacks with
 * `??`.
 */
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { pickBodyVariantValue } from '@/domain/naming/body-variant-choice'
import { isMovementPattern, type MovementPattern } from '@/domain/naming/movement-patterns'
import type { BodyVariant } from '@/domain/profile/user-profile'
import { resolveMediaUrl } from '../media-url'
import { equipmentMetaOf } from './equipment-metadata'

type Text = string | null | undefined

/**
 * This folder and the next use the same file names, so one table serves both.
 */
const patternPictures = '/img/movement-patterns/'
const patternCards = '/app-media/ui/movement-pattern-cards/'
const combinationFile = 'combination.png'

/**
 * The `Record` type demands an entry for each pattern, so a new pattern fails to compile until it
 * has a picture. Several patterns may share a file, as 'bound' and 'single_leg_hop' do with
 * 'jump'.
 */
export const movementPatternImageFiles: Readonly<Record<MovementPattern, string>> = {
  hinge: 'hinge.png',
  squat: 'squat.png',
  horizontal_push: 'horizontal-push.png',
  vertical_push: 'vertical-push.png',
  horizontal_pull: 'horizontal-pull.png',
  vertical_pull: 'vertical-pull.png',
  isolation: 'isolation.png',
  carry: 'carry.png',
  jump: 'jump.png',
  bound: 'jump.png',
  single_leg_hop: 'jump.png',
  throw: 'throw.png',
  explosive_full_body: combinationFile,
}

/**
 * The file is checked before joining, since the folder alone would resolve to an address without a
 * picture.
 */
const urlIn = (folder: string, file: Text) => (file ? resolveMediaUrl(folder + file) : null)
/**
 * Text that isn't a movement pattern gives null instead of an undefined table entry.
 */
const patternFile = (pattern: Text) => (isMovementPattern(pattern) ? movementPatternImageFiles[pattern] : null)

/** The picture of a catalogue record that names its own paths, for the user's body figure. */
export function picturedUrl(
  record: { imagePath?: Text; imagePathFemale?: Text } | null | undefined,
  bodyVariant?: BodyVariant | null,
): string | null {
  // A missing record counts as one without paths and gives null.
  return resolveMediaUrl(pickBodyVariantValue(record?.imagePath, record?.imagePathFemale, bodyVariant))
}

export function equipmentImageUrl(equipmentKey: Text, bodyVariant?: BodyVariant | null): string | null {
  return picturedUrl(equipmentMetaOf(equipmentKey), bodyVariant)
}

/** The drill's own equipment picture, else that of its base equipment. */
export function drillEquipmentImageUrl(drill: DrillRecord, bodyVariant?: BodyVariant | null): string | null {
  // Renames the drill's fields to the shape that `picturedUrl` reads.
  const own = { imagePath: drill.equipmentImagePath, imagePathFemale: drill.equipmentImagePathFemale }
  // For custom equipment the base it was made from goes first; otherwise the drill's primary
  // equipment counts.
  const baseKey = drill.customEquipment?.baseEquipmentKey ?? primaryEquipmentKey(drill)
  return picturedUrl(own, bodyVariant) ?? equipmentImageUrl(baseKey, bodyVariant)
}

export function drillGroupImageUrl(imageName: Text): string | null {
  // The `&&` keeps an empty name from becoming '.png'. The name 'legs' ends as
  // `/group-images/legs.webp`, because `resolveMediaUrl` swaps the extension.
  return urlIn('/group-images/', imageName && `${imageName}.png`)
}

export function legacyDrillImageUrl(drill: Pick<DrillRecord, 'image'> | null | undefined): string | null {
  // Unlike the group's name, `image` gets no extension added here.
  return urlIn('/img/', drill?.image)
}

export function movementPatternImageUrl(pattern: Text): string | null {
  // 'bound' gives `/img/movement-patterns/jump.webp`.
  return urlIn(patternPictures, patternFile(pattern))
}

export function movementPatternCardUrl(pattern: Text): string | null {
  return urlIn(patternCards, patternFile(pattern))
}

/**
 * Takes no pattern, since the combination picture stands apart from the table's keys;
 * 'explosive_full_body' shows the same file.
 */
export function combinationPatternImageUrl(): string | null {
  return urlIn(patternPictures, combinationFile)
}

export function combinationPatternCardUrl(): string | null {
  return urlIn(patternCards, combinationFile)
}
