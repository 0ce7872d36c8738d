import { highMarginRir, rirScale, warmupRir } from '@/domain/sets/rir-scale'
import type { IconTone } from '@/ui/icons/icon-colours'
import type { IconKind } from '@/ui/icons/icon-kinds'

/** A further answer beside the RIR values, such as "Not sure". */
export interface RirLeadingOption {
  id: string
  label: string
  icon?: IconKind
  iconTone?: IconTone
  iconClass?: string
  buttonClass?: string
  selected?: boolean
  narrow?: boolean
  fullWidth?: boolean
  /** Stands among the RIR values, and not in the row above them. */
  inlineWithRir?: boolean
}

export interface RirGridOptions {
  leadingOptions?: readonly RirLeadingOption[]
  /** RIR 2 is twice as wide as its neighbours. */
  expandRirTwo?: boolean
  compact?: boolean
  compactColumns?: 3 | 4
  compactPairInlineWithWarmup?: boolean
  compactRirKeypadLayout?: boolean
}

export interface RirOptionCell {
  option: RirLeadingOption
  span: number
}

export type RirGridCell = RirOptionCell | { rir: number; span: number }

const keypadOrder = [4, highMarginRir, warmupRir, 0, 1, 2, 3]
const scaleOrder = rirScale.map(({ value }) => value)

export function rirTopRowLayout(leadingOptions: readonly RirLeadingOption[]): {
  columns: number
  cells: RirOptionCell[]
} {
  const options = leadingOptions.filter((option) => !option.inlineWithRir)
  const columns = options.some((option) => option.narrow) ? 3 : 2
  const spanOf = ({ fullWidth, narrow }: RirLeadingOption) => {
    if (fullWidth) return columns
    return narrow || columns === 2 ? 1 : 2
  }
  return { columns, cells: options.map((option) => ({ option, span: spanOf(option) })) }
}

export function rirGridLayout({
  leadingOptions = [],
  expandRirTwo,
  compact,
  compactColumns = 4,
  compactPairInlineWithWarmup,
  compactRirKeypadLayout,
}: RirGridOptions): { columns: number; cells: RirGridCell[] } {
  const inline = leadingOptions.filter((option) => option.inlineWithRir)
  const inlineCells = (span: number) => inline.map((option) => ({ option, span }))

  if (compact && compactPairInlineWithWarmup) {
    const others = scaleOrder.filter((rir) => rir !== warmupRir).map((rir) => ({ rir, span: 2 }))
    return { columns: 6, cells: [{ rir: warmupRir, span: 4 }, ...inlineCells(2), ...others] }
  }
  const columns = compact ? compactColumns : 2
  if (columns === 4 && compactRirKeypadLayout) {
    // The keys keep their places, so further answers come under them.
    const keys = keypadOrder.map((rir) => ({ rir, span: rir === warmupRir ? 2 : 1 }))
    return { columns, cells: [...keys, ...inlineCells(1)] }
  }
  const isWide = (rir: number) => rir === warmupRir || (expandRirTwo && rir === 2)
  return { columns, cells: [...inlineCells(1), ...scaleOrder.map((rir) => ({ rir, span: isWide(rir) ? 2 : 1 }))] }
}
