// The steps of a wizard are pages of their own, so this outlives their components.
const requestedUrls = new Set<string>()

/** Fetches pictures before they are shown, each of them once. */
export function preloadPictures(
  urls: readonly (string | null)[],
  fetchPriority: 'high' | 'low' | 'auto' = 'auto',
): void {
  for (const src of urls) {
    if (!src || requestedUrls.has(src)) continue
    requestedUrls.add(src)
    Object.assign(new Image(), { fetchPriority, src })
  }
}
