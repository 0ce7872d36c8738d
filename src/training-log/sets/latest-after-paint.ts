import { afterPaint } from '@/services/after-paint'
import { captureLogGeneration, type TrainingLogState } from '../store/training-log-state'

type Work = () => void

const waitingByState = new WeakMap<TrainingLogState, Map<string, Work>>()

/** Runs `work` once the next frame is on the screen, unless newer work of the same key or a reset comes first. */
export function runAfterPaint(state: TrainingLogState, key: string, work: Work): void {
  const waiting = waitingByState.get(state) ?? new Map<string, Work>()
  waitingByState.set(state, waiting)
  const isSameLog = captureLogGeneration(state)
  const run = () => {
    if (waiting.get(key) !== run) return
    waiting.delete(key)
    if (isSameLog()) work()
  }
  waiting.set(key, run)
  afterPaint(run)
}

export function cancelAfterPaint(state: TrainingLogState, key: string): void {
  waitingByState.get(state)?.delete(key)
}
