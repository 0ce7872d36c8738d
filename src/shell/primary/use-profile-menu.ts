import { ref, watch } from 'vue'
import { type RouteLocationGeneric, useRoute, useRouter } from 'vue-router'
import { firstQueryValue } from '@/services/route-context/query-values'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import { finishFlowOverPrevious } from '../navigation/finish-flow'
import { ignoringFailure } from '../navigation/ignoring-failure'
import { withoutOverlay } from '../navigation/primary-tabs'
import { pushRoute, returnToPreviousOrReplace } from '../navigation/route-moves'

const asksForMenu = (route: RouteLocationGeneric) => firstQueryValue(route.query.overlay) === 'menu'

/**
 * Whether the profile menu is open. The address says so, and opening it adds a history entry.
 * A menu that can't change the address is still opened or closed, so there is nothing to tell.
 */
export function useProfileMenu() {
  const router = useRouter()
  const route = useRoute()
  const isOpen = ref(false)

  function open() {
    if (asksForMenu(route)) isOpen.value = true
    const { path, query, hash } = route
    void ignoringFailure(pushRoute(router, { path, query: { ...query, overlay: 'menu' }, hash }))
  }

  async function closeThrough(leave: typeof returnToPreviousOrReplace) {
    // The history moves late, and a second tap meanwhile would take a second step back.
    if (!isOpen.value) return
    isOpen.value = false
    await ignoringFailure(leave(router, withoutOverlay(route)))
  }

  const close = () => closeThrough(returnToPreviousOrReplace)

  /** A move through the history has taken the menu out of the address already, and is let through. */
  function takeBackPress(): boolean {
    if (!asksForMenu(router.resolve(router.options.history.location))) return false
    void close()
    return true
  }

  watch(
    () => asksForMenu(route),
    (isAsked) => {
      isOpen.value = isAsked
    },
    { immediate: true },
  )
  watch(isOpen, (isShown, _wasShown, onCleanup) => isShown && onCleanup(pushOverlayBackHandler(takeBackPress)), {
    immediate: true,
  })

  return {
    isOpen,
    close,
    toggle: () => (isOpen.value ? close() : open()),
    /**
     * Resolves once another navigation can follow. The menu's entry is gone by then, or the page would stand in the history
     * twice, and a later step back would seem to do nothing.
     */
    closeInPlace: () => closeThrough(finishFlowOverPrevious),
  }
}
