import { ref, watch } from 'vue'
import { isNavigationFailure, useRouter } from 'vue-router'
import { firstQueryValue, parseQueryFlag } from '@/services/route-context/query-values'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { isRouteNamed } from '@/shell/routes/route-names'
import { pushOverlayBackHandler } from '@/ui/overlays/overlay-back-stack'
import type { GuideMaterial } from '../guide/use-guide-material'
import type { GuideRoute } from '../guide/use-guide-route'
import { answerIdsOf, useKeptFinderStore } from './kept-finder-state'
import { useFinderAnswers } from './use-finder-answers'

export type Finder = ReturnType<typeof useFinder>

/** The router resolves with a move that was refused or overtaken; here that is a failure like any other. */
async function arrival(move: Promise<unknown>): Promise<void> {
  const result = await move
  if (isNavigationFailure(result)) throw result
}

/** The finder within the guide: opening and closing it, and the way to a result and back. */
export function useFinder(material: GuideMaterial, guide: GuideRoute) {
  const { route } = guide
  const router = useRouter()
  const navigation = useTrainingNavigation()
  const kept = useKeptFinderStore()
  const { takeBack, restore, ...questioning } = useFinderAnswers(material)
  const { answers, selectedDrillId, reset } = questioning
  const isOpen = ref(false)
  let isOpeningResult = false

  async function dropReturnKey() {
    if ('exerciseFinderReturn' in route.query) await guide.replaceQuery({ exerciseFinderReturn: undefined })
  }

  function openFresh() {
    reset()
    isOpen.value = true
  }

  function dismiss() {
    isOpen.value = false
    reset()
    kept.clearFinderState()
    return ignoringFailure(dropReturnKey())
  }

  function stepBack() {
    if (!takeBack()) void dismiss()
  }

  /** Closes first: an open finder would take the guide's step back for its own, and undo an answer. */
  async function finish() {
    await dismiss()
    await guide.goBackInGuide()
  }

  /** A finder that was opened from the selector shows its results within the selector's flow. */
  function sourceRoute() {
    const from = firstQueryValue(route.query.exerciseGuideFrom)
    const origin = from ? router.resolve(from) : null
    return origin && isRouteNamed(origin, 'training-drill-select') ? origin : route
  }

  async function openFinderResult(drillId: number) {
    if (isOpeningResult) return
    isOpeningResult = true
    selectedDrillId.value = drillId
    kept.saveFinderState({ answers: answers.value.map(answerIdsOf), selectedDrillId: drillId })
    try {
      await arrival(guide.replaceQuery({ exerciseFinderReturn: '1' }))
      await arrival(navigation.pushRouteToDrillInfo(drillId, sourceRoute(), { exerciseGuideReturn: true }))
    } catch (error) {
      console.warn('[ExerciseGuideScreen] Failed to open finder result', error)
      kept.clearFinderState()
      await dropReturnKey().catch((failure: unknown) => {
        console.warn('[ExerciseGuideScreen] Failed to restore finder route', failure)
      })
    } finally {
      isOpeningResult = false
    }
  }

  const isAskedFor = (key: string) => () => parseQueryFlag(route.query[key]) && material.entries.value.length > 0

  watch(
    [isAskedFor('exerciseFinder'), isAskedFor('exerciseFinderReturn')],
    ([shouldOpen, shouldRestore]) => {
      if (isOpeningResult || !(shouldOpen || shouldRestore)) return
      if (shouldOpen) openFresh()
      const state = shouldRestore && kept.takeFinderState()
      if (state) {
        restore(state)
        isOpen.value = true
      }
      void ignoringFailure(guide.replaceQuery({ exerciseFinder: undefined, exerciseFinderReturn: undefined }))
    },
    { immediate: true },
  )

  // A back press uses up its entry, so every change of the answers puts a new one in its place.
  watch(
    [isOpen, answers],
    ([open], _, onCleanup) => {
      if (open) onCleanup(pushOverlayBackHandler(stepBack))
    },
    { immediate: true, flush: 'sync' },
  )

  return { ...questioning, isOpen, openFresh, stepBack, dismiss, finish, openFinderResult }
}
