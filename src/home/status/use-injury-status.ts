/*
 * Gives the injury card two computed texts, both read from the store's active injuries. The
 * summary line turns the muscle groups of those injuries into labels in the current language and
 * drops repeats; the rest line keeps the longest rest still to come. `nowMs` is a function, so the
 * time is read again with each computation.
 */
import { computed } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { Injury } from '@/domain/health/injury'
import { injuryRestHoursLeft } from '@/domain/health/injury-rest'
import { lowerFirst } from '@/domain/naming/letter-case'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { injuryRestLine, injurySummaryLine } from './injury-texts'

/** What the injury card says of all active injuries together. */
export function useInjuryStatus(nowMs: () => number) {
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()

  function muscleLabelsOf({ muscleGroupIds }: Injury): string[] {
    return muscleGroupIds.map((id) => {
      const group = catalog.getMuscleGroupById(id)
      const label = (group && muscleGroupLabel(group, currentLocale.value, `MG ${id}`)) || `MG ${id}`
      return lowerFirst(label, currentLocale.value)
    })
  }

  const summary = computed(() =>
    injurySummaryLine(distinct(injuries.activeInjuries.flatMap(muscleLabelsOf)), currentLocale.value, translate),
  )
  const restLine = computed(() => {
    const hoursLeft = injuries.activeInjuries.map((injury) => injuryRestHoursLeft(injury, nowMs()))
    // The 0 covers a list without injuries, as `Math.max()` of nothing is -Infinity. With 5 and 30
    // hours left the line gets 30.
    return injuryRestLine(Math.max(0, ...hoursLeft), translate)
  })
  return { summary, restLine }
}
