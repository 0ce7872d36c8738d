/**
 * Brings keyboards to a page's top. A screen reader says the main heading, where it would else read the page at length. In a
 * flow of steps that is the step's question, since the title is the same for all of them.
 */
export function focusTop(content: HTMLElement): void {
  const heading = content.querySelector<HTMLElement>('[data-step-heading]') ?? content.querySelector('h1')
  if (heading) heading.tabIndex = -1
  ;(heading ?? content).focus({ preventScroll: true })
}
