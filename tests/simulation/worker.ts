// Lives each life that `simulate.ts` asks for, and answers with its report, or with null when all held.
import { loadApp } from './app/app-bundle'
import type { Life } from './life-plan'
import { reportOnLife } from './shrink'

export interface WorkerAnswer {
  report: string | null
}

const startApp = await loadApp()
const answer = (message: WorkerAnswer) => process.send?.(message)

process.on('message', async (life: Life) => answer({ report: await reportOnLife(startApp, life) }))
process.on('disconnect', () => process.exit())
answer({ report: null })
