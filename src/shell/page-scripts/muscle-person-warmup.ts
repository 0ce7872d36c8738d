// Gets ready what the first screen needs while the app's code is still on its way: above all the body figure.
import { homePreloadsId } from '../worker/shell-urls'

declare global {
  /** Nothing reads it: it keeps the decoded pictures alive until the app shows them. */
  interface Window {
    __tovrikMusclePersonWarmup?: HTMLImageElement[]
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

/** By the stored name of `cacheOwnerKey`. */
const hasDiary = () => localStorage.getItem('korvu-cache-uid') !== null

function figureStems(variant: string | null, path: string): string[] {
  if (variant === 'male') return ['tovrikman']
  if (variant === 'female') return ['tovrikwoman']
  // Who comes to the front door without a stored figure is new, and sees the welcome first. So does who has no diary here.
  return path === '/' || !hasDiary() ? [] : ['tovrikman', 'tovrikwoman']
}

function warmUpPage(path: string): void {
  if (path !== '/' && path !== '/training' && !path.startsWith('/training/summary/')) return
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
}

/** Where a diary lies on the device, the training root is fetched and compiled beside the main script, not after it. */
function preloadHomeScreen(path: string): void {
  const preloads = document.getElementById(homePreloadsId)
  if (!(preloads instanceof HTMLTemplateElement) || (path !== '/' && !path.startsWith('/training'))) return
  try {
    if (hasDiary()) document.head.append(preloads.content)
  } catch {
    // Without storage there is no diary.
  }
}

/**
 * The first use of `Intl` has the browser go through all its locales, a seventh of a second on a slow phone. What it
 * learns holds for every thread, so another one is sent ahead.
 */
function warmUpLocaleData(): void {
  const script = "new Intl.Collator('en'); new Intl.DateTimeFormat('en-US', { hour: 'numeric' }).format(); close()"
  try {
    // Left alone, an error in the worker would be raised in the page, and reported as a fault of the app.
    new Worker(`data:text/javascript,${encodeURIComponent(script)}`).onerror = (event) => event.preventDefault()
  } catch {
    // A web view that refuses such a worker reads the locales at their first use.
  }
}

const path = location.pathname.replace(/\/+$/, '') || '/'
preloadHomeScreen(path)
warmUpPage(path)
warmUpLocaleData()
