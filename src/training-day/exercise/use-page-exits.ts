import { ref } from 'vue'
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
  const isSaving = ref(false)

  async function saveTypedSets(): Promise<boolean> {
    if (!surfaces.hasTypedSets.value) return true
    isSaving.value = true
    return surfaces.saveTypedSets().finally(() => {
      isSaving.value = false
    })
  }

  /** Stays when a set can't be saved; the editor says why. A second press during the save means the same step. */
  async function goBack(): Promise<void> {
    if (isSaving.value || !(await saveTypedSets())) return
    if (liveStart.isActive.value) liveStart.leaveLiveStart()
    else tabs.goBack()
  }

  /** For a look at another tab or exercise. What can't be saved stands in the editor again afterwards. */
  async function lookAway(go: () => unknown): Promise<void> {
    await saveTypedSets()
    go()
  }

  // While a keypad is open, a back press is the keypad's. An editor that can save nothing at present lets the page go.
  const takesBackPress = () => isSaving.value || (surfaces.canSaveTypedSets.value && surfaces.padHeightPx.value === 0)
  useOverlayBackClose(takesBackPress, goBack, () => isSaving.value)

  return { goBack, lookAway }
}
