// What the home screen and a summary work out from 1,500 days.
import './device-globals'
import { createPinia, setActivePinia } from 'pinia'
import { buildTestDrill, muscleRow, testMuscleGroups } from '@/domain/catalog/catalog.fixture'
import { programFixture } from '@/domain/plans/plans.fixture'
import { toFiguredDay } from '@/domain/summary/figured-day'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { closedTiming, daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { useExerciseResults } from '@/home/summary/results/use-exercise-results'
import { useProgramsStore } from '@/planning/stores/programs-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { setCurrentLocale } from '@/services/i18n/translate'
import { useWorkoutActivityPeriodStatus } from '@/training-log/activity/use-workout-activity-period-status'
import { deleteEmptyDays } from '@/training-log/days/empty-days'
import { useProgramOverview } from '@/training-log/programs/use-program-overview'
import { runningSession } from '@/training-log/queues/queue-entries.fixture'
import { catalogMuscleModel } from '@/training-log/sets/muscle-work-history'
import { installDays, putDay } from '@/training-log/store/day-list'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildCategoryRows } from '@/widgets/activity/model/activity-category-rows'
import { type Figure, timed, timedAsync, timedOnFresh } from './figures'
import { dayCount, referenceDay } from './reference-days'

const programCount = 20
const today = '2026-03-29'
const nowMs = Date.parse(`${today}T18:00:00Z`)

/** A scored day. Each fifth belongs to none of the programs. */
function programDay(age: number): TrainingDay {
  const day = referenceDay(age)
  for (const set of day.exercises) set.hss = 10
  if (age % 5 === 0) return day
  const programId = `program-${Math.floor((age * programCount) / dayCount)}`
  const session = { programId, programDayNumber: 1 + (age % 75), completedAt: `${day.date}T11:00:00.000Z` }
  return { ...day, activeProgramSession: runningSession(day.dayId, session) }
}

/** Eight exercises, the last of which the lifter has never done: its search goes through the whole history. */
function longWorkout(): TrainingDay {
  const exercises = [1, 2, 3, 4, 5, 6, 250, 501].flatMap((drillId) =>
    [1, 2, 3].map((setNumber) =>
      daySet({ id: `today-${drillId}-${setNumber}`, dayId: 'today', date: today, drillId, setNumber, hss: 10 }),
    ),
  )
  return detailedDay({ dayId: 'today', date: today, exercises, ...closedTiming(`${today}T17:00:00.000Z`) })
}

function summarize(day: TrainingDay) {
  const context = { profile: null, muscleModel: catalogMuscleModel(), nowMs }
  const { daySummary: summary } = toFiguredDay(day, useTrainingLogStore().days, context)
  if (!summary) throw new Error('The workout has no summary')
  return useExerciseResults(
    () => day,
    () => summary,
  ).drillCards.value
}

function buildActivityCard() {
  const status = useWorkoutActivityPeriodStatus({ referenceDate: today, enabled: true })
  if (!status.strengthVolume.value) throw new Error('The two weeks hold no lifting')
  return buildCategoryRows(status.groups.value, status.dailyActivity.value, status.strengthVolume.value)
}

export async function measure(): Promise<Figure[]> {
  setActivePinia(createPinia())
  await setCurrentLocale('en')
  const drills = Array.from({ length: 501 }, (_, index) =>
    buildTestDrill({ id: index + 1, muscleGroups: [muscleRow(1)] }),
  )
  Object.assign(useCatalogStore(), { drills, muscleGroups: testMuscleGroups })
  const programs = useProgramsStore()
  programs.setPrograms(Array.from({ length: programCount }, (_, index) => programFixture({ id: `program-${index}` })))
  for (const { id } of programs.getPrograms) programs.setProgramStartHistory(id, [])
  const log = useTrainingLogStore()
  const days = [longWorkout(), ...Array.from({ length: dayCount - 1 }, (_, age) => programDay(age + 1))]
  installDays(log, days, 'build')

  const { allPrograms, launchProgram } = useProgramOverview()
  const changeDay = () => putDay(log, longWorkout())

  return [
    timedOnFresh('20 programs, after a change of a day', 5, changeDay, () => [allPrograms.value, launchProgram.value]),
    await timedAsync('a clean-up that finds no empty day', 5, () => deleteEmptyDays(log)),
    timed('the activity card of 14 days', 5, buildActivityCard),
    timedOnFresh('a summary of eight exercises', 15, longWorkout, summarize),
  ]
}
