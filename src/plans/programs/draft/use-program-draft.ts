/*
 * Derives from the wizard store what the draft would be if saved now, and whether it can be.
 * Hidden slots are taken out first, and the drill ids, missing equipment and shortcoming all
 * follow from the workouts that remain. Only a change of locations writes back to the store.
 */
import { computed } from 'vue'
import { distinct } from '@/domain/basics/lists'
import type { GeneratedProgramSession } from '@/domain/plans/program-types'
import type { MessageKey } from '@/locales/message-types'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { createRecordMemo } from '@/planning/suggestion/evidence/record-memo'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { usePlanLocations } from '../../locations/use-plan-locations'
import { locationConsequences, shownSession } from './draft-edits'

/** A workout that has not changed stays the same record, and so is not drawn again. */
const rememberShown = createRecordMemo<GeneratedProgramSession>()

/** The wizard's draft as it would be saved. */
export function useProgramDraft() {
  const wizard = useProgramWizardStore()
  const catalog = useCatalogStore()
  const { locations, missingEquipmentFor } = usePlanLocations(() => wizard.equipmentProfileIds)

  // A workout is worked out again only when its record, the hidden keys or the minutes change.
  const sessions = computed(() => {
    const { preview, hiddenExerciseSectionKeys, minutesPerSession } = wizard
    return (preview?.sessions ?? []).map((session) =>
      rememberShown(session, [hiddenExerciseSectionKeys, minutesPerSession], () => shownSession(session, wizard)),
    )
  })
  // A drill used in several workouts counts once, and one in a hidden slot not at all.
  const drillIds = computed(() =>
    distinct(sessions.value.flatMap(({ exercises }) => exercises).map((row) => row.drillId)),
  )
  const missingEquipment = computed(() => missingEquipmentFor(drillIds.value))
  /** What the lifter still has to do before the draft can be saved. */
  const shortcoming = computed((): MessageKey | null => {
    if (locations.value.length === 0) return 'session.equipmentProfileRequired'
    // The length is checked too, since every() is true of an empty list.
    const isComplete = sessions.value.length > 0 && sessions.value.every(({ exercises }) => exercises.length > 0)
    return isComplete ? null : 'programs.eachSessionNeedsExercise'
  })
  const canBeSaved = computed(() => catalog.equipmentCatalog !== null && shortcoming.value === null)

  function setTrainingLocations(ids: string[], keepsExercises: boolean) {
    // The wizard supplies the present draft and whether it was touched, which decide if the
    // exercises stay.
    wizard.syncDraft(locationConsequences(wizard, ids, keepsExercises))
  }

  return { locations, sessions, drillIds, missingEquipment, shortcoming, canBeSaved, setTrainingLocations }
}
