import { computed, ref, watch } from 'vue'
import { useRoute } from 'vue-router'
import { useProgramsStore } from '@/planning/stores/programs-store'
import type { StartPreviewTarget } from '../preview/start-preview-types'
import type { StartSelection } from './use-start-selection'
import type { StartSuggestion } from './use-start-suggestion'
import { loadProgramSupportData } from './use-support-data'

export interface AutoPreviewOptions {
  selection: StartSelection
  suggestion: StartSuggestion
  isBlocked: () => boolean
  open: (target: StartPreviewTarget) => void
}

/** Opens the preview that the address asks for as soon as it can be shown, and once for each address. */
export function useAutoPreview({
  selection: { query, routeProgram, isPastWorkout },
  suggestion,
  isBlocked,
  open,
}: AutoPreviewOptions): void {
  const route = useRoute()
  const programs = useProgramsStore()
  const supportedProgramId = ref<string | null>(null)
  const openedPath = ref<string | null>(null)

  watch(
    () => query.value.programId,
    async (programId) => {
      supportedProgramId.value = null
      if (!programId) return
      await loadProgramSupportData()
      if (programId === query.value.programId) supportedProgramId.value = programId
    },
    { immediate: true },
  )

  const dueTarget = computed((): StartPreviewTarget | null => {
    if (isPastWorkout.value || openedPath.value === route.fullPath || isBlocked()) return null
    const id = routeProgram.value?.id
    if (!id) return query.value.suggestion ? suggestion.previewTarget.value : null
    return supportedProgramId.value === id && programs.getProgramSessions(id).length > 0
      ? { kind: 'program', id }
      : null
  })

  watch(
    dueTarget,
    (target) => {
      if (!target) return
      openedPath.value = route.fullPath
      open(target)
    },
    { immediate: true },
  )
}
