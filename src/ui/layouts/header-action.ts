import type { IconKind, ProductIconKind } from '../icons/icon-kinds'
import type { BottomSheetMenuEntries } from '../sheets/bottom-sheet-menu-items'

/** One button of a page header. */
export interface HeaderAction {
  id: string
  label?: string
  /** The accessible name and tooltip; falls back to `label`, then to `id`. */
  ariaLabel?: string
  /** A look only: the name says what a press does, so a pressed state would say the opposite. */
  isOn?: boolean
  disabled?: boolean
  icon?: IconKind
  /** Wins over `icon`. */
  tovrikIcon?: IconKind
  productIcon?: ProductIconKind
  productIconFramed?: boolean
  productIconSlashed?: boolean
  /** A small badge at the top right of the product icon. */
  productIconAccent?: IconKind
  imageSrc?: string
  imageAlt?: string
  /** When not empty the button opens this menu, and the chosen item's id is reported in place of the action's. */
  menuItems?: BottomSheetMenuEntries
  /** Shows on large screens only, or on phones only. */
  only?: 'wide' | 'narrow'
  iconClass?: string
  labelClass?: string
}
