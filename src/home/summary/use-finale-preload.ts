import { type Ref, watch } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { totalProgramSessions } from '@/planning/programs/program-status'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useAuthStore } from '@/services/auth/auth-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'

/** The finale compares all workouts of a program, and the log may hold the older ones without their sets. */
export function useFinalePreload(shownDay: Readonly<Ref<TrainingDay | null>>): void {
  const auth = useAuthStore()
  const log = useTrainingLogStore()
  const programs = useProgramsStore()

  function preloadDay(credential: string, dayId: string): void {
    log.fetchDayById(credential, dayId).catch((error: unknown) => {
      console.warn('[HomeWorkoutSummaryScreen] program finale day detail preload failed', dayId, error)
    })
  }

  function preloadProgramDays(credential: string, programId: string): void {
    const program = programs.getProgramById(programId) ?? programs.requireProgramDetail(programId).program
    const days = log.days.filter(
      ({ activeProgramSession: session }) => session?.programId === programId && session.completedAt,
    )
    if (days.length < totalProgramSessions(program)) return
    for (const { dayId, detailLoaded } of days) {
      // The shown day has a load of its own, and each answer about it would start this preload again.
      if (!detailLoaded && dayId !== shownDay.value?.dayId && !log.isProtectedDayId(dayId))
        preloadDay(credential, dayId)
    }
  }

  watch(
    [shownDay, () => auth.credential],
    ([day, credential]) => {
      const session = day?.activeProgramSession
      if (!credential || !session?.completedAt) return
      try {
        preloadProgramDays(credential, session.programId)
      } catch (error) {
        console.warn('[HomeWorkoutSummaryScreen] ensureProgramFinaleData failed', error)
      }
    },
    { immediate: true },
  )
}
