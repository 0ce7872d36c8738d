import type { GuidedRoundDirection } from '@/domain/catalog/drill-record'
import type { MessageKey } from '@/locales/message-types'

export const guidedDirectionKeys = {
  forehead: 'drill.liveDeckGuidedDirectionForehead',
  back_of_head: 'drill.liveDeckGuidedDirectionBackOfHead',
  left_side: 'drill.liveDeckGuidedDirectionLeftSide',
  right_side: 'drill.liveDeckGuidedDirectionRightSide',
} as const satisfies Record<GuidedRoundDirection, MessageKey>
