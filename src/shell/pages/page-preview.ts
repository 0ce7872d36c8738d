/** Makes a page's content unreachable and silent, so that it disturbs no live page. */
export function makeInert(content: HTMLElement): HTMLElement {
  content.inert = true
  content.setAttribute('aria-hidden', 'true')
  content.classList.remove('tovrik-route-content')
  for (const media of content.querySelectorAll<HTMLMediaElement>('video, audio')) {
    media.removeAttribute('autoplay')
    media.setAttribute('preload', 'none')
    if (!media.paused) media.pause()
  }
  // A checked radio button would uncheck its namesake on the live page.
  for (const radio of content.querySelectorAll('input[type="radio"]')) radio.removeAttribute('name')
  return content
}

export function takePreview(content: HTMLElement): HTMLElement {
  return makeInert(document.importNode(content, true))
}

/** Elements forget their scroll position when they are copied or detached. */
export function attachPreview(host: HTMLElement, preview: HTMLElement, scrollTops: ReadonlyMap<string, number>): void {
  host.replaceChildren(makeInert(preview))
  for (const area of preview.querySelectorAll<HTMLElement>('[data-route-scroll-key]')) {
    const top = scrollTops.get(area.dataset.routeScrollKey ?? '')
    if (top) area.scrollTop = top
  }
}

/** Tells what lies at a point of a page or its copy: by its place in the tree, and by the words of its control. */
export function signAt(x: number, y: number): string | null {
  const element = document.elementFromPoint(x, y)
  if (!element) return null
  const places: number[] = []
  for (let part = element; part.parentElement; part = part.parentElement) {
    if (part.parentElement.matches('[data-tovrik-page], .tovrik-route-preview')) break
    places.push([...part.parentElement.children].indexOf(part))
  }
  return `${places} ${(element.closest('a, button') ?? element).textContent}`
}

/** The browser finds nothing at a point of an inert copy, so the copies in `root` are not inert meanwhile. */
export function signOnCopyAt(root: HTMLElement, x: number, y: number): string | null {
  const copies = root.querySelectorAll<HTMLElement>(
    '[data-tovrik-page] > [inert], [data-tovrik-page] > .tovrik-route-preview > [inert]',
  )
  for (const copy of copies) copy.inert = false
  const sign = signAt(x, y)
  for (const copy of copies) copy.inert = true
  return sign
}
