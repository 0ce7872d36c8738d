/*
 * Keeps the list of workouts that can be started and which one is selected. The state is a single
 * string value; options, selected program and selected template are all derived from it and from
 * the program and template stores. Until the user picks something, a watcher keeps the selection
 * on the preferred program, or on the free workout if there is none. A reset, also registered for
 * the account boundary, returns to that automatic mode.
 */
import { defineStore } from 'pinia'
import { computed, ref, watch } from 'vue'
import type { ProgramRecord } from '@/domain/plans/program-types'
import type { SessionTemplateSummary } from '@/domain/plans/template-types'
import { useSessionTemplatesStore } from '@/planning/stores/session-templates-store'
import { onAccountBoundary } from '@/services/account/account-generation'
import { useSessionStartOverlayStore } from '@/shell/stores/session-start-overlay-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'

export interface SessionStartOption {
  kind: 'free' | 'suggestion' | 'program' | 'template'
  value: string
  selected: boolean
  program?: ProgramRecord
  template?: SessionTemplateSummary
}

const freeStartOption = '__free__'
const suggestionStartOption = '__suggestion__'

/**
 * The prefix keeps a program and a template with the same id apart, since both share one list of
 * values.
 */
const programStartOption = (programId: string) => `program:${programId}`
const templateStartOption = (templateId: string) => `template:${templateId}`

/** The workouts that can be started now, and the one that is chosen. */
export const useSessionStartStore = defineStore('sessionStart', () => {
  const { activePrograms, unfinishedProgramId, inProgressProgram } = useProgramOverview()
  const templates = useSessionTemplatesStore()
  const selectedOptionValue = ref(freeStartOption)
  // Tells a pick by the user from a default set by the watcher; the selected value alone can't
  // show that.
  let hasUserChosen = false

  // An unfinished program takes precedence. If its record is not available the result is empty,
  // and the first active program does not step in.
  const preferredProgram = computed(() =>
    unfinishedProgramId.value ? inProgressProgram.value : (activePrograms.value[0] ?? null),
  )
  const preferredValue = computed(() =>
    preferredProgram.value ? programStartOption(preferredProgram.value.id) : freeStartOption,
  )

  const choices = computed((): Omit<SessionStartOption, 'selected'>[] => [
    { kind: 'free', value: freeStartOption },
    { kind: 'suggestion', value: suggestionStartOption },
    ...activePrograms.value.map((program) => ({
      kind: 'program' as const,
      value: programStartOption(program.id),
      program,
    })),
    ...templates.getTemplates.map((template) => ({
      kind: 'template' as const,
      value: templateStartOption(template.id),
      template,
    })),
  ])
  const options = computed((): SessionStartOption[] =>
    choices.value.map((choice) => ({ ...choice, selected: choice.value === selectedOptionValue.value })),
  )
  // Undefined once the chosen program or template has left the list, which the watcher uses to
  // notice a lost selection.
  const selectedOption = computed(() => options.value.find(({ selected }) => selected))

  watch(
    [preferredValue, choices],
    () => {
      // A user's pick survives changes of the lists for as long as its option exists. If
      // 'template:7' was picked and that template disappears, the selection returns to the
      // preferred value; if another program merely becomes preferred, 'template:7' stays.
      if (!hasUserChosen || !selectedOption.value) selectedOptionValue.value = preferredValue.value
    },
    { immediate: true },
  )

  // Expects the value of an option, prefix included, not a bare program or template id.
  function selectOption(value: string): void {
    hasUserChosen = true
    selectedOptionValue.value = value
  }

  function reset(): void {
    useSessionStartOverlayStore().reset()
    hasUserChosen = false
    // Set directly, because the watcher runs on changed choices or a changed preference, and
    // clearing the flag is neither.
    selectedOptionValue.value = preferredValue.value
  }

  onAccountBoundary(reset)

  return {
    activePrograms: computed(() => activePrograms.value),
    preferredProgram,
    options,
    selectedOptionValue,
    selectedProgram: computed(() => selectedOption.value?.program ?? null),
    selectedTemplate: computed(() => selectedOption.value?.template ?? null),
    selectOption,
    reset,
  }
})
