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
