import { inject, type MaybeRefOrGetter, onBeforeUnmount, onMounted, provide, shallowRef, toValue, watch } from 'vue'
import { finiteOrNull, recordOrEmpty } from '@/domain/basics/unknown-values'
import { routePageContextKey, savedScrollTopKey } from './route-page-context'
import { type ScrollRestore, startScrollRestore } from './scroll-restore'

export interface ScrollRetentionOptions {
  enabled?: MaybeRefOrGetter<boolean>
  /** With another key other content is shown in the container, which then stands at that content's own place. */
  stateKey?: MaybeRefOrGetter<string>
  /** Positions that outlive the page, such as a primary tab's. They are read first. */
  retainedPositions?: () => Map<string, number> | null | undefined
}

/** The one container of most pages. */
export const containerScrollKey = 'containerScroll'

/** Browsers limit how often history state may be written. */
const historySavePauseMs = 120

const historyPositions = {
  get: (key: string) => recordOrEmpty(history.state)[key],
  set: (key: string, value: number) => history.replaceState({ ...recordOrEmpty(history.state), [key]: value }, ''),
  delete(key: string) {
    const { [key]: _cleared, ...state } = recordOrEmpty(history.state)
    history.replaceState(state, '')
  },
}

/** Hiding or detaching a list scrolls it to 0, which is not where the user left it. */
const isShown = (element: HTMLElement) => element.isConnected && element.getClientRects().length > 0

/** Saves a container's scroll position and restores it when the container is mounted again. */
export function useScrollRetention({
  enabled = true,
  stateKey = containerScrollKey,
  retainedPositions,
}: ScrollRetentionOptions = {}) {
  const scrollContainer = shallowRef<HTMLElement | null>(null)
  const page = inject(routePageContextKey, null)
  const positions = page?.scrollPositions ?? historyPositions
  let restore: ScrollRestore | null = null
  let saveTimer: ReturnType<typeof setTimeout> | undefined

  const savedScrollTop = () => finiteOrNull((retainedPositions?.() ?? positions).get(toValue(stateKey)))
  provide(savedScrollTopKey, () => savedScrollTop() ?? 0)

  function setSavedScrollPosition(value: number) {
    clearTimeout(saveTimer)
    restore?.cancelFirstTry()
    retainedPositions?.()?.set(toValue(stateKey), value)
    positions.set(toValue(stateKey), value)
  }

  function clearSavedScrollPosition() {
    clearTimeout(saveTimer)
    retainedPositions?.()?.delete(toValue(stateKey))
    positions.delete(toValue(stateKey))
  }

  function onScroll() {
    const container = scrollContainer.value
    if (!toValue(enabled) || !container || !isShown(container)) return
    const { scrollTop } = container
    if (restore && scrollTop < restore.target - 1) return
    restore?.end()
    if (page) return setSavedScrollPosition(scrollTop)
    clearTimeout(saveTimer)
    saveTimer = setTimeout(() => setSavedScrollPosition(scrollTop), historySavePauseMs)
  }

  function restorePlace() {
    const container = scrollContainer.value
    if (!toValue(enabled) || !container) return
    if (page) container.setAttribute('data-route-scroll-key', toValue(stateKey))
    const saved = savedScrollTop()
    // A new element stands at the top already, and measuring it would lay the page out before its time.
    if (!saved) return
    restore = startScrollRestore(container, saved, () => {
      restore = null
    })
  }

  onMounted(restorePlace)
  watch(
    () => toValue(stateKey),
    () => {
      restore?.end()
      clearTimeout(saveTimer)
      if (toValue(enabled)) scrollContainer.value?.scrollTo({ top: 0, behavior: 'instant' })
      restorePlace()
    },
    { flush: 'post' },
  )

  onBeforeUnmount(() => {
    restore?.end()
    clearTimeout(saveTimer)
  })

  return { scrollContainer, onScroll, setSavedScrollPosition, clearSavedScrollPosition }
}
