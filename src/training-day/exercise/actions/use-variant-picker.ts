import { computed, ref } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { drillVariantLabel } from '@/domain/naming/drill-labels'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { useModeStore } from '@/services/mode/mode-store'
import { useTrainingShell } from '@/shell/training-shell'
import type { DraftLeaving } from '@/training-day/set-logger/use-set-logger'
import type { LiveStart } from '../live-start/use-live-start'
import type { ExerciseContext } from '../use-exercise-context'
import { usePickerExits } from './use-picker-exits'
import { useVariantSetMove } from './use-variant-set-move'

/** "continue" switches the variant for the sets to come; "correct" moves those already logged. */
export type VariantPickerMode = 'continue' | 'correct'

export function useVariantPicker({
  context,
  leaving,
  liveStart,
}: {
  context: ExerciseContext
  leaving: DraftLeaving
  liveStart: LiveStart
}) {
  const { drill, drillId, instanceSets } = context
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const modeStore = useModeStore()
  const shell = useTrainingShell()

  const isOpen = ref(false)
  const mode = ref<VariantPickerMode>('continue')
  const targetId = ref<number | null>(null)
  const isBusy = ref(false)
  const isFormOpen = ref(false)

  /** The chosen variant, unless that is the one in use. */
  const target = computed(() =>
    targetId.value === drillId.value ? null : (catalog.getDrillById(targetId.value) ?? null),
  )

  const variantLabelOf = (variant: DrillRecord) =>
    drillVariantLabel(variant, languages.drillLanguage) || translate('drill.variantDefaultLabel')

  const setMove = useVariantSetMove({
    context,
    leaving,
    target,
    isCorrecting: () => mode.value === 'correct',
    isBusy,
    variantLabelOf,
    onMoved: hideVariantPicker,
  })

  function openVariantPicker(pickerMode: VariantPickerMode): void {
    if (isBusy.value || (pickerMode === 'correct' && instanceSets.value.length === 0)) return
    targetId.value = drillId.value
    mode.value = pickerMode
    isFormOpen.value = false
    isOpen.value = true
  }

  /** Also while it is busy. */
  function hideVariantPicker(): void {
    isOpen.value = false
    targetId.value = null
    mode.value = 'continue'
  }

  function closeVariantPicker(): void {
    if (!isBusy.value) hideVariantPicker()
  }

  async function switchDrillVariant(nextId: number): Promise<void> {
    if (isBusy.value || !drill.value?.groupId || nextId === drill.value.id) return
    const formerId = drill.value.id
    isBusy.value = true
    try {
      leaving.prepareForVariantChange(nextId)
      modeStore.setChangeDrill(formerId)
      await shell.setDrillId(nextId, { replaceHistory: true })
    } finally {
      isBusy.value = false
      if (drillId.value === formerId) {
        // It was refused. What was typed stays here, and the next drill that is picked replaces none.
        leaving.cancelPreparedVariantChange(nextId)
        modeStore.clearChangeDrill()
      }
    }
  }

  async function selectPickerVariant(id: number): Promise<void> {
    if (isBusy.value) return
    isFormOpen.value = false
    targetId.value = id
    if (mode.value === 'correct') return
    closeVariantPicker()
    await switchDrillVariant(id)
  }

  /** A form can report its new drill before it reports that it is done. */
  function selectCreatedVariant({ id }: DrillRecord): Promise<void> {
    isBusy.value = false
    return selectPickerVariant(id)
  }

  return {
    ...setMove,
    ...usePickerExits({ context, leaving, liveStart, closeVariantPicker }),
    isOpen,
    mode,
    targetId,
    target,
    isBusy,
    isFormOpen,
    variantLabelOf,
    openVariantPicker,
    closeVariantPicker,
    hideVariantPicker,
    selectPickerVariant,
    selectCreatedVariant,
  }
}

export type VariantPicker = ReturnType<typeof useVariantPicker>
