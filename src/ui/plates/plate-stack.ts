import type { CSSProperties } from 'vue'

export const plateVisualStyle = {
  '--plate-visual-width': 'clamp(26px, 7.5vw, 40px)',
  '--plate-stack-gap': '0.5px',
} as const

const wholeAtLeast = (minimum: number, value: number) =>
  Number.isFinite(value) ? Math.max(minimum, Math.floor(value)) : minimum

/** Plates stand side by side at their own width while they fit into `span` percent; beyond that they share it. */
export function plateStackStyle(count: number, span: number): CSSProperties {
  const share = (Number.isFinite(span) ? Math.max(0, span) : 0) / wholeAtLeast(1, count)
  return {
    '--plate-stack-step': `min(var(--plate-visual-width) + var(--plate-stack-gap), ${share}%)`,
    '--plate-visual-width-cap': 'max(0px, var(--plate-stack-step) - var(--plate-stack-gap))',
  }
}

/** The CSS length of `places` steps along the stack. */
export function plateStackOffset(places: number): string {
  return `calc(${wholeAtLeast(0, places)} * var(--plate-stack-step))`
}
