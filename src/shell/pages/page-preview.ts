/** A copy of a page's content that can't be reached, plays nothing and disturbs no live page. */
export function takePreview(content: HTMLElement): HTMLElement {
  const copy = document.importNode(content, true)
  copy.inert = true
  copy.setAttribute('aria-hidden', 'true')
  copy.classList.remove('tovrik-route-content')
  for (const media of copy.querySelectorAll('video, audio')) {
    media.removeAttribute('autoplay')
    media.setAttribute('preload', 'none')
  }
  // A checked radio button would uncheck its namesake on the live page.
  for (const radio of copy.querySelectorAll('input[type="radio"]')) radio.removeAttribute('name')
  return copy
}

/** Elements forget their scroll position when they are copied or detached. */
export function attachPreview(host: HTMLElement, preview: HTMLElement, scrollTops: ReadonlyMap<string, number>): void {
  host.replaceChildren(preview)
  for (const area of preview.querySelectorAll<HTMLElement>('[data-route-scroll-key]')) {
    area.scrollTop = scrollTops.get(area.dataset.routeScrollKey ?? '') ?? 0
  }
}
