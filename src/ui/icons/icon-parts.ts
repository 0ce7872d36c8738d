import type { IconSlot, IconToneName } from './icon-colours'

export const iconViewBox = '0 0 24 24'

export interface IconPart {
  readonly tag: 'path' | 'circle' | 'rect'
  readonly attrs: Readonly<Record<string, string | number>>
  readonly fill: IconSlot
  readonly stroke: IconSlot
  readonly strokeWidth?: number
}

export interface IconKindDefinition {
  readonly tone: IconToneName
  readonly secondaryTone: IconToneName
  /** Later parts paint over earlier ones. */
  readonly parts: readonly IconPart[]
  /** A plain glyph for buttons and rows: it follows the text colour unless a tone is asked for. */
  readonly control?: true
}

export function iconPath(d: string, fill: IconSlot = 'none', stroke: IconSlot = 'ink', strokeWidth?: number): IconPart {
  return { tag: 'path', attrs: { d }, fill, stroke, strokeWidth }
}

export function iconCircle(
  cx: number,
  cy: number,
  r: number,
  fill: IconSlot = 'accent',
  stroke: IconSlot = 'ink',
  strokeWidth?: number,
): IconPart {
  return { tag: 'circle', attrs: { cx, cy, r }, fill, stroke, strokeWidth }
}

export function iconRect(
  x: number,
  y: number,
  width: number,
  height: number,
  rx: number,
  fill: IconSlot = 'accent',
  stroke: IconSlot = 'ink',
): IconPart {
  return { tag: 'rect', attrs: { x, y, width, height, rx }, fill, stroke }
}

export function inkLine(d: string, width?: number): IconPart {
  return iconPath(d, 'none', 'ink', width)
}

export function paperLine(d: string, width = 1.9): IconPart {
  return iconPath(d, 'none', 'paper', width)
}

/** A cream line with a dark outline. Bare ink vanishes in the dark theme, so lines outside a body are drawn so. */
export function outlinedStroke(d: string): IconPart[] {
  return [inkLine(d, 3.5), paperLine(d, 1.95)]
}

/** The same in colour, with an outline as heavy as that of the shapes around it. */
export function outlinedBand(d: string, slot: IconSlot, width = 2): IconPart[] {
  return [inkLine(d, width + 2.5), iconPath(d, 'none', slot, width)]
}

/** Copies of the parts, with `transform` in place of any they had. */
export function transformParts(parts: readonly IconPart[], transform: string): IconPart[] {
  return parts.map((part) => ({ ...part, attrs: { ...part.attrs, transform } }))
}

export function defineIconKind(
  tone: IconToneName,
  parts: readonly IconPart[],
  secondaryTone: IconToneName = 'amber',
): IconKindDefinition {
  return { tone, secondaryTone, parts }
}

export function controlIcon(d: string): IconKindDefinition {
  return { ...defineIconKind('primary', [iconPath(d, 'none', 'accent', 2.2)]), control: true }
}
