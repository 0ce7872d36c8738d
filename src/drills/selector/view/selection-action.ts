import { translate } from '@/services/i18n/translate'
import type { SelectorModes } from '../selector-modes'

/** The look of a row's selection button: in variant swap it switches the exercise. */
export function selectionActionProps({ rowAction, variantSwap }: SelectorModes) {
  return {
    actionMode: rowAction,
    selectionActionIcon: variantSwap ? ('swap' as const) : null,
    selectionActionLabel: variantSwap ? translate('drill.changeExercise') : null,
  }
}
