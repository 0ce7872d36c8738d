import { shiftIsoDate } from '@/domain/basics/calendar-dates'
import { type EquipmentLoadSettings, emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { solvePlateCombinations } from '@/domain/equipment/plates/plate-solver'
import { buildMuscleModel } from '@/domain/muscles/muscle-model'
import { muscleGroup, noCapacityReferences, scoringDrill, setToScore } from '@/domain/muscles/muscles.fixture'
import { buildCurrentRecoverySummary } from '@/domain/muscles/recovery'
import { scoreSessionV2 } from '@/domain/muscles/session-scoring'
import { summarizeWeeklyMusclesForDate } from '@/domain/muscles/weekly/weekly-summary'
import { kgLoad, loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import { isPossiblePersonalRecord } from '@/domain/sets/personal-records'
import { type Figure, timed } from './figures'
import { dayCount, drillCount, setCount } from './reference-days'

const muscleCount = 24
const today = '2026-03-29'
const currentYear = 2026
const goalMs = 5

const muscleModel = buildMuscleModel(
  Array.from({ length: muscleCount }, (_, index) => muscleGroup(index + 1, `muscle-${index + 1}`)),
)

const drills = Object.fromEntries(
  Array.from({ length: drillCount }, (_, index) => {
    const muscleGroups = [1, 0.5, 0.25].map((stimulusFactor, place) => ({
      muscleGroupId: ((index * 3 + place) % muscleCount) + 1,
      percentage: 33,
      stimulusFactor,
    }))
    return [index + 1, scoringDrill({ drillId: index + 1, muscleGroups })]
  }),
)

function trainingDay(age: number) {
  const dayId = `day-${age}`
  const date = shiftIsoDate(today, -age)
  const firstSet = Math.floor((age * setCount) / dayCount)
  const length = Math.floor(((age + 1) * setCount) / dayCount) - firstSet
  const exercises = Array.from({ length }, (_, index) => {
    const drillId = (Math.floor((firstSet + index) / 3) % drillCount) + 1
    return loggedSetFixture({ id: `set-${firstSet + index}`, dayId, date, drillId })
  })
  const sets = exercises.map(({ id, drillId }) => setToScore({ sourceExerciseId: id, exerciseId: drillId }))
  const { muscles } = scoreSessionV2(sets, drills, noCapacityReferences, null, muscleModel, null, currentYear)
  return {
    dayId,
    date,
    entryMode: 'live' as const,
    detailLoaded: true,
    detailRevision: 1,
    exercises,
    muscles,
    muscleScoresV2: muscles,
    lastActivityAt: `${date}T10:00:00.000Z`,
    hasLoggedActivity: true,
  }
}

/** The worst case of the search. Fresh settings each run, so that nothing remembered is timed. */
function searchPlates() {
  const settings: EquipmentLoadSettings = {
    ...emptyEquipmentLoadSettings,
    plateWeights: [0.25, 0.5, 0.75, 1, 1.25, 1.5, 2, 2.5, 5, 7.5, 10, 15, 20, 25].map(kgLoad),
  }
  return solvePlateCombinations({ targetWeightKg: 300, geometry: 'single_ended', settings, weightUnit: 'kg' })
}

export function measure(): Figure[] {
  const days = Array.from({ length: dayCount }, (_, age) => trainingDay(age))
  const revisions = Object.fromEntries(days.map(({ dayId }) => [dayId, 1]))
  const record = loggedSetFixture({
    id: 'set-0',
    dayId: 'day-0',
    drillId: 1,
    load: kgLoad(200),
    personalRecord: null,
    optimisticSyncStatus: 'pending',
  })
  const checkRecord = () => isPossiblePersonalRecord(record, days, revisions)
  if (!checkRecord() || searchPlates().length === 0)
    throw new Error('A rule gave up early, so its time would say nothing')

  const nowMs = Date.parse(`${today}T18:00:00Z`)
  return [
    timed('Plate search: 300 kg on one end, 14 plate sizes', goalMs, searchPlates),
    timed('Record check', goalMs, checkRecord),
    timed('Weekly muscle summary', goalMs, () =>
      summarizeWeeklyMusclesForDate(days, today, null, muscleModel, currentYear),
    ),
    timed('Recovery summary', goalMs, () => buildCurrentRecoverySummary(days, { timeZone: 'Europe/Oslo' }, nowMs)),
  ]
}
