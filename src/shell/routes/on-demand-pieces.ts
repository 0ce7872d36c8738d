// A new release's worker drops the pieces of the old one, which an open page may still ask for outside any navigation.
import { type Component, type ComputedRef, computed, defineAsyncComponent, defineComponent, type Ref } from 'vue'
import { type Portion, withMessages } from '@/services/i18n/message-loading'
import { useEventListener } from '@/services/scoped-effects'
import { isCuredByReload } from './route-import-recovery'

const markerKey = 'tovrik.reloaded-release.v1'

/** Reloads the page for a piece that could not be fetched, once for each release. False when it doesn't. */
export function reloadForMissingPiece(error: unknown): boolean {
  // The name of a built file holds the hash of its content, and this one names all the screens.
  const release = import.meta.url
  try {
    if (!isCuredByReload(error) || sessionStorage.getItem(markerKey) === release) return false
    sessionStorage.setItem(markerKey, release)
  } catch {
    return false // without the marker nothing would stop the reloading
  }
  location.reload()
  return true
}

/**
 * For a piece that was asked for without a network: a browser remembers the failed import, so only a reload brings it.
 * The host is asked first: without a worker, a reload that comes too early leaves no app at all.
 */
export async function reloadOnceReachable(error: unknown): Promise<void> {
  if (!isCuredByReload(error)) return
  await fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => reloadForMissingPiece(error),
    () => {},
  )
}

/** Stands in for a piece that was asked for offline. */
const MissingPiece = defineComponent(
  (props: { error: unknown }) => {
    useEventListener(window, 'online', () => reloadOnceReachable(props.error))
    return () => null
  },
  { props: ['error'], inheritAttrs: false },
)

/** True from the first opening on: an on-demand sheet is fetched then, and stays so that it can slide out. */
export function useHasOpened(isOpen: Readonly<Ref<boolean>>): ComputedRef<boolean> {
  return computed((hasOpened) => hasOpened || isOpen.value)
}

/**
 * A component that is fetched with its texts when it first shows, and recovers like a screen. That may reload the page,
 * so it is not for what appears while somebody is typing.
 */
export function defineOnDemandComponent<Shown extends Component>(
  loader: () => Promise<{ default: Shown }>,
  { texts = 'whole', ...faces }: { texts?: Portion; loadingComponent?: Component; delay?: number } = {},
): Shown {
  return defineAsyncComponent<Shown>({
    ...faces,
    loader: () => withMessages(texts, loader()),
    errorComponent: MissingPiece,
    onError(error, _retry, fail) {
      if (!reloadForMissingPiece(error)) fail()
    },
  })
}
