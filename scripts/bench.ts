// Prints every figure of bench/ beside its goal. `npm run bench -- backend` runs the files whose name holds that word.
import type { Figure } from '../bench/figures'

const benches = import.meta.glob<() => Figure[] | Promise<Figure[]>>('../bench/*.bench.ts', { import: 'measure' })
const wanted = process.argv[2] ?? ''

function rowOf({ name, value, percentile95, goal, unit }: Figure): string {
  const measured = `${value.toFixed(value < 10 ? 2 : 0)} ${unit}`
  const slowest = percentile95 === undefined ? '' : `95th ${percentile95.toFixed(0)} ${unit}`
  return `  ${name.padEnd(64)}${measured.padStart(11)}${slowest.padStart(14)}${`goal ${goal} ${unit}`.padStart(16)}${value > goal ? '  MISSED' : ''}`
}

for (const [path, load] of Object.entries(benches)) {
  const subject = path.replace(/.*\/|\.bench\.ts$/g, '')
  if (!subject.includes(wanted)) continue
  const measure = await load()
  console.log([subject, ...(await measure()).map(rowOf)].join('\n'))
}
