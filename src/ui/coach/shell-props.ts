import type { StyleValue } from 'vue'
import type { IconKind } from '../icons/icon-kinds'
import type { BottomSheetMenuEntries } from '../sheets/bottom-sheet-menu-items'

/** One button of a coach page's header: a pill with a label, a round icon without. */
export interface ShellHeaderAction {
  id: string
  ariaLabel: string
  label?: string
  icon?: IconKind
  iconClass?: string
  /** Replaces the button's look. */
  className?: string
  disabled?: boolean
  /** When not empty the button opens this menu, and the chosen item's id is reported in place of the action's. */
  menuItems?: BottomSheetMenuEntries
}

/** What both coach shells take. */
export interface CoachShellProps {
  imageSrc?: string | null
  /** Wins over the picture. */
  videoSrc?: string | null
  posterSrc?: string | null
  mediaClass?: string
  mediaOverlayClass?: string
  playLabel?: string
  zIndexClass?: string
  /** Fills the host's box in place of the whole screen. */
  embedded?: boolean
  autoplay?: boolean
  initialMuted?: boolean
  panelClass?: string
  panelStyle?: StyleValue
  panelContentClass?: string
  panelScrollMode?: 'default' | 'sheet' | 'peek-sheet'
  peekSheetTopSpacerClass?: string
  playButtonPlacement?: 'overlay' | 'panel' | 'none'
  showClose?: boolean
  closeLabel?: string
  showHeader?: boolean
  showTopGradient?: boolean
  headerActions?: readonly ShellHeaderAction[]
  body?: string
  titleTag?: string
  titleClass?: string
  bodyClass?: string
  containerClass?: string
}

export interface CoachShellSlots {
  /** Over the media, at the top of the page. */
  top?(): unknown
  'card-top'?(): unknown
  badge?(): unknown
  body?(): unknown
  footer?(): unknown
}
