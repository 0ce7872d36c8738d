import { shallowRef } from 'vue'
import type { SetLogger } from '@/training-day/set-logger/use-set-logger'
import { useOverlayBackClose } from '@/ui/overlays/overlay-back-stack'
import type { LiveStart } from './live-start/use-live-start'
import type { ExerciseTabs } from './tabs/use-exercise-tabs'

/** The ways out of the page and of its setup tab. What is typed in the set editor is saved first. */
export function usePageExits({
  surfaces,
  liveStart,
  tabs,
}: {
  surfaces: Pick<SetLogger['surfaces'], 'hasTypedSets' | 'canSaveTypedSets' | 'saveTypedSets' | 'padHeightPx'>
  liveStart: LiveStart
  tabs: ExerciseTabs
}) {
  /** All presses during a save wait for this one, and so go on in their order. */
  const runningSave = shallowRef<Promise<boolean> | null>(null)
  let isGoingBack = false

  async function saveTypedSets(): Promise<boolean> {
    if (!surfaces.hasTypedSets.value && !runningSave.value) return true
    runningSave.value ??= surfaces.saveTypedSets().finally(() => {
      runningSave.value = null
    })
    return runningSave.value
  }

  /** Stays when a set can't be saved; the editor says why. A second press during the save means the same step. */
  async function goBack(): Promise<void> {
    if (isGoingBack) return
    isGoingBack = true
    const isSaved = await saveTypedSets().finally(() => {
      isGoingBack = false
    })
    if (!isSaved) return
    if (liveStart.isActive.value) liveStart.leaveLiveStart()
    else tabs.goBack()
  }

  /** For a look at another tab or exercise. What can't be saved stands in the editor again afterwards. */
  async function lookAway(go: () => unknown): Promise<void> {
    if (isGoingBack) return
    await saveTypedSets()
    go()
  }

  // While a keypad is open, a back press is the keypad's. An editor that can save nothing at present lets the page go.
  const takesBackPress = () =>
    runningSave.value !== null || (surfaces.canSaveTypedSets.value && surfaces.padHeightPx.value === 0)
  useOverlayBackClose(takesBackPress, goBack, () => isGoingBack)

  return { goBack, lookAway }
}
