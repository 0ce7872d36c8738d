import { computed, type Ref } from 'vue'
import { listUpcomingProgramSessions } from '@/planning/programs/upcoming-sessions'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { useNextProgramSession } from '../start/use-next-program-session'

/** The coming sessions of the running programs. */
export function useProgramSuggestions(today: Readonly<Ref<string>>, timeZone: Readonly<Ref<string>>) {
  const programs = useProgramsStore()
  const { activePrograms } = useProgramOverview()
  const { programStartHistory } = useNextProgramSession()

  const byProgram = computed(() =>
    activePrograms.value.map((program) =>
      listUpcomingProgramSessions({
        program,
        sessions: programs.getProgramSessions(program.id),
        linkedDays: programStartHistory(program.id),
        currentDate: today.value,
        timeZone: timeZone.value,
      }),
    ),
  )

  return {
    suggestions: computed(() => byProgram.value.flatMap((sessions) => sessions ?? [])),
    suggestionsUnavailable: computed(() => byProgram.value.includes(null)),
  }
}
