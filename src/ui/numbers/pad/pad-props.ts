import type { PlateGuide } from '../../plates/plate-guide'

export interface TouchNumericPadProps {
  /** "page" is flat, for a pad that belongs to a full-screen step. */
  appearance?: 'sheet' | 'page'
  titleVariant?: 'plain' | 'divider'
  /** Names the pad; only the page appearance shows it. */
  title: string | undefined
  /** What the field shows, to be read aloud after every key. */
  readValue?: () => string
  dismissible?: boolean
  /** Off where the pad stands for as long as its dialog, which then takes the back key and Escape. */
  takesBackKey?: boolean
  disabled?: boolean
  decrementLabel?: string
  incrementLabel?: string
  secondaryDecrementLabel?: string
  secondaryIncrementLabel?: string
  canStepDown?: boolean
  canStepUp?: boolean
  canSecondaryStepDown?: boolean
  showStepButtons?: boolean
  showSecondaryStepButtons?: boolean
  showAdvanceAll?: boolean
  advanceAction?: 'advance' | 'close'
  /** Other controls stand beside the number: Tab closes the pad and goes on to them, and Enter presses what it finds. */
  sharesKeyboard?: boolean
  advanceLabel?: string
  canAdvance?: boolean
  canAdvanceAll?: boolean
  canClear?: boolean
  canBackspace?: boolean
  decimalEnabled?: boolean
  closeLabel?: string
  clearLabel?: string
  plateGuide?: PlateGuide | null
  /** A CSS length. */
  bottomOffset?: string
  zIndexClass?: string
}
