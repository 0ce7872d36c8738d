import { findingsOf } from './findings'
import type { LifterName } from './kinds'
import { train } from './train'

export interface TrainingJob {
  name: LifterName
  weeks: number
  seed: number
}

process.on('message', ({ name, weeks, seed }: TrainingJob) => {
  process.send?.(findingsOf(train(name, weeks, seed)))
})
// The development server behind it would stay open.
process.on('disconnect', () => process.exit())
