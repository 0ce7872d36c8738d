import { availableParallelism } from 'node:os'
import { defineConfig } from 'vitest/config'
import { BaseSequencer, type TestSpecification } from 'vitest/node'

const pureRules = [
  'src/{domain,locales}/**/*.test.ts',
  'src/planning/!(stores)/**/*.test.ts',
  '{server,catalogue,scripts,tests/planning,tests/simulation}/**/*.test.ts',
]

/** The simulated lives take longest. Begun among the last files, they would end long after all the others. */
class SimulationFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const isSimulation = ({ moduleId }: TestSpecification) => moduleId.endsWith('/simulation.test.ts')
    const sorted = await super.sort(files)
    return [...sorted.filter(isSimulation), ...sorted.filter((file) => !isSimulation(file))]
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: SimulationFirst },
    // A worker that is alone runs all its files in one window, where they trip over each other.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    projects: [
      { extends: './vite.config.ts', test: { name: 'rules', include: pureRules, isolate: false, testTimeout: 60_000 } },
      {
        extends: './vite.config.ts',
        test: {
          name: 'device',
          include: ['{src,tests}/**/*.test.ts'],
          exclude: pureRules,
          environment: './tests/support/device-environment.ts',
          // Each file still gets a window and modules of its own; a process of its own would cost it three seconds.
          pool: 'vmForks',
          setupFiles: 'tests/support/device-setup.ts',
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
          testTimeout: 120_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
        },
      },
    ],
  },
})
