import { computed, type Ref } from 'vue'
import { resolveTrainingMode } from '@/domain/plans/training-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { usePrescriptionPreviewStore } from '@/training-day/prescription/input/prescription-preview-store'
import { prescriptionSourceForDrill } from '@/training-day/prescription/logger-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { DayDrillGroup } from '../day-types'
import {
  canBePrescribed,
  isRepetitionDrill,
  withLoggedRowsOnly,
  withPlaceholderRows,
  withSuggestionRows,
} from './suggested-rows'
import { useLoadWording } from './use-load-wording'

interface Preview {
  group: DayDrillGroup
  awaitsSuggestions?: boolean
}

/** The day's drills with the sets that the logger would suggest in place of the plan's row. */
export function useSuggestedDrillGroups(
  day: Readonly<Ref<TrainingDay | null>>,
  groups: Readonly<Ref<readonly DayDrillGroup[]>>,
) {
  const log = useTrainingLogStore()
  const { prescriptionForDrill } = usePrescriptionPreviewStore()
  const wording = useLoadWording(() => log.currentPhysicalEquipmentLoadSettings)

  function preview(group: DayDrillGroup): Preview {
    const shown = day.value
    if (shown?.entryMode === 'historical') return { group: withLoggedRowsOnly(group) }
    if (!shown?.detailLoaded || shown.closedAt || !isRepetitionDrill(group)) return { group }

    const prescribed = prescriptionForDrill(group.drillId)
    const prescription = prescriptionSourceForDrill(prescribed?.prescription, group.drillId)
    if (resolveTrainingMode(shown, group.drillId) === 'free')
      return { group: withPlaceholderRows(shown, group, prescription) }
    if (!prescription && !canBePrescribed(shown, group)) return { group }
    if (prescription?.projectionState !== 'ready') return { group: withLoggedRowsOnly(group), awaitsSuggestions: true }

    const source = {
      prescription,
      optionalLoadEquipmentKey: prescribed?.optionalLoadEquipmentKey ?? null,
      hasOptionalLoad: prescribed?.hasOptionalLoad ?? false,
      setsOfDrill: () => log.getExercisesByDrillId(group.drillId),
    }
    return { group: withSuggestionRows(shown, group, source, wording.value) }
  }

  const previews = computed(() => groups.value.map(preview))
  return {
    groups: computed(() => previews.value.map(({ group }) => group)),
    unavailable: computed(() => previews.value.some(({ awaitsSuggestions }) => awaitsSuggestions)),
  }
}
