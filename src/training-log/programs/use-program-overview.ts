import { defineStore, storeToRefs } from 'pinia'
import { computed } from 'vue'
import { compareText } from '@/domain/basics/lists'
import type { TrainedProgram } from '@/planning/programs/program-status'
import {
  groupDaysByProgramId,
  isRunningProgram,
  programToContinue,
  programWithLocalProgress,
  withLocalDays,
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
  const trainedPrograms = computed(
    () =>
      new Map(
        programs.getPrograms.map((program): [string, TrainedProgram] => {
          const history = programs.startHistoryByProgramId[program.id]
          const localDays = daysByProgramId.value.get(program.id) ?? []
          // Without its history, the days that the device holds would pass for the program's first.
          return [
            program.id,
            { program, linkedDays: history ? withLocalDays(history, localDays, deletedDayIds.value) : [] },
          ]
        }),
      ),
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
    trainedPrograms,
    activePrograms,
    launchProgram,
    deloadPendingProgram: computed(() => allPrograms.value.find(({ status }) => status === 'deload_pending') ?? null),
  }
})

/** The user's programs, newest first, with the workouts counted that only this device knows of. */
export function useProgramOverview() {
  return storeToRefs(useProgramOverviewStore())
}

/** With the workouts by which its own are numbered. Also while its history has not arrived. */
export function getTrainedProgram(programId: string | null | undefined): TrainedProgram | null {
  return (programId && useProgramOverviewStore().trainedPrograms.get(programId)) || null
}
