/*
 * Sorts the detailed body positions of drills into four broad choices, each with its text, its
 * picture and the test that decides what falls under it. The tests don't overlap, so one position
 * falls under at most one choice, but a drill with several positions can fall under several. The
 * order of the list is the order in which the guide offers the choices.
 */
import type { MessageKey } from '@/locales/message-types'
import { uiMediaUrl } from '@/services/catalog/media-url'

export type BroadPositionId = 'upright' | 'floor_or_kneeling' | 'bench' | 'hanging_or_arm_supported'

interface BroadPosition {
  id: BroadPositionId
  textKey: MessageKey
  imageUrl: string
  /** Whether one of a drill's `finderBodyPositions` falls under this. */
  covers: (position: string) => boolean
}

const picture = (name: string) => uiMediaUrl(`exercise-guide-body-position-${name}-popart-v1.webp`)

export const guideBodyPositionFilters: readonly BroadPosition[] = [
  {
    id: 'upright',
    textKey: 'drill.guideBodyPositionUpright',
    imageUrl: picture('upright'),
    covers: (position) => position === 'standing' || position === 'seated',
  },
  {
    id: 'floor_or_kneeling',
    textKey: 'drill.guideBodyPositionFloorOrKneeling',
    imageUrl: picture('floor'),
    // The underscore is part of the test: 'side_floor' would match, a bare 'floor' would not.
    covers: (position) => position.endsWith('_floor') || position === 'kneeling' || position === 'all_fours',
  },
  {
    id: 'bench',
    textKey: 'drill.guideBodyPositionBench',
    imageUrl: picture('bench'),
    covers: (position) => position.endsWith('_bench'),
  },
  {
    id: 'hanging_or_arm_supported',
    textKey: 'drill.guideBodyPositionHangingOrArmSupported',
    imageUrl: picture('hanging'),
    covers: (position) => position === 'hanging' || position === 'arm_supported',
  },
]
