import { computed, type Ref } from 'vue'
import { listFollowedPrograms } from '@/planning/programs/followed-programs'
import { listUpcomingProgramSessions } from '@/planning/programs/upcoming-sessions'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { useNextProgramSession } from '../start/use-next-program-session'

/** The coming sessions of the programs that the lifter follows. */
export function useProgramSuggestions(today: Readonly<Ref<string>>, timeZone: Readonly<Ref<string>>) {
  const programs = useProgramsStore()
  const { activePrograms } = useProgramOverview()
  const { programStartHistory } = useNextProgramSession()

  const followed = computed(() =>
    listFollowedPrograms(
      activePrograms.value.map((program) => ({ program, linkedDays: programStartHistory(program.id) })),
    ),
  )
  const byProgram = computed(() =>
    followed.value.map(({ program, linkedDays }) =>
      listUpcomingProgramSessions({
        program,
        sessions: programs.getProgramSessions(program.id),
        linkedDays,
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
