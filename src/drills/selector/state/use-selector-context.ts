import { computed, proxyRefs } from 'vue'
import { useRoute } from 'vue-router'
import { toAscendingIds } from '@/domain/basics/id-lists'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { TemplateSlotFilter } from '@/domain/plans/template-draft-types'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { slotFilterOfDrill } from '../lists/slot-filter'
import { resolveSelectorModes } from '../selector-modes'

export type SelectorContext = ReturnType<typeof useSelectorContext>

const drillIdsOf = (exercises: readonly { drillId: number }[] = []) => exercises.map(({ drillId }) => drillId)

/** What the selector was opened for, read live from the route and the two wizards. */
export function useSelectorContext(givenDayId: () => string | null | undefined) {
  const pageRoute = useRoute()
  const log = useTrainingLogStore()
  const catalog = useCatalogStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()

  const route = computed(() => parseTrainingRouteContext(pageRoute))
  const day = computed(() => log.getDayById(givenDayId() || route.value.dayId))
  const hasDay = computed(() => day.value !== null)
  const modes = computed(() =>
    resolveSelectorModes({
      route: route.value,
      hasDay: hasDay.value,
      programIntent: wizard.selectorIntent,
      templateIntent: editor.selectorIntent,
      isAtNoEquipmentLocation: log.isNoEquipmentSession,
    }),
  )
  const programSession = computed(() =>
    wizard.preview?.sessions.find(({ sessionKey }) => sessionKey === wizard.selectorIntent?.sessionKey),
  )

  const sessionDrillIds = computed(() => {
    if (route.value.templateEditor) return drillIdsOf(editor.draftExercises)
    const wizardSession = route.value.programWizard ? programSession.value : undefined
    return drillIdsOf((wizardSession ?? day.value?.activeProgramSession ?? day.value?.activeTemplateSession)?.exercises)
  })

  /** The slot of the context drill, standing at this position of the saved workout. Anything can replace a run. */
  function contextDrillSlot(position: number | null): TemplateSlotFilter | null {
    const drill = catalog.getDrillById(route.value.contextDrillId)
    if (!drill || isConditioningCategory(drill.categoryId)) return null
    return slotFilterOfDrill(drill, catalog.getDrillGroupById(drill.groupId), editor.draftExercises, position)
  }

  const slotFilter = computed<TemplateSlotFilter | null>(() => {
    const { selectorIntent: programIntent } = wizard
    if (modes.value.programReplace)
      return programIntent?.filterMode === 'slot' ? (programIntent.slotFilter ?? null) : null
    const { selectorIntent: intent } = editor
    if (!modes.value.templateReplace || intent?.mode !== 'replace') return null
    return intent.slotFilter ?? contextDrillSlot(intent.index)
  })

  return proxyRefs({
    pageRoute,
    route,
    day,
    modes,
    /** The drills of the workout that is being added to; they bring their muscles to the top of the list. */
    sessionDrillIds,
    programSessionDrillIds: computed(() => toAscendingIds(drillIdsOf(programSession.value?.exercises))),
    draftedDrillIds: computed(() => toAscendingIds(drillIdsOf(editor.draftExercises))),
    slotFilter,
    contextDrillSlot,
  })
}
