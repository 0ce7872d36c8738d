import type { Router } from 'vue-router'

const undoings = new WeakMap<Router, Promise<void>>()

/** To be called when a step back was refused. `undone` resolves when the browser has moved forward again. */
export function noteRefusedStepBack(router: Router, undone: Promise<void>): void {
  undoings.set(router, undone)
}

/** Until this has resolved, the browser stands an entry before the page in view. */
export async function refusedStepBackUndone(router: Router): Promise<void> {
  // An overlay that leaves its page as it closes asks before the press that closes it counts as refused.
  await null
  await undoings.get(router)
}
