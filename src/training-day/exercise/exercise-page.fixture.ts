import { type Ref, shallowRef, watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useModeStore } from '@/services/mode/mode-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { openAt } from '@/shell/navigation/navigation.fixture'
import type { TrainingShellContext } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type ReviewGate, useLiveStart } from './live-start/use-live-start'
import { useExerciseTabs } from './tabs/use-exercise-tabs'
import { useExerciseContext } from './use-exercise-context'

/** Drill 1 of the day, reached from the day's overview, with the parts of the page that the others build on. */
export async function openExercise(
  day: TrainingDay,
  reviewSheet: Ref<ReviewGate | null> = shallowRef(null),
  shell?: Partial<TrainingShellContext>,
) {
  const log = useTrainingLogStore()
  log.hydrateCachedDays([day])
  const app = await openAt('/training', shell)
  await app.go.pushRouteToDay(day.dayId)
  await app.go.pushRouteToDayDrill(day.dayId, 1)

  const leaving = { persistDrafts() {}, prepareForVariantChange() {}, cancelPreparedVariantChange() {} }
  return app.setUp(() => {
    watch(app.router.currentRoute, (route) => useModeStore().initFromRoute(parseTrainingRouteContext(route)))
    const context = useExerciseContext()
    const liveStart = useLiveStart({ context, reviewSheet, onClose: () => {} })
    return { app, log, context, liveStart, tabs: useExerciseTabs({ context, liveStart }), leaving }
  })
}
