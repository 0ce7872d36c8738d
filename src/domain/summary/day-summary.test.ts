import { describe, expect, test } from 'vitest'
import { daySet, figuredDay } from '../training-days/training-day.fixture'
import { buildDaySummary } from './build-day-summary'
import { buildDrillProgress } from './drill-progress'
import { previousSessionHss, previousWorkSession, workSetCountsOf } from './previous-session'
import { scoreChangePercent } from './score-change'

const now = Date.parse('2026-03-10T12:00:00Z')
const sets = (count: number) =>
  Array.from({ length: count }, (_, index) => daySet({ id: `set-${index}`, sourceExerciseInstanceId: 'slot' }))
const scores = (...values: number[]) =>
  Object.fromEntries(
    values.map((normalizedScore, index) => [`m${index}`, { normalizedScore, adequacyThresholdNormalizedScore: 70 }]),
  )
const activeProgramSession = {
  label: ' Legs ',
  phase: 'deload',
  exercises: [{ sourceExerciseInstanceId: 'slot', drillId: 1, sets: 4, carriedCompletedWorkSetCount: 0 }],
}
const summaryOf = (fields: Record<string, unknown>) => buildDaySummary(figuredDay(fields), now)

describe('buildDaySummary', () => {
  test('needs loaded sets', () => {
    expect([summaryOf({}), summaryOf({ detailLoaded: false })]).toEqual([null, null])
  })

  test('warm-ups count in the lifted weight only, as does a set without a drill', () => {
    const summary = summaryOf({
      exercises: [
        daySet({ rir: 10, hss: 1.3, performedOneRm: 99 }),
        daySet({ hss: 10.3, performedOneRm: 66 }),
        daySet({ drillId: 0, hss: 50 }),
      ],
    })
    expect(summary?.metrics.map(({ key, value }) => `${key} ${value}`)).toEqual([
      'duration_minutes 30',
      'exercise_count 1',
      'work_set_count 1',
      'warmup_set_count 1',
      'total_load_kg 1500',
      'total_hss 10',
    ])
    expect(summary?.topDrills).toMatchObject([
      { todayHss: 10, todayVolumeKg: 1000, todayBestOneRm: 66, totalSetCount: 2, completionPercent: null },
    ])
  })

  test('a zero of the backend is a value, and only its null falls back on the sets', () => {
    const summary = summaryOf({
      exercises: [daySet({ hss: 30 }), daySet({ drillId: 2, hss: 5 })],
      drillProgress: [{ drillId: 1, todayHSS: 0, todayVolumeKg: null }],
    })
    expect(summary?.topDrills).toMatchObject([{ drillId: 2 }, { drillId: 1, todayHss: 0, todayVolumeKg: 500 }])
  })

  test.each([
    [{ exercises: sets(1), muscleScoresV2: scores(69.6, 80) }, 'free_strong', ['weekly_volume_low']],
    [
      { exercises: sets(1), muscleScoresV2: scores(10, 80) },
      'free_balanced',
      ['free_balanced_session', 'weekly_volume_low'],
    ],
    [{ exercises: sets(6) }, 'free_balanced', ['free_balanced_session']],
    [{ exercises: sets(5) }, 'free_light', ['free_light_stimulus']],
    [
      { exercises: sets(6), activeProgramSession, muscleScoresV2: scores(10) },
      'program_completed',
      ['program_completed', 'weekly_volume_deload'],
    ],
    [{ exercises: sets(3), activeTemplateSession: activeProgramSession }, 'template_partial', ['template_partial']],
    [{ exercises: sets(4), activeProgramSession, sessionMode: 'free' }, 'program_detour', ['program_detour']],
  ])('case %# gets its verdict', (fields, heroKind, feedback) => {
    expect(summaryOf(fields)).toMatchObject({ heroKind, feedback: feedback.map((kind) => ({ kind })) })
  })

  test('top muscles are filtered before rounding and sorted after it', () => {
    const musclesOf = (...values: number[]) =>
      summaryOf({ exercises: sets(1), muscleScoresV2: scores(...values) })?.topMuscles.map(({ muscle }) => muscle)
    expect(musclesOf(0, 0.4, 50.1, 50.4)).toEqual(['m2', 'm3', 'm1'])
    expect(musclesOf(1, 2, 3, 4, 5, 6)).toHaveLength(5)
  })
})

describe('the previous session', () => {
  const currentDay = figuredDay({ exercises: [daySet({ hss: 33 })] })
  const starts: Record<string, string> = { morning: '08:00', dawn: '05:00', evening: '19:00' }
  const resolveDay = (dayId: string) =>
    starts[dayId] ? { date: '2026-03-10', startedAt: `2026-03-10T${starts[dayId]}:00Z` } : null
  const exercises = [
    ...currentDay.exercises,
    daySet({ dayId: 'evening', hss: 99 }),
    daySet({ dayId: 'morning', rir: 10, hss: 1.4 }),
    daySet({ dayId: 'dawn', rir: null, repetitions: 7.6, performedOneRm: 62 }),
    daySet({ dayId: 'dawn', rir: 10 }),
    daySet({ dayId: 'unloaded', date: '2026-03-01', hss: 29.6 }),
  ]
  const query = { currentDay, exercises, resolveDay }

  test('is the latest earlier day with HSS, or for the counts with a work set', () => {
    expect(previousSessionHss(query)).toBe(30)
    expect(workSetCountsOf(previousWorkSession({ ...query, drillId: 1 }) ?? [])).toEqual({ setCount: 1, repCount: 8 })
    expect(previousWorkSession({ ...query, drillId: 2 })).toBeNull()
  })

  test('gives the progress rows, which leave the figures of the day as its sets give them', () => {
    const drillProgress = buildDrillProgress(query)
    expect(drillProgress).toMatchObject([
      {
        todayHSS: 33,
        previousSessionHss: 30,
        dayTrend: 10,
        previousSessionVolumeKg: 880,
        previousSessionBestOneRm: 62,
      },
    ])
    const firstTime = buildDrillProgress({ ...query, exercises: [] })
    expect(buildDaySummary({ ...currentDay, drillProgress: firstTime }, now)).toEqual(buildDaySummary(currentDay, now))
  })
})

test.each([
  [100, 20],
  [120, 0],
  [150, -20],
  [null, null],
])(
  'against %s, with a first-time drill and one without a score in neither sum, the score changes by %s percent',
  (previousSessionHss, change) => {
    const firstTime = { drillId: 2, todayHSS: 500, previousSessionHss: null }
    const withoutRir = { drillId: 3, todayHSS: 0, previousSessionHss: 300 }
    const drills = [{ drillId: 1, todayHSS: 120, previousSessionHss }, firstTime, withoutRir]
    expect(scoreChangePercent({ activeProgramSession: null }, drills)).toBe(change)
  },
)

test('an easier workout is planned to be less, and compared with none', () => {
  const easier = figuredDay({ activeProgramSession })
  expect(scoreChangePercent(easier, [{ drillId: 1, todayHSS: 50, previousSessionHss: 100 }])).toBeNull()
})
