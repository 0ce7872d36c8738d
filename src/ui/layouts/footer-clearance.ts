import type { CSSProperties } from 'vue'

export type FooterMode = 'flow' | 'fixed' | 'none'

/**
 * The bottom space of a page's scroll area. A measured occlusion, 0 included, replaces the padding:
 * the page then ends its content with a spacer of that height.
 */
export function footerClearanceStyle(occlusionPx: number | null, hasFixedFooter: boolean): CSSProperties {
  if (occlusionPx !== null) return { scrollPaddingBottom: `${occlusionPx}px` }
  return { paddingBottom: hasFixedFooter ? 'calc(5.5rem + var(--bottom-surface-safe-inset))' : '1rem' }
}
