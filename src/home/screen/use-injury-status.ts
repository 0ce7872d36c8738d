import { computed, type Ref } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { Injury } from '@/domain/health/injury'
import { injuryRestHoursLeft } from '@/domain/health/injury-rest'
import { toIntlLocale } from '@/domain/units/number-format'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { injuryAreaLabel } from '../status/injury-texts'

/** The props of the injury card; null while nothing is injured. */
export function useInjuryStatus(nowMs: Readonly<Ref<number>>) {
  const catalog = useCatalogStore()
  const injuries = useInjuriesStore()

  function muscleLabelsOf({ muscleGroupIds }: Injury): string[] {
    return muscleGroupIds.map((id) => {
      const group = catalog.getMuscleGroupById(id)
      const label = (group && muscleGroupLabel(group, currentLocale.value, `MG ${id}`)) || `MG ${id}`
      return label.toLocaleLowerCase(toIntlLocale(currentLocale.value))
    })
  }

  return computed(() => {
    const active = injuries.activeInjuries
    if (active.length === 0) return null
    return {
      items: active.map((injury) => ({
        id: injury.id,
        label: injuryAreaLabel(muscleLabelsOf(injury), currentLocale.value, translate),
      })),
      summaryLabels: distinct(active.flatMap(muscleLabelsOf)),
      remainingRestHours: Math.max(...active.map((injury) => injuryRestHoursLeft(injury, nowMs.value))),
    }
  })
}
