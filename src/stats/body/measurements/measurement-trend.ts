export const trendBox = { width: 320, height: 136, gridLines: [20, 68, 116] } as const

const side = 8
const edge = 12
const shownEntries = 12
const narrowestSpan = 0.1

/** Where the newest measurements stand, given newest first; the oldest of them is the leftmost. */
export function placeTrendPoints(values: readonly number[]): { x: number; y: number }[] {
  const shown = values.slice(0, shownEntries).reverse()
  const highest = Math.max(...shown)
  const span = Math.max(narrowestSpan, highest - Math.min(...shown))
  const step = (trendBox.width - 2 * side) / Math.max(1, shown.length - 1)
  return shown.map((value, index) => ({
    x: side + step * index,
    y: edge + ((highest - value) / span) * (trendBox.height - 2 * edge),
  }))
}
