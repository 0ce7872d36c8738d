import { defineConfig } from 'vitest/config'
import { BaseSequencer, type TestSpecification } from 'vitest/node'

const pureRules = [
  'src/{domain,locales}/**/*.test.ts',
  'src/planning/!(stores)/**/*.test.ts',
  '{server,catalogue,scripts,tests/lifters,tests/planning,tests/simulation}/**/*.test.ts',
]

/** Short files that take long. Begun among the last, as the size suggests, they would end long after all the others. */
const longRuns = ['/simulation.test.ts', '/lifters.test.ts', '/languages.browser.ts', '/sets-and-targets.browser.ts']

class LongRunsFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const isLongRun = ({ moduleId }: TestSpecification) => longRuns.some((name) => moduleId.endsWith(name))
    const sorted = await super.sort(files)
    return [...sorted.filter(isLongRun), ...sorted.filter((file) => !isLongRun(file))]
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongRunsFirst },
    projects: [
      { extends: './vite.config.ts', test: { name: 'rules', include: pureRules, isolate: false, testTimeout: 60_000 } },
      {
        extends: './vite.config.ts',
        test: {
          name: 'device',
          include: ['{src,tests}/**/*.test.ts'],
          exclude: pureRules,
          environment: './tests/support/device-environment.ts',
          // The set-up puts away what the file before has left, at half the price of a window for each.
          isolate: false,
          setupFiles: 'tests/support/device-setup.ts',
          // The sign-in client remembers the address that it was set up for. Only inlined modules load afresh.
          server: { deps: { inline: [/@firebase/] } },
          testTimeout: 60_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
        },
      },
      {
        extends: './vite.config.ts',
        test: {
          name: 'journeys',
          include: ['tests/**/*.browser.ts'],
          globalSetup: 'tests/support/journey-servers.ts',
          setupFiles: 'tests/support/journey-setup.ts',
          // A journey's state lives in its browser, and loading the driver anew would cost each file two seconds.
          isolate: false,
          // The driver would watch each of the six hundred files that the service worker stores.
          env: { PLAYWRIGHT_DISABLE_SERVICE_WORKER_NETWORK: '1' },
          // These end what hangs. Beside other work, a journey of one minute has taken two.
          testTimeout: 300_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
    ],
  },
})
