/*
 * Checks that a click held by holdTaps comes through only if the button still says the same,
 * digits aside, once the wait ends.
 */
import { expect, test, vi } from 'vitest'
import { holdTaps } from './use-diary-turn'

// No named action matches ui-surface, so its words are undefined both times and count as
// unchanged.
test.each([
  ['happens once the tab has caught up', 'ui-btn', 'Start work set 3', 1],
  ['is dropped where the button does something else by then', 'ui-btn', 'End workout', 0],
  ['is dropped where a switch in the header has been turned', 'ui-icon-btn', 'Train freely', 0],
  ['opens a card that tells something else by then', 'ui-surface', 'Workout in progress', 1],
])('a tap on what the tab showed before %s', async (_, look, textAfter, presses) => {
  document.body.innerHTML = `<button class="${look}"><span>Start work set 2</span></button>`
  const [button, label] = document.querySelectorAll<HTMLElement>('button, span')
  const press = vi.fn()
  button?.addEventListener('click', press)

  holdTaps(Promise.resolve())
  label?.click()
  expect(press).not.toHaveBeenCalled()
  if (label) label.textContent = textAfter
  // The replay hangs on promise callbacks, which all run before this timer.
  await new Promise((resolve) => setTimeout(resolve))
  expect(press).toHaveBeenCalledTimes(presses)
})
