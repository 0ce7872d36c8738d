import { allowedUnitIdsForEquipment } from '@/domain/catalog/drill-creation-choices'
import type { UnitId } from '@/domain/units/tracking-types'
import { repsOnly, repsTime, timeDistance, timeOnly, weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { uiMediaUrl } from '@/services/catalog/media-url'
import { translate } from '@/services/i18n/translate'
import { type DrillEditorDraft, isBodyweightChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'

export interface TrackingOption {
  unitId: UnitId
  label: string
  hint: string
  fields: string
  image: string
}

const trackingCards = {
  1: { stem: 'WeightReps', picture: 'create-tracking-weight-reps' },
  2: { stem: 'TimeDistance', picture: 'create-tracking-time-distance' },
  3: { stem: 'WeightDistanceTime', picture: 'create-tracking-weight-distance-time' },
  4: { stem: 'RepsOnly', picture: 'create-tracking-reps-only' },
  5: { stem: 'TimeOnly', picture: 'create-tracking-time-only' },
  6: { stem: 'RepsTime', picture: 'create-tracking-reps-only' },
} as const

export function trackingUnitIds(draft: DrillEditorDraft, { kind, equipment }: EditorSetting): UnitId[] {
  if (draft.createWizardBucket === 'cardio') return [repsTime, timeDistance, timeOnly]
  if (draft.createWizardBucket === 'plyometrics') return [repsOnly, timeOnly, timeDistance]
  if (draft.createWizardBucket === null || kind === 'existing_group')
    return [weightReps, repsOnly, timeOnly, weightDistanceTime]
  return allowedUnitIdsForEquipment(
    draft.localEquipmentKey,
    draft.localMovementPattern,
    equipment,
    isBodyweightChoice(draft),
  )
}

export function trackingOptions(draft: DrillEditorDraft, setting: EditorSetting): TrackingOption[] {
  return trackingUnitIds(draft, setting).map((unitId) => {
    const { stem, picture } = trackingCards[unitId]
    return {
      unitId,
      label: translate(`drill.createWizardTracking${stem}Label`),
      hint: translate(`drill.createWizardTracking${stem}Hint`),
      fields: translate(`drill.createWizardTracking${stem}Fields`),
      image: uiMediaUrl(`${picture}.png`),
    }
  })
}
