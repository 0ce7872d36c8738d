// Prints every figure of bench/ beside its goal. `npm run bench -- backend` runs the files whose name holds that word.
import { spawnSync } from 'node:child_process'
import type { Figure } from '../bench/figures'

const benches = import.meta.glob<() => Figure[] | Promise<Figure[]>>('../bench/*.bench.ts', { import: 'measure' })
const wanted = process.argv[2] ?? ''

function rowOf({ name, value, percentile95, goal, unit }: Figure): string {
  const measured = `${value.toFixed(value < 10 ? 2 : unit === 'kB' ? 1 : 0)} ${unit}`
  const slowest = percentile95 === undefined ? '' : `95th ${percentile95.toFixed(0)} ${unit}`
  return `  ${name.padEnd(64)}${measured.padStart(11)}${slowest.padStart(14)}${`goal ${goal} ${unit}`.padStart(16)}${value > goal ? '  MISSED' : ''}`
}

const subjectOf = (path: string) => path.replace(/.*\/|\.bench\.ts$/g, '')
const chosen = Object.entries(benches).filter(([path]) => subjectOf(path).includes(wanted))

for (const [path, load] of chosen) {
  if (chosen.length === 1) {
    const measure = await load()
    console.log([subjectOf(path), ...(await measure()).map(rowOf)].join('\n'))
  } else {
    // In a process of its own, a file meets neither the storage nor the heap of the one before.
    const command = ['scripts/run.mjs', 'scripts/bench.ts', subjectOf(path)]
    if (spawnSync(process.execPath, command, { stdio: 'inherit' }).status !== 0) process.exitCode = 1
  }
}
