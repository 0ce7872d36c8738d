import { nextTick } from 'vue'

/** For a control that goes or is disabled once it is used: after the render, a focus that was lost moves to the target. */
export async function recoverFocus(findTarget: () => HTMLElement | null | undefined): Promise<void> {
  await nextTick()
  if (document.activeElement?.matches('body, :disabled')) findTarget()?.focus({ preventScroll: true })
}
