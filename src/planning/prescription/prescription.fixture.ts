import {
  buildTestDrill,
  equipmentRow,
  muscleRow,
  testEquipmentCatalog,
  testMuscleIds,
} from '@/domain/catalog/catalog.fixture'
import { buildTestLoadSettings, inKg } from '@/domain/equipment/equipment.fixture'
import type { ActiveProgramExercise, ActiveTemplateExercise } from '@/domain/plans/planned-exercise-types'
import { activeProgramExerciseFixture, templateExerciseFixture } from '@/domain/plans/plans.fixture'
import type { ProgramPhase } from '@/domain/plans/program-types'
import { setTargetFixture } from '@/domain/plans/suggestion.fixture'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { evidenceDay, evidenceReferenceDate } from '@/domain/prescription/prescription.fixture'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import { buildExercisePrescription } from './exercise-prescription'
import { enteredLoadWindow } from './load-target'
import type {
  DayObservation,
  ExercisePrescriptionInput,
  InjuryContext,
  PrescriptionSource,
} from './prescription-input-types'
import type { ExercisePrescription, LoadTarget } from './prescription-types'

const identity = { sourceExerciseInstanceId: 'slot', sourceRevision: 'r1' }

const benchPress = buildTestDrill({ warmupProfileKey: 'barbell_ramp' })

export const pullUp = buildTestDrill({
  calisthenics: true,
  percentOwnWeight: 100,
  movementPattern: 'vertical_pull',
  warmupProfileKey: 'bodyweight_pull',
  equipmentDetails: [equipmentRow('pull_up_bar')],
  muscleGroups: [muscleRow(testMuscleIds.lats)],
})

/** Assisted by a stack from 5 to 100 kg by 5. */
export const assistedPullUp = buildTestDrill({
  ...pullUp,
  loadModifier: 'assisted',
  warmupProfileKey: 'machine_ramp',
  equipmentDetails: [equipmentRow('cable')],
})

export function programSource(
  fields: Partial<ActiveProgramExercise> = {},
  phase: ProgramPhase = 'training',
): PrescriptionSource {
  const plannedExercise = activeProgramExerciseFixture({ sets: 3, ...fields })
  return {
    ...identity,
    kind: 'program',
    session: { phase },
    plannedExercise,
    loadTargetState: plannedExercise.loadTargetState,
  }
}

export function templateSource(fields: Partial<ActiveTemplateExercise> = {}): PrescriptionSource {
  const plannedExercise = {
    ...templateExerciseFixture(),
    ...identity,
    plannedSourceExerciseInstanceId: 'slot',
    continuedFromSourceExerciseInstanceId: null,
    plannedDrillId: 1,
    plannedSets: 3,
    carriedCompletedWorkSetCount: 0,
    loadTargetState: 'authoritative' as const,
    ...fields,
  }
  return { ...identity, kind: 'template', plannedExercise, loadTargetState: plannedExercise.loadTargetState }
}

export function freeSource(fields: Partial<SessionTemplateExercise> = {}): PrescriptionSource {
  return {
    ...identity,
    kind: 'free_session',
    suggestionId: 'suggestion',
    plannedExercise: templateExerciseFixture(fields),
  }
}

export function setTargetsOf(...sets: [reps: number, minimumKg: number, maximumKg: number][]): SetTarget[] {
  return sets.map(([targetReps, suggestedWeightMin, suggestedWeightMax], index) =>
    setTargetFixture({ setNumber: index + 1, targetReps, suggestedWeightMin, suggestedWeightMax }),
  )
}

export function injuredAs(relevantState: InjuryContext['relevantState']): InjuryContext {
  return { state: 'complete', relevantState, relevantContextHash: relevantState, freshness: 'fresh' }
}

/** A work set of the prescribed exercise: 8 × 75 kg with two in reserve, which is a maximum of 100 kg. */
export function observedSet(setNumber: number, fields: Partial<DayObservation> = {}): DayObservation {
  return {
    exerciseId: `set-${setNumber}`,
    clientMutationId: null,
    drillId: 1,
    date: evidenceReferenceDate,
    registered: null,
    setNumber,
    unitId: 1,
    sourceExerciseInstanceId: identity.sourceExerciseInstanceId,
    syncState: 'synced',
    repetitions: 8,
    load: inKg(75),
    dumbbellCount: null,
    addonLoad: null,
    distanceMeters: null,
    durationSeconds: null,
    rir: 2,
    hss: 300,
    anomalyReview: null,
    ...fields,
  }
}

/** Six recent sessions that each show a maximum of 100 kg. */
export const steadyHistory = {
  evidenceDays: [3, 6, 9, 12, 15, 18].map((age) => evidenceDay(age)),
  totalHistoryDayCount: 6,
}

/** An 80 kg lifter without history, with three sets of bench press at 100 kg in a program. */
export function prescriptionInput(fields: Partial<ExercisePrescriptionInput> = {}): ExercisePrescriptionInput {
  return {
    dayId: 'today',
    dayDate: evidenceReferenceDate,
    referenceDate: evidenceReferenceDate,
    timeZone: 'Europe/Oslo',
    drill: benchPress,
    source: programSource(),
    evidenceDays: [],
    totalHistoryDayCount: 0,
    evidenceLatestSessionDate: null,
    evidenceLatestCapacityObservationDate: null,
    evidenceLatestRelatedExerciseSessionDate: null,
    evidenceState: 'complete',
    evidenceSnapshotKey: 'snapshot',
    evidenceSourceMutationRevision: 1,
    sourceFreshness: 'fresh',
    allowCachedCapacityEvidence: false,
    injuryContext: injuredAs('clear'),
    dayObservationState: 'complete',
    currentDayExercises: [],
    currentDayDrillContexts: [],
    ownWeight: inKg(80),
    loadEquipmentKey: null,
    optionalLoadMode: 'automatic',
    lastAddedLoad: null,
    equipmentLoadSettings: buildTestLoadSettings(),
    equipmentCatalog: testEquipmentCatalog,
    profileWeightDisplayMode: null,
    preferredWeightUnit: 'kg',
    frozenAnchor: null,
    ...fields,
  }
}

export function prescriptionFixture(fields: Partial<ExercisePrescriptionInput> = {}): ExercisePrescription {
  const prescription = buildExercisePrescription(prescriptionInput(fields))
  if (!prescription) throw new Error('The input gives no prescription')
  return prescription
}

/** Minimum, suggestion and maximum, as they are entered. */
export function enteredLoads(load: LoadTarget | null | undefined): (number | null)[] | null {
  if (!load) return null
  const { minimumKg, suggestedKg, maximumKg } = enteredLoadWindow(load)
  return [minimumKg, suggestedKg, maximumKg]
}
