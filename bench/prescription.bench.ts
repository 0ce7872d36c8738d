import './device-globals'
import { createPinia, setActivePinia } from 'pinia'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { suggestedExerciseFixture, suggestionFixture } from '@/domain/plans/suggestion.fixture'
import { evidenceDate, evidenceDay } from '@/domain/prescription/prescription.fixture'
import { drillEvidenceFingerprint, drillEvidenceSchemaVersion } from '@/domain/sets/evidence-fingerprint'
import { daySet, detailedDay } from '@/domain/training-days/training-day.fixture'
import { buildExercisePrescription } from '@/planning/prescription/exercise-prescription'
import { freeSource, observedSet, prescriptionInput, setTargetsOf } from '@/planning/prescription/prescription.fixture'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { buildFrozenAnchor } from '@/planning/prescription/targets/frozen-anchor'
import { gymCatalog, gymLifter, liftDrill, sealedSnapshot } from '@/planning/suggestion/daily-suggestion.fixture'
import { loadLocalCacheJson } from '@/services/cache/local-cache'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { usePrescriptionAnchorStore } from '@/training-day/prescription/input/anchor-store'
import { useExercisePrescription } from '@/training-day/prescription/input/use-exercise-prescription'
import { useLocalRecommendationStore } from '@/training-log/recommendation/local-recommendation-store'
import { installDays, putDay } from '@/training-log/store/day-list'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { type Figure, percentile, timed } from './figures'
import { dayCount, referenceDay } from './reference-days'

const drills = Array.from({ length: 500 }, (_, index) => liftDrill(index + 1, 'horizontal_push', 1))
const todaysDrills = drills.slice(0, 10)
const setTargets = setTargetsOf([8, 70, 75], [8, 70, 75], [8, 70, 75], [8, 70, 75])
const evidenceDays = Array.from({ length: 36 }, (_, index) => evidenceDay(3 + index * 3))

function evidenceOf(drill: DrillRecord) {
  return {
    drillId: drill.id,
    evidenceSchemaVersion: drillEvidenceSchemaVersion,
    drillEvidenceInputFingerprint: drillEvidenceFingerprint(drill),
    totalWorkSetCount: evidenceDays.length * 3,
    starterEvidenceDays: evidenceDays,
    totalHistoryDayCount: evidenceDays.length,
    latestSessionDate: evidenceDate(3),
    latestCapacityObservationDate: evidenceDate(3),
  }
}

/** Logs a workout of ten suggested drills, and after each set reads all their prescriptions. */
function measureWorkout(): Figure[] {
  setActivePinia(createPinia())
  Object.assign(useCatalogStore(), gymCatalog, { drills })
  const log = useTrainingLogStore()
  log.userProfile = gymLifter
  log.homeRecommendationEvidence = sealedSnapshot({ drillEvidence: drills.map(evidenceOf) })
  const exercises = todaysDrills.map(({ id }) => suggestedExerciseFixture({ drillId: id, setTargets }))
  const place = { dayId: 'today', date: evidenceDate(0) }
  let today = {
    ...detailedDay({ ...place, entryMode: 'live', exercises: [] }),
    freeSessionSuggestion: suggestionFixture({ exercises }),
  }
  installDays(log, [today, ...Array.from({ length: dayCount - 1 }, (_, age) => referenceDay(age + 1))], 'build')
  log.routeContext = { ...log.routeContext, dayId: today.dayId }

  const { prescriptionForDrill } = useExercisePrescription({ previewOnly: true })
  const durations = todaysDrills.flatMap(({ id: drillId }) =>
    [1, 2, 3].map((setNumber) => {
      const set = daySet({
        ...place,
        id: `ex_${drillId}_${setNumber}`,
        drillId,
        setNumber,
        sourceExerciseInstanceId: `today:free:${drillId}`,
      })
      today = { ...today, exercises: [...today.exercises, set] }
      putDay(log, today)
      const start = performance.now()
      useLocalRecommendationStore().evidenceForDate()
      const overlaid = performance.now()
      for (const { id } of todaysDrills) prescriptionForDrill(id)
      return { withOverlay: performance.now() - start, alone: performance.now() - overlaid }
    }),
  )
  const median = (part: 'withOverlay' | 'alone') =>
    percentile(
      durations.map((duration) => duration[part]),
      0.5,
    )
  return [
    { name: 'Ten drills prescribed again after a logged set', value: median('withOverlay'), goal: 15, unit: 'ms' },
    { name: 'The same without laying the log over the snapshot', value: median('alone'), goal: 15, unit: 'ms' },
  ]
}

/** Eight exercises a workout, four workouts a week, up to today. */
function measureAnchors(prescription: ExercisePrescription | null): Figure {
  if (!prescription) throw new Error('Nothing was prescribed')
  const store = usePrescriptionAnchorStore()
  for (let age = dayCount - 1; age >= 0; age--) {
    const frozenAt = new Date(Date.now() - (age * 7 * millisecondsPerDay) / 4).toISOString()
    const anchor = buildFrozenAnchor(prescription, `day-${age}`, 'materialized', frozenAt)
    for (let place = 0; place < 8; place++)
      store.freezeAnchor(`${anchor.dayId}:${anchor.baseTargetId}:${place}`, anchor)
  }
  const stored = JSON.stringify(loadLocalCacheJson('exercise-prescription-anchors-v9'))
  return { name: 'Stored anchors after 1,500 workouts', value: stored.length / 1000, goal: 50, unit: 'kB' }
}

export function measure(): Figure[] {
  const input = prescriptionInput({
    source: freeSource({ suggestedWeight: 72.5, setTargets }),
    evidenceDays,
    totalHistoryDayCount: evidenceDays.length,
    currentDayExercises: [observedSet(1)],
  })
  return [
    ...measureWorkout(),
    timed('One prescription', 1, () => buildExercisePrescription(input), 200),
    measureAnchors(buildExercisePrescription(input)),
  ]
}
