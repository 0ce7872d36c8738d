// Fetches and decodes the body figure while the app's code is still on its way, on the pages that show it first.
declare global {
  /** Nothing reads these: they keep the decoded pictures alive until the app shows them. */
  interface Window {
    __tovrikMusclePersonWarmup?: HTMLImageElement[]
    __tovrikWorkoutSummaryBackgroundWarmup?: HTMLImageElement
  }
}

function warmUp(address: string): HTMLImageElement {
  const image = new Image()
  image.decoding = 'sync'
  image.fetchPriority = 'high'
  image.src = address
  image.decode().catch(() => {})
  return image
}

function figureStems(variant: string | null, path: string): string[] {
  if (variant === 'male') return ['tovrikman']
  if (variant === 'female') return ['tovrikwoman']
  // Who comes to the front door without a stored figure is new, and sees the welcome first.
  return path === '/' ? [] : ['tovrikman', 'tovrikwoman']
}

function warmUpPage(path: string): void {
  const isSummary = path.startsWith('/training/summary/')
  if (path !== '/' && path !== '/training' && !isSummary) return
  let variant: string | null
  try {
    variant = localStorage.getItem('korvu-muscle-person-body-variant')
  } catch (error) {
    console.warn('[muscle-person-warmup] Unable to read preferred body variant', error)
    return
  }
  window.__tovrikMusclePersonWarmup = figureStems(variant, path).flatMap((stem) =>
    ['front', 'back'].map((side) => warmUp(`/logo/${stem}-${side}.webp`)),
  )
  const backdrop = document.head.querySelector<HTMLLinkElement>('link[as="image"][href*="workout-summary-gym-modern"]')
  if (isSummary && backdrop) window.__tovrikWorkoutSummaryBackgroundWarmup = warmUp(backdrop.href)
}

warmUpPage(location.pathname.replace(/\/+$/, '') || '/')

export {}
