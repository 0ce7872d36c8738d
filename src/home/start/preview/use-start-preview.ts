/*
 * Holds the state of the start preview: the workout looked at, the exercises skipped and whether
 * it lies over the menu. The model is computed from the target and the selection; leaving out
 * skipped exercises gives the shown ones, and those that the location can serve give the minutes
 * and permit a start. Opening sets the target, and startFromPreview passes it with the excluded
 * ids to the operation for its kind. isStarting and errorMessage belong to those operations, so
 * both sides see the same values.
 */
import { computed, ref, shallowReactive, shallowRef } from 'vue'
import { type EquipmentCompatibilityIssue, missingEquipmentByProfile } from '@/planning/locations/missing-equipment'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { plannedMinutes } from '@/planning/time/planned-minutes'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import type { StartOperations } from '../screen/use-start-operations'
import type { StartSelection } from '../screen/use-start-selection'
import { buildWorkoutStartPreview } from './start-preview-model'
import type { StartPreviewExercise, StartPreviewTarget, WorkoutStartPreview } from './start-preview-types'

/** The workout that is being looked at before its start, and what the lifter has left out of it. */
export function useStartPreview(selection: StartSelection, operations: StartOperations, leaveScreen: () => unknown) {
  const { location, activeLocations, sessionDate, ownWeightKg, selectLocation } = selection
  const { isStarting, errorMessage } = operations
  const catalog = useCatalogStore()
  const programs = useProgramsStore()
  const templates = useSessionTemplatesStore()

  const target = shallowRef<StartPreviewTarget | null>(null)
  const skippedIds = shallowReactive(new Set<string>())
  const liesOverMenu = ref(false)

  // The argument is what this computed returned last. It is undefined on the first run and null
  // after a closed preview, and then the model is built even during a start.
  const model = computed<WorkoutStartPreview | null>((previous) => {
    if (!target.value) return null
    // Until its page opens, the day that a start has just made would show here as "already started".
    if (isStarting.value && previous) return previous
    return buildWorkoutStartPreview(target.value, {
      location: location.value,
      date: sessionDate.value,
      ownWeightKg: ownWeightKg.value,
    })
  })
  const shownExercises = computed(
    () => model.value?.exercises.filter(({ sourceId }) => !skippedIds.has(sourceId)) ?? [],
  )
  const availableExercises = computed(() => shownExercises.value.filter(({ available }) => available))

  const offeredLocations = computed(() => {
    if (!target.value || target.value.kind === 'suggestion') return activeLocations.value
    const { kind, id } = target.value
    const plan = kind === 'program' ? programs.getProgramById(id) : templates.getTemplateDetail(id)
    // A begun day narrows the choice to its own location; otherwise the plan's list applies. Both
    // are filtered through the active locations, so one that isn't active is not offered, and a
    // plan that is gone offers none.
    const existingId = model.value?.existingDayEquipmentProfileId
    const offeredIds = existingId ? [existingId] : plan?.equipmentProfileIds
    return activeLocations.value.filter((profile) => offeredIds?.includes(profile.id))
  })

  function missingEquipmentOf({ drillId, available }: StartPreviewExercise): EquipmentCompatibilityIssue[] {
    // An empty list can also mean that there is no location or catalogue to compare with, not that
    // nothing is missing.
    if (available || !location.value || !catalog.equipmentCatalog) return []
    return missingEquipmentByProfile([drillId], [location.value], catalog.getDrillById, catalog.equipmentCatalog)
  }

  // Skipped exercises and the error belong to one opening, so both are cleared here, also when
  // null closes the preview.
  function show(next: StartPreviewTarget | null, isFromMenu: boolean): void {
    target.value = next
    liesOverMenu.value = isFromMenu
    skippedIds.clear()
    errorMessage.value = ''
  }

  function open(next: StartPreviewTarget): void {
    // Must come first: the model and the offered locations read below are those of the new target.
    show(next, false)
    // Home and the program's page propose the usual place, but today's workout goes on where it was begun.
    if (model.value?.existingDayEquipmentProfileId) selectLocation(offeredLocations.value[0]?.id ?? '')
  }

  function openFromMenu(next: StartPreviewTarget | null): void {
    // Null means that the menu had no workout to give. The message is set without touching the
    // target.
    if (next) show(next, true)
    else errorMessage.value = translate('session.suggestedWorkoutUnavailable')
  }

  function back(): void {
    // Going back is ignored while a start is running. After that, a preview over the menu just
    // closes, and one opened directly leaves the screen.
    if (isStarting.value) return
    if (liesOverMenu.value) show(null, false)
    else leaveScreen()
  }

  function excludedSourceIds(): string[] {
    // A day that exists is reopened with what it has, so nothing is excluded from it.
    if (!model.value || model.value.isExistingDay) return []
    // Goes through the whole model, because shownExercises has already lost the skipped ones. With
    // one exercise unavailable and another skipped, both ids are returned.
    return model.value.exercises
      .filter(({ sourceId, available }) => !available || skippedIds.has(sourceId))
      .map(({ sourceId }) => sourceId)
  }

  async function startFromPreview(): Promise<void> {
    // Nothing starts when all exercises are skipped or unavailable.
    if (!target.value || availableExercises.value.length === 0) return
    if (target.value.kind === 'suggestion')
      return operations.startSuggestedFreeSession(target.value, excludedSourceIds())
    const { kind, id } = target.value
    if (kind === 'program') {
      const program = programs.getProgramById(id)
      return program ? operations.startProgram(program, excludedSourceIds()) : undefined
    }
    const template = templates.getTemplateDetail(id)
    if (!template) throw new Error(`Template ${id} is missing start-ready detail from the synchronized client replica`)
    return operations.startTemplate(template, excludedSourceIds())
  }

  return {
    model,
    liesOverMenu,
    shownExercises,
    availableExercises,
    minutes: computed(() =>
      plannedMinutes(
        availableExercises.value.map(({ work }) => work),
        catalog.getDrillById,
      ),
    ),
    location,
    offeredLocations,
    isStarting,
    errorMessage,
    selectLocation,
    missingEquipmentOf,
    open,
    openFromMenu,
    // The set is reactive, so the shown exercises and the minutes follow at once; skipping the
    // same id twice changes nothing.
    skip: (sourceId: string) => void skippedIds.add(sourceId),
    back,
    startFromPreview,
  }
}

export type StartPreview = ReturnType<typeof useStartPreview>
