import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'
import { drillFinderModality } from '../../guide/drill-equipment-caption'
import { type GuideGroupEntry, type GuideLook, guideGroupImageUrl } from '../../guide/guide-groups'
import type { FinderChoice, FinderQuestion } from '../finder-engine'

/** What the choices ask of a drill. */
interface DrillFacts {
  modality: string | null
  equipmentKey: string | null
  attachmentKey: string | null
  signature: string | null
}

/** The drills that the questions are made for. */
export interface FinderPool {
  entries: readonly GuideGroupEntry[]
  look: GuideLook
  factsOf: (drill: DrillRecord) => DrillFacts
}

function cableAttachmentKey(drill: DrillRecord): string | null {
  return drill.equipmentDetails.find((row) => row.role === 'attachment')?.equipmentKey ?? null
}

export function createFinderPool(entries: readonly GuideGroupEntry[], look: GuideLook): FinderPool {
  const signatureByGroup = new Map(entries.map(({ group }) => [group.id, group.finderMotionSignature]))
  // Filled on demand: an answer outlives its pool when the catalogue changes, and then meets drills that are new to it.
  const known = new WeakMap<DrillRecord, DrillFacts>()

  function factsOf(drill: DrillRecord): DrillFacts {
    const kept = known.get(drill)
    if (kept) return kept
    const facts = {
      modality: drillFinderModality(drill),
      equipmentKey: primaryEquipmentKey(drill),
      attachmentKey: cableAttachmentKey(drill),
      signature: signatureByGroup.get(drill.groupId) ?? null,
    }
    known.set(drill, facts)
    return facts
  }

  return { entries, look, factsOf }
}

export function finderQuestion(
  id: string,
  priority: number,
  promptKey: MessageKey,
  choices: readonly FinderChoice[],
): FinderQuestion {
  return { id, priority, prompt: translate(promptKey), choices }
}

export function finderChoice(
  id: string,
  textKey: MessageKey,
  imageUrl: string | null,
  matches: FinderChoice['matches'],
): FinderChoice {
  return { id, label: translate(textKey), imageUrl, imageStyle: 'popart', matches }
}

/** Gives each choice of a set the picture of the first group that fits it; no picture is given twice. */
export function representativePictures({ entries, look }: FinderPool): (choice: FinderChoice) => FinderChoice {
  const pictured = entries.map(({ group, drills }) => ({ drills, url: guideGroupImageUrl(group, look.bodyVariant) }))
  const taken = new Set<string>()

  function pickRepresentativeGroupImage({ matches }: FinderChoice): string | null {
    const url = pictured.find(({ url, drills }) => url && !taken.has(url) && drills.some(matches))?.url ?? null
    if (url) taken.add(url)
    return url
  }

  return (choice) => ({ ...choice, imageUrl: pickRepresentativeGroupImage(choice) ?? choice.imageUrl })
}
