import type { CSSProperties } from 'vue'
import { roundTo } from '@/domain/basics/numbers'
import type { PlateGuideLayout } from '@/domain/catalog/equipment-catalog'
import { plateStackOffset, plateStackStyle } from './plate-stack'

/** The plates of one weight on one end. */
export interface PlateGroup {
  label: string
  count: number
  /** 0 to 1. */
  relativeSize: number
}

export type PlateHeightMode = 'compact' | 'natural'

interface PlacedPlate {
  label: string
  style: CSSProperties
}

export interface BarDrawing {
  /** The box of the bar's picture; null for a landmine, which has a drawing of its own. */
  barStyle: CSSProperties | null
  hasLengthBreak: boolean
  plates: PlacedPlate[]
}

/** In percent of the whole picture. A height of null is the bar picture's own. */
const barBoxes = {
  standard_bar: { left: 8, top: 40, width: 84, height: 20, collar: 23.5, hasLengthBreak: true },
  curved_bar: { left: 16, top: 38, width: 68, height: 24, collar: 28, hasLengthBreak: true },
  hex_bar: { left: 16, top: 14, width: 68, height: 72, collar: 32, hasLengthBreak: false },
  compact_bar: { left: 16, top: 32, width: 68, height: 36, collar: 35.5, hasLengthBreak: false },
  smith_machine: { left: 16, top: 50, width: 68, height: null, collar: 27, hasLengthBreak: true },
} as const
const landmineSleeve = { start: 28.5, span: 71 }
const plateHeights = { compact: { least: 38, range: 40 }, natural: { least: 58, range: 36 } }

const percent = (value: number) => `${roundTo(value, 4)}%`

/** One entry for each plate of the groups, in their order. */
export function expandPlates<Group extends PlateGroup>(groups: readonly Group[]): Group[] {
  return groups.flatMap((group) => Array.from({ length: group.count }, () => group))
}

export function plateHeightPercent(relativeSize: number, mode: PlateHeightMode): number {
  return Math.round(plateHeights[mode].least + plateHeights[mode].range * relativeSize)
}

export function layOutBar(layout: PlateGuideLayout, groups: readonly PlateGroup[], mode: PlateHeightMode): BarDrawing {
  const plates = expandPlates(groups)
  const placeAll = (span: number, placeOf: (index: number) => CSSProperties): PlacedPlate[] =>
    plates.map(({ label, relativeSize }, index) => ({
      label,
      style: {
        ...plateStackStyle(plates.length, span),
        height: percent(plateHeightPercent(relativeSize, mode)),
        ...placeOf(index),
      },
    }))
  const along = (start: number, places: number) => `calc(${percent(start)} + ${plateStackOffset(places)})`

  if (layout === 'landmine') {
    const { start, span } = landmineSleeve
    const placed = placeAll(span, (index) => ({ left: along(start, plates.length - 1 - index), zIndex: 12 + index }))
    return { barStyle: null, hasLengthBreak: false, plates: placed }
  }

  // The more plates, the shorter the bar is drawn, to leave them room at its ends.
  const scale = Math.max(0.5, 0.9 - 0.06 * plates.length)
  const scaled = (position: number) => 50 + (position - 50) * scale
  const box = barBoxes[layout]
  const collar = scaled(box.collar)
  const placeEnd = (measuredFrom: 'left' | 'right') =>
    placeAll(collar - 0.5, (index) => ({ [measuredFrom]: along(100 - collar, index), zIndex: 10 - index }))

  return {
    barStyle: {
      left: percent(scaled(box.left)),
      top: percent(box.top),
      width: percent(box.width * scale),
      ...(box.height === null ? { translate: '0 -43%' } : { height: percent(box.height) }),
    },
    hasLengthBreak: box.hasLengthBreak,
    plates: [...placeEnd('right'), ...placeEnd('left')],
  }
}
