/*
 * Decides how a drill can be logged and presents the choices as cards. The wizard's bucket fixes
 * the units for cardio and plyometrics, while for strength they depend on equipment and movement.
 * A variant gets its unit without being asked, from its model, its group or the first unit
 * possible.
 */
import { allowedUnitIdsForEquipment } from '@/domain/catalog/drill-creation-choices'
import { isUnitId, type UnitId } from '@/domain/units/tracking-types'
import { repsOnly, repsTime, timeDistance, timeOnly, weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { uiMediaUrl } from '@/services/catalog/media-url'
import { translate } from '@/services/i18n/translate'
import { type DrillEditorDraft, hasMainEquipment, isBodyweightChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { modelDrillOf } from './equipment-keys'

export interface TrackingOption {
  unitId: UnitId
  label: string
  hint: string
  fields: string
  image: string
}

/**
 * The keys are unit ids, and the stem completes the translation keys: `RepsOnly` leads to
 * `drill.createWizardTrackingRepsOnlyLabel`. A new unit needs an entry here and its three texts.
 */
const trackingCards = {
  1: { stem: 'WeightReps', picture: 'create-tracking-weight-reps' },
  2: { stem: 'TimeDistance', picture: 'create-tracking-time-distance' },
  3: { stem: 'WeightDistanceTime', picture: 'create-tracking-weight-distance-time' },
  4: { stem: 'RepsOnly', picture: 'create-tracking-reps-only' },
  5: { stem: 'TimeOnly', picture: 'create-tracking-time-only' },
  6: { stem: 'RepsTime', picture: 'create-tracking-reps-only' },
} as const

/**
 * The order matters beyond display, since a variant falls back to the first unit.
 */
export function trackingUnitIds(draft: DrillEditorDraft, { equipment }: EditorSetting): UnitId[] {
  if (draft.createWizardBucket === 'cardio') return [repsTime, timeDistance, timeOnly]
  if (draft.createWizardBucket === 'plyometrics') return [repsOnly, timeOnly, timeDistance]
  if (draft.createWizardBucket === null) return [weightReps, repsOnly, timeOnly, weightDistanceTime]
  return allowedUnitIdsForEquipment(
    draft.localEquipmentKey,
    draft.localMovementPattern,
    equipment,
    isBodyweightChoice(draft),
  )
}

/**
 * A variant has no control for it: it is logged as its model is, or as its group, where the equipment allows that. A band
 * has no weight to log, and a pair of dumbbells has one.
 */
export function variantUnitId(draft: DrillEditorDraft, setting: EditorSetting): UnitId | null {
  const model = modelDrillOf(draft, setting)
  // The model is done with the same equipment, so its unit is taken without checking it against
  // the possible ones.
  if (model) return model.unitId
  const group = setting.groupById(draft.localGroupId)
  const usual = [group?.defaultUnitId, setting.categoryById(group?.categoryId)?.unitId].find(isUnitId)
  const possible = trackingUnitIds(draft, setting)
  // Without main equipment nothing limits the usual unit. With it, a group that logs weight and
  // reps gives way to reps only if the possible units are reps only and time only, in that order.
  return usual && (!hasMainEquipment(draft) || possible.includes(usual)) ? usual : (possible[0] ?? null)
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
