/*
 * Builds four questions about what a drill is done with: the kind of resistance, the family of
 * cable attachment, the exact equipment and the exact attachment. The first two have fixed
 * choices; the other two get theirs from the keys found in the pool. Each test reads the facts
 * that the pool keeps for a drill, so choices and tests work from the same data.
 */
import { distinct, isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { MessageKey } from '@/locales/message-types'
import { uiMediaUrl } from '@/services/catalog/media-url'
import { equipmentImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { guideEquipmentLabel } from '../../guide/drill-equipment-caption'
import type { FinderChoice, FinderQuestion } from '../finder-engine'
import { type FinderPool, finderChoice, finderQuestion } from './finder-pool'

const picture = (name: string) => uiMediaUrl(`equipment-${name}-popart-v1.webp`)

const barAttachments = ['straight_bar', 'lat_bar', 'cable_curl_bar', 'w_grip', 'v_bar']

/**
 * A key outside the list, and a missing one, falls to "other", so a cable drill always fits
 * exactly one family: "v_bar" gives "bar", null gives "other".
 */
function attachmentFamilyOf(key: string | null): string {
  if (key === 'rope') return 'rope'
  if (key === 'd_handle') return 'single_handle'
  return key && barAttachments.includes(key) ? 'bar' : 'other'
}

/** Says nothing about a drill that isn't done with a cable. */
function attachmentTest({ factsOf }: FinderPool, test: (key: string | null) => boolean): FinderChoice['matches'] {
  // The null keeps both attachment questions unusable while a system drill without a cable is
  // among the candidates. They can come up once the rest is all cable.
  return (drill) => (factsOf(drill).modality === 'cable' ? test(factsOf(drill).attachmentKey) : null)
}

function resistanceChoices({ factsOf }: FinderPool): FinderChoice[] {
  // Null may be listed as a modality too, which is how the last choice takes the drills that have
  // none.
  const by =
    (...modalities: (string | null)[]) =>
    (drill: DrillRecord) =>
      modalities.includes(factsOf(drill).modality)
  return [
    finderChoice('machine', 'drill.exerciseFinderEquipmentMachine', picture('machine'), by('machine')),
    finderChoice(
      'free_weights',
      'drill.exerciseFinderEquipmentFreeWeights',
      picture('free-weights'),
      by('free_weights'),
    ),
    finderChoice('cable', 'drill.exerciseFinderEquipmentCable', picture('cable'), by('cable')),
    finderChoice(
      'bodyweight_band_or_other',
      'drill.exerciseFinderEquipmentBodyBandOrOther',
      picture('bodyweight'),
      by('bodyweight', 'band', null),
    ),
  ]
}

function attachmentFamilyChoices(pool: FinderPool): FinderChoice[] {
  const pictureOf = (key: string) => equipmentImageUrl(key, pool.look.bodyVariant)
  const family = (id: string, textKey: MessageKey, imageUrl: string | null): FinderChoice => ({
    ...finderChoice(
      id,
      textKey,
      imageUrl,
      attachmentTest(pool, (key) => attachmentFamilyOf(key) === id),
    ),
    imageStyle: 'catalog',
  })
  return [
    family('rope', 'drill.exerciseFinderAttachmentRope', pictureOf('rope')),
    family('bar', 'drill.exerciseFinderAttachmentBar', pictureOf('straight_bar')),
    family('single_handle', 'drill.exerciseFinderAttachmentSingleHandle', pictureOf('d_handle')),
    family('other', 'drill.exerciseFinderAttachmentOther', picture('cable')),
  ]
}

function equipmentChoices(
  { look }: FinderPool,
  keys: readonly (string | null)[],
  testFor: (key: string) => FinderChoice['matches'],
): FinderChoice[] {
  // One choice for each key, since two with the same key would both fit a drill and make the
  // question unusable. There may be more than four here: the engine counts only those that some
  // candidate fits, so the question becomes usable as the candidates narrow.
  return distinct(keys.filter(isPresent))
    .map(
      (key): FinderChoice => ({
        id: key,
        label: guideEquipmentLabel(key, look.drillLanguage),
        imageUrl: equipmentImageUrl(key, look.bodyVariant),
        imageStyle: 'catalog',
        matches: testFor(key),
      }),
    )
    .sort((a, b) => compareLocaleText(a.label, b.label, look.language))
}

export function equipmentQuestions(pool: FinderPool): FinderQuestion[] {
  const facts = pool.entries.flatMap(({ drills }) => drills.map(pool.factsOf))
  const equipmentKeys = facts.map(({ equipmentKey }) => equipmentKey)
  // The attachment of a drill without a cable is blanked, as a choice made from it alone could fit
  // no drill.
  const attachmentKeys = facts.map(({ modality, attachmentKey }) => (modality === 'cable' ? attachmentKey : null))
  // A drill without an equipment key fits none of these choices, so a single system drill of that
  // kind rules out "equipment_detail".
  const usesEquipment = (key: string) => (drill: DrillRecord) => pool.factsOf(drill).equipmentKey === key
  // With null this fits the cable drills that have no attachment. Without that choice they would
  // fit nothing, and the question would be lost for all.
  const usesAttachment = (key: string | null) => attachmentTest(pool, (attached) => attached === key)
  return [
    finderQuestion('equipment', 0, 'drill.exerciseFinderEquipmentQuestion', resistanceChoices(pool)),
    finderQuestion('attachment_family', 6, 'drill.exerciseFinderAttachmentQuestion', attachmentFamilyChoices(pool)),
    finderQuestion(
      'equipment_detail',
      7,
      'drill.exerciseFinderEquipmentDetailQuestion',
      equipmentChoices(pool, equipmentKeys, usesEquipment),
    ),
    finderQuestion('attachment_detail', 8, 'drill.exerciseFinderAttachmentDetailQuestion', [
      finderChoice('no_attachment', 'drill.exerciseFinderAttachmentNone', picture('cable'), usesAttachment(null)),
      ...equipmentChoices(pool, attachmentKeys, usesAttachment),
    ]),
  ]
}
