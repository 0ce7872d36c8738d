import type { BodyPosition } from '@/domain/catalog/movement-vocabulary'
import type { MessageKey } from '@/locales/message-types'
import { type BroadPositionId, guideBodyPositionFilters } from '../../guide/broad-body-positions'
import type { FinderChoice, FinderQuestion } from '../finder-engine'
import { type FinderPool, finderChoice, finderQuestion, representativePictures } from './finder-pool'

interface PositionDetail {
  id: string
  textKey: MessageKey
  positions: readonly string[]
}

const detail = (position: BodyPosition, textKey: MessageKey) => ({ id: position, textKey, positions: [position] })

const wording: Record<BroadPositionId, { textKey: MessageKey; details: readonly PositionDetail[] }> = {
  upright: {
    textKey: 'drill.exerciseFinderPositionUpright',
    details: [
      detail('standing', 'drill.exerciseFinderPositionStanding'),
      detail('seated', 'drill.exerciseFinderPositionSeated'),
    ],
  },
  floor_or_kneeling: {
    textKey: 'drill.exerciseFinderPositionFloorOrKneeling',
    details: [
      detail('supine_floor', 'drill.exerciseFinderPositionSupineFloor'),
      detail('prone_floor', 'drill.exerciseFinderPositionProneFloor'),
      detail('side_lying_floor', 'drill.exerciseFinderPositionSideFloor'),
      {
        id: 'kneeling_or_all_fours',
        textKey: 'drill.exerciseFinderPositionKneelingOrAllFours',
        positions: ['kneeling', 'all_fours'],
      },
    ],
  },
  bench: {
    textKey: 'drill.exerciseFinderPositionBench',
    details: [
      detail('supine_bench', 'drill.exerciseFinderPositionSupineBench'),
      detail('prone_bench', 'drill.exerciseFinderPositionProneBench'),
    ],
  },
  hanging_or_arm_supported: {
    textKey: 'drill.exerciseFinderPositionHangingOrArmSupported',
    details: [
      detail('hanging', 'drill.exerciseFinderPositionHanging'),
      detail('arm_supported', 'drill.exerciseFinderPositionArmSupported'),
    ],
  },
}

function finderBodyPositionTest(covers: (position: string) => boolean): FinderChoice['matches'] {
  return ({ finderBodyPositions }) => (finderBodyPositions?.length ? finderBodyPositions.some(covers) : null)
}

export function positionQuestion(): FinderQuestion {
  const choices = guideBodyPositionFilters.map(({ id, imageUrl, covers }) =>
    finderChoice(id, wording[id].textKey, imageUrl, finderBodyPositionTest(covers)),
  )
  return finderQuestion('body_position', 4, 'drill.exerciseFinderPositionQuestion', choices)
}

/** The question that follows up each choice of the position question. */
export function positionDetailQuestions(pool: FinderPool): Map<string, FinderQuestion> {
  const pictured = representativePictures(pool)
  return new Map(
    guideBodyPositionFilters.map((broad) => {
      const choices = wording[broad.id].details.map(({ id, textKey, positions }) => {
        const matches = finderBodyPositionTest((position) => positions.includes(position))
        return pictured(finderChoice(id, textKey, broad.imageUrl, matches))
      })
      return [
        broad.id,
        finderQuestion('body_position_detail', 5, 'drill.exerciseFinderPositionDetailQuestion', choices),
      ]
    }),
  )
}
