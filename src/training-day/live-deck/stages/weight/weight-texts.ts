import type { EquipmentValueLabels } from '@/domain/equipment/edits/value-labels'
import { formatBodyweightRelativeLoad, type RelativeLoadKind } from '@/domain/units/bodyweight-load-labels'
import { translate } from '@/services/i18n/translate'
import type { DraftLoadField } from '@/training-day/set-logger/drafts/draft-types'
import type { EquipmentValuePresenter } from '../../core/value-presenter'
import type { LoadFieldRange } from '../../core/value-rules'
import { noValue } from '../hero-figure'

/** "2 × 20 kg" over the total; null where the entered weight is the whole load. */
function multiItemWeightLabels(input: {
  inputItemCount: number
  total: EquipmentValueLabels | null
  perItem: EquipmentValueLabels | null
  totalWeightLabel: (weight: string) => string
}): { primary: string; secondary: string } | null {
  const { inputItemCount, total, perItem } = input
  if (inputItemCount <= 1 || !perItem) return null
  return {
    primary: `${inputItemCount} × ${perItem.primaryLabel}`,
    secondary: total ? input.totalWeightLabel(total.inlineLabel) : '',
  }
}

export interface WeightText {
  /** In the equipment's unit. */
  primary: string
  /** The same in the lifter's own unit, when that is another. */
  otherUnit: string
  /** Both on one line. */
  inline: string
  /** The total of several entered items. */
  total: string
  /** What each item weighs, when the total was entered. */
  perItem: string
}

export interface WeightChoiceLabel {
  quantity: string
  /** The heading over the choices says "per dumbbell". On a short phone it is only read aloud. */
  isQuantityInHeading: boolean
  primary: string
  secondary: string | null
}

/** The equipment as far as a weight's text depends on it. */
export interface WeighedEquipment {
  inputItemCount: number
  physicalEquipmentCount: number
  loadVisualKind: string | null
  relativeLoad: RelativeLoadKind
  loadField: DraftLoadField
}

function perItemKey(loadVisualKind: string | null) {
  if (loadVisualKind === 'dumbbell') return 'drill.liveDeckPerDumbbell'
  return loadVisualKind === 'kettlebell' ? 'drill.liveDeckPerKettlebell' : 'drill.liveDeckPerItem'
}

/** A weight, or a range of them, in every form that the deck writes. */
export function weightTextOf(
  weight: number | LoadFieldRange | null,
  equipment: WeighedEquipment,
  presenter: EquipmentValuePresenter,
): WeightText | null {
  if (weight === null) return null
  const isSingle = typeof weight === 'number'
  const labelsOf = (kind: 'total' | 'per_item') =>
    isSingle ? presenter.present(weight, kind) : presenter.range(weight.min, weight.max, kind)
  const total = labelsOf('total')
  if (!total) return null

  const perItem = labelsOf('per_item')
  const relative = (text: string) =>
    formatBodyweightRelativeLoad(translate, equipment.relativeLoad, text, isSingle ? weight : weight.max)
  const several = multiItemWeightLabels({
    inputItemCount: equipment.inputItemCount,
    total,
    perItem,
    totalWeightLabel: (text) => translate('drill.liveDeckTotalWeight', { weight: text }),
  })
  if (several) {
    const primary = relative(several.primary)
    return { primary, otherUnit: '', inline: primary, total: several.secondary, perItem: '' }
  }
  return {
    primary: relative(total.primaryLabel),
    otherUnit: total.secondaryLabel ?? '',
    inline: relative(total.inlineLabel),
    total: '',
    perItem:
      perItem && equipment.physicalEquipmentCount > 1
        ? translate(perItemKey(equipment.loadVisualKind), { weight: perItem.inlineLabel })
        : '',
  }
}

export function weightChoiceLabel(
  weight: number,
  equipment: WeighedEquipment,
  presenter: EquipmentValuePresenter,
  isWarmup: boolean,
): WeightChoiceLabel {
  const labels = presenter.present(weight, 'input')
  return {
    quantity: equipment.inputItemCount > 1 ? `${equipment.inputItemCount} ×` : '',
    isQuantityInHeading: !isWarmup && equipment.loadVisualKind === 'dumbbell' && equipment.loadField === 'weight',
    primary: labels?.primaryLabel ?? noValue,
    secondary: labels?.secondaryLabel ?? null,
  }
}
