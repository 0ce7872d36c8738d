import { computed, proxyRefs } from 'vue'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { addCount } from '@/domain/basics/lists'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { SelectorContext } from '../state/use-selector-context'

export type DayDrills = ReturnType<typeof useDayDrills>

/** The drills that the day holds already. Those with a logged set or a place in its plan can't be unticked. */
export function useDayDrills(context: SelectorContext) {
  const log = useTrainingLogStore()

  const loggedCounts = computed(() => {
    const counts = new Map<number, number>()
    for (const set of log.getExercisesByDayId(context.day?.dayId)) addCount(counts, set.drillId)
    return counts
  })
  const plannedIds = computed(() => {
    const sessions = [context.day?.activeProgramSession, context.day?.activeTemplateSession]
    return sessions.flatMap((session) => session?.exercises.map(({ drillId }) => drillId) ?? [])
  })

  function labelOf(drillId: number): string | null {
    const setCount = loggedCounts.value.get(drillId)
    if (setCount) return String(setCount)
    return plannedIds.value.includes(drillId) ? 'P' : null
  }

  return proxyRefs({
    pendingIds: computed(() => toAscendingIds(context.day?.pendingDrillIds ?? [])),
    lockedIds: computed(() => toAscendingIds([...loggedCounts.value.keys(), ...plannedIds.value])),
    labelOf,
  })
}
