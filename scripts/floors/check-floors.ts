import { readdirSync, readFileSync } from 'node:fs'
import { earlyReadViolation, importViolation } from './floor-rules'

const importPattern = /^(?:import|export|\}).* from '([^']+)'|^import '([^']+)'|\bimport\('([^']+)'\)/
const isChecked = (file: string) =>
  /\.(ts|vue)$/.test(file) && !/\.(test|browser|gallery|fixture)\.|\.d\.ts$/.test(file)

function violationsIn(file: string): string[] {
  return readFileSync(file, 'utf8')
    .split('\n')
    .flatMap((line, index) => {
      const place = `${file}:${index + 1}`
      const specifier = importPattern.exec(line)?.slice(1).find(Boolean)
      const importReason = specifier && importViolation(file, specifier)
      if (importReason) return [`${place} imports '${specifier}': ${importReason}`]
      const readReason = earlyReadViolation(file, line)
      return readReason ? [`${place} reads log.days: ${readReason}`] : []
    })
}

const violations = ['src', 'server']
  .flatMap((root) => readdirSync(root, { recursive: true, encoding: 'utf8' }).map((file) => `${root}/${file}`))
  .map((file) => file.replaceAll('\\', '/'))
  .filter(isChecked)
  .flatMap(violationsIn)

for (const violation of violations) console.error(violation)
process.exitCode = violations.length > 0 ? 1 : 0
