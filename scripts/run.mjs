// Runs any TypeScript file of the project: node scripts/run.mjs scripts/bench.ts
import { resolve } from 'node:path'
import { fileURLToPath } from 'node:url'
import { createRunnableDevEnvironment, resolveConfig } from 'vite'

const [file] = process.argv.splice(2, 1)
if (!file) throw new Error('Name the file to run.')

const config = await resolveConfig(
  {
    configFile: false,
    envDir: false,
    resolve: { alias: { '@': fileURLToPath(new URL('../src', import.meta.url)) } },
    environments: { script: { consumer: 'server', dev: { moduleRunnerTransform: true }, resolve: { external: true } } },
  },
  'serve',
)
// The environment stays open: a script may import more while it runs.
const environment = createRunnableDevEnvironment('script', config, { runnerOptions: { hmr: false }, hot: false })
await environment.init()
await environment.runner.import(resolve(file))
