import { distinctBy, groupBy } from '@/domain/basics/lists'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { type MotionSignature, motionSignatures } from '@/domain/catalog/movement-vocabulary'
import type { MessageKey } from '@/locales/message-types'
import { uiArtworkByKey } from '@/services/catalog/media-url'
import type { FinderChoice, FinderQuestion } from '../finder-engine'
import { type FinderPool, finderChoice, finderQuestion, representativePictures } from './finder-pool'
import { matchesMotionFamily, motionFamilies } from './motion-families'
import { motionSignatureTextKeys } from './motion-signature-texts'

const movementsPicture = uiArtworkByKey['exercise-guide-movements']
const musclesPicture = uiArtworkByKey['exercise-guide-muscle-groups']

function familyQuestions(pool: FinderPool): FinderQuestion[] {
  const pictured = representativePictures(pool)
  return [...groupBy(motionFamilies, (family) => family.categoryId)].map(([categoryId, families]) => {
    const fallback = isConditioningCategory(categoryId) ? uiArtworkByKey['exercise-guide-cardio'] : movementsPicture
    const choices = families.map(({ id, textKey }) => {
      const matches = (drill: DrillRecord) => matchesMotionFamily(drill.categoryId, pool.factsOf(drill).signature, id)
      return pictured(finderChoice(id, textKey, fallback, matches))
    })
    return finderQuestion(`movement_family_${categoryId}`, 3, 'drill.exerciseFinderMovementQuestion', choices)
  })
}

function armChoices(pool: FinderPool): FinderChoice[] {
  const motion = (id: string, textKey: MessageKey, fallback: string, signatures: readonly MotionSignature[]) =>
    finderChoice(id, textKey, fallback, (drill) =>
      signatures.some((signature) => signature === pool.factsOf(drill).signature),
    )
  return [
    motion('elbow_bend', 'drill.exerciseFinderMotionElbowBend', musclesPicture, [
      'elbow_bend_palms_up',
      'elbow_bend_thumbs_up',
      'elbow_bend_palms_down',
      'elbow_bend_arm_braced',
      'elbow_bend_against_thigh',
      'elbow_bend_against_pad',
    ]),
    motion('elbow_straighten', 'drill.exerciseFinderMotionElbowStraighten', movementsPicture, [
      'elbow_straighten_overhead',
      'elbow_straighten_down',
      'elbow_straighten_back',
    ]),
    motion('wrist_or_grip', 'drill.exerciseFinderMotionWristOrGrip', musclesPicture, [
      'hands_grip',
      'wrist_bend_palms_up',
      'wrist_bend_palms_down',
      'wrist_roll',
    ]),
    motion('forearm_rotate', 'drill.exerciseFinderMotionForearmRotate', movementsPicture, ['forearms_rotate']),
  ].map(representativePictures(pool))
}

/** A signature that this version has no text for goes by the name of its first group. */
function signatureChoices(pool: FinderPool): FinderChoice[] {
  const pictured = representativePictures(pool)
  const moves = (signature: string) => (drill: DrillRecord) => pool.factsOf(drill).signature === signature
  const known = new Map<string, FinderChoice>(
    motionSignatures.map((id) => [
      id,
      pictured(finderChoice(id, motionSignatureTextKeys[id], movementsPicture, moves(id))),
    ]),
  )
  return distinctBy(pool.entries, ({ group }) => group.finderMotionSignature).flatMap(({ group, label }) => {
    const id = group.finderMotionSignature
    if (!id) return []
    return (
      known.get(id) ?? pictured({ id, label, imageUrl: movementsPicture, imageStyle: 'popart', matches: moves(id) })
    )
  })
}

export function movementQuestions(pool: FinderPool): FinderQuestion[] {
  return [
    ...familyQuestions(pool),
    finderQuestion('movement_upper_elbow_detail', 4, 'drill.exerciseFinderMovementDetailQuestion', armChoices(pool)),
    finderQuestion('movement', 9, 'drill.exerciseFinderMovementDetailQuestion', signatureChoices(pool)),
  ]
}
