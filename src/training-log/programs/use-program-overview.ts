import { defineStore, storeToRefs } from 'pinia'
import { computed } from 'vue'
import { compareText } from '@/domain/basics/lists'
import {
  groupDaysByProgramId,
  isRunningProgram,
  programToContinue,
  programWithLocalProgress,
} from '@/planning/start/program-local-progress'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { dayIdsWithQueuedDelete } from '../store/day-lookups'
import { useTrainingLogStore } from '../training-log-store'

// A store, though it holds nothing of its own, so that all screens share one pass over the days.
const useProgramOverviewStore = defineStore('programOverview', () => {
  const log = useTrainingLogStore()
  const programs = useProgramsStore()

  /** As far as the device has read them. Beside these, count the program's start history, which is always whole. */
  const daysByProgramId = computed(() => groupDaysByProgramId(log.days))
  const deletedDayIds = computed(() => dayIdsWithQueuedDelete(log))
  const isLacking = (dayId: string) => !log.dayById.has(dayId) && !deletedDayIds.value.has(dayId)

  const allPrograms = computed(() =>
    programs.getPrograms
      .map((program) =>
        programWithLocalProgress(
          program,
          programs.getProgramStartHistory(program.id),
          daysByProgramId.value.get(program.id) ?? [],
          deletedDayIds.value,
        ),
      )
      .sort((first, second) => compareText(second.updatedAt, first.updatedAt)),
  )
  const activePrograms = computed(() => allPrograms.value.filter(isRunningProgram))

  const launchProgram = computed(() => {
    const lackingDays = Object.entries(programs.startHistoryByProgramId).map(
      ([programId, history]) => [programId, history.filter(({ dayId }) => isLacking(dayId))] as const,
    )
    return programToContinue(allPrograms.value, [...daysByProgramId.value, ...lackingDays])
  })

  return {
    daysByProgramId,
    deletedDayIds,
    allPrograms,
    activePrograms,
    launchProgram,
    deloadPendingProgram: computed(() => allPrograms.value.find(({ status }) => status === 'deload_pending') ?? null),
  }
})

/** The user's programs, newest first, with the workouts counted that only this device knows of. */
export function useProgramOverview() {
  return storeToRefs(useProgramOverviewStore())
}
