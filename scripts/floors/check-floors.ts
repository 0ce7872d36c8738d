import { readdirSync, readFileSync } from 'node:fs'
import { importViolation } from './floor-rules'

const importPattern = /^(?:import|export|\}).* from '([^']+)'|^import '([^']+)'|\bimport\('([^']+)'\)/
const isChecked = (file: string) =>
  /\.(ts|vue)$/.test(file) && !/\.(test|browser|gallery|fixture)\.|\.d\.ts$/.test(file)

function violationsIn(file: string): string[] {
  return readFileSync(file, 'utf8')
    .split('\n')
    .flatMap((line, index) => {
      const specifier = importPattern.exec(line)?.slice(1).find(Boolean)
      const reason = specifier && importViolation(file, specifier)
      return reason ? [`${file}:${index + 1} imports '${specifier}': ${reason}`] : []
    })
}

const violations = ['src', 'server']
  .flatMap((root) => readdirSync(root, { recursive: true, encoding: 'utf8' }).map((file) => `${root}/${file}`))
  .map((file) => file.replaceAll('\\', '/'))
  .filter(isChecked)
  .flatMap(violationsIn)

for (const violation of violations) console.error(violation)
process.exitCode = violations.length > 0 ? 1 : 0
