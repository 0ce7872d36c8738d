// Everything that must hold before a change lands. `node scripts/check.mjs lint types` runs only those groups, and
// `node scripts/check.mjs journeys tests/home` only the journeys of that folder.
import { spawn } from 'node:child_process'
import { readFileSync, rmSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
const total = { passed: 0, failed: 0 }
const paths = process.argv.slice(2).filter((argument) => argument.includes('/'))

/** Runs one step, and shows its output only when it fails. */
function step(name, command, environment = {}) {
  const started = Date.now()
  const child = spawn(process.execPath, command.split(' '), {
    env: { ...process.env, FORCE_COLOR: undefined, NO_COLOR: '1', ...environment },
  })
  const output = []
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (part) => output.push(part))
  return new Promise((done) => {
    child.on('close', (code) => {
      console.log(`${code === 0 ? 'ok' : 'FAILED'} ${name} (${((Date.now() - started) / 1000).toFixed(1)} s)`)
      if (code !== 0) console.log(Buffer.concat(output).toString().trim())
      done(code === 0)
    })
  })
}

function countTests(reportFile) {
  try {
    const report = JSON.parse(readFileSync(reportFile, 'utf8'))
    total.passed += report.numPassedTests
    total.failed += report.numFailedTests
  } catch {
    // A run that broke off has no report; it has failed as a step.
  }
}

async function tests(name, options) {
  const reportFile = `.build/${name.replaceAll(' ', '-')}-report.json`
  rmSync(reportFile, { force: true })
  const reporters = `--reporter=dot --reporter=json --outputFile.json=${reportFile} --silent=passed-only`
  const hasPassed = await step(name, `node_modules/vitest/vitest.mjs run ${[options, reporters, ...paths].join(' ')}`)
  countTests(reportFile)
  return hasPassed
}

const all = async (steps) => (await Promise.all(steps)).every(Boolean)

// These builds keep the framework's warnings, which fail a journey.
const build = (mode) =>
  step(`build for ${mode}`, `node_modules/vite/bin/vite.js build --mode ${mode}`, { NODE_ENV: 'development' })

const groups = {
  lint: () =>
    all([
      step('format and lint', 'node_modules/@biomejs/biome/bin/biome check --error-on-warnings'),
      step('floors', 'scripts/run.mjs scripts/floors/check-floors.ts'),
      step('unread members and unheard events', 'scripts/find-unread.mjs'),
      step('unused code', 'node_modules/knip/bin/knip.js --no-progress --treat-config-hints-as-errors'),
    ]),
  // What it learns of unchanged files speeds up the next run.
  types: () =>
    step(
      'types',
      '--max-semi-space-size=256 node_modules/vue-tsc/bin/vue-tsc.js --noEmit --incremental --tsBuildInfoFile .build/types.tsbuildinfo',
    ),
  unit: async () => {
    await isBuilt
    return tests('unit tests', '--project rules --project device --maxWorkers=40%')
  },
  journeys: async () => (await isBuilt) && tests('journeys', '--project journeys --maxWorkers=90%'),
}

const named = process.argv.slice(2).filter((argument) => !paths.includes(argument))
const wanted = named.length > 0 ? named : Object.keys(groups)
const unknown = wanted.find((name) => !(name in groups))
if (unknown) throw new Error(`No checks are called "${unknown}". There are: ${Object.keys(groups).join(', ')}.`)

// The journeys take longest, so no other tests hold up the builds that they need.
const isBuilt = wanted.includes('journeys') ? all([build('journeys'), build('gallery')]) : true
const hasPassed = await all(wanted.map((name) => groups[name]()))
console.log(`${total.passed} passed, ${hasPassed ? 0 : Math.max(1, total.failed)} failed`)
process.exit(hasPassed ? 0 : 1)
