import { execFileSync } from 'node:child_process'
import { availableParallelism } from 'node:os'

/**
 * Keeps this worker and the browser that it starts on one processor core. A browser's processes wake each other all the time,
 * which costs a fifth more across cores, and most of all on a virtual machine. Without the command nothing changes.
 */
export function stayOnOneCore(): void {
  const core = (Number(process.env.VITEST_POOL_ID) - 1) % availableParallelism()
  try {
    execFileSync('taskset', ['-acp', `${core}`, `${process.pid}`], { stdio: 'ignore' })
  } catch {}
}
