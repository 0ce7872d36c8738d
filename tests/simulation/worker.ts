// Lives each seed that `simulate.ts` sends, and answers with its report, or with null when all held.
import { loadApp } from './app/app-bundle'
import { reportOnLife } from './shrink'

export interface WorkerAnswer {
  report: string | null
}

const startApp = await loadApp()
const answer = (message: WorkerAnswer) => process.send?.(message)

process.on('message', async (seed: number) => answer({ report: await reportOnLife(startApp, { seed }) }))
process.on('disconnect', () => process.exit())
answer({ report: null })
