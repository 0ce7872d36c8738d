// Apart from the drafts' stores, so that the app can start without them.
let changes = 0

/** To be called at each change that a page of the wizards or editors would show. */
export function notePlanDraftChange(): void {
  changes += 1
}

/** Grows with every change of a program's or a saved workout's draft. Not reactive. */
export const countPlanDraftChanges = () => changes
