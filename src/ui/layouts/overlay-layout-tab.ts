import type { IconKind } from '../icons/icon-kinds'

export interface OverlayLayoutTab {
  id: string
  label: string
  icon?: IconKind
  /** 0 is shown too. */
  badge?: number | string | null
  /** Tabs only. */
  class?: string
}
