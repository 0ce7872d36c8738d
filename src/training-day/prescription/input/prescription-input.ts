import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import { restrictSettingsToSetup } from '@/domain/equipment/setup-resolution'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import { evidenceAsOf } from '@/domain/prescription/capacity-assessment'
import { defaultTimeZone } from '@/domain/time/time-zones'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { type LoadValue, loadValueToKg, type WeightUnit } from '@/domain/units/load-value'
import type { WeightDisplayMode } from '@/domain/units/weight-display'
import { buildEquipmentIdentity } from '@/planning/prescription/input/equipment-identity'
import { withFormOfToday } from '@/planning/prescription/input/form-today'
import { buildInjuryContext, type InjuryStatus } from '@/planning/prescription/input/injury-context'
import { resolvePlanSource } from '@/planning/prescription/input/plan-source'
import type { ExercisePrescriptionInput, OptionalLoadChoice } from '@/planning/prescription/prescription-input-types'
import type { FrozenPrescriptionAnchor } from '@/planning/prescription/prescription-types'
import { buildDrillHistorySummary } from '@/planning/suggestion/evidence/drill-history'
import { createRecordMemo } from '@/planning/suggestion/evidence/record-memo'
import { withDayRenamed, withFirstDayId } from '@/services/day-ids'
import { type DayEvidenceContext, type DrillEvidence, drillEvidenceOf } from './day-evidence'

/** The day, the place and the lifter's choices that a drill is prescribed for. */
export interface PrescriptionSetting {
  day: TrainingDay
  dayEvidence: DayEvidenceContext
  injuries: InjuryStatus
  /** The location's bars and plates as they are now. */
  equipmentLoadSettings: EquipmentLoadSettings
  equipmentCatalog: EquipmentCatalog | null
  equipmentLoadSetupId: string | null
  preferredWeightUnit: WeightUnit
  profileWeightDisplayMode: WeightDisplayMode | null
  optionalLoadMode: OptionalLoadChoice['mode']
  lastAddedLoad: LoadValue | null
  isHistoryCorrected: boolean
  findAnchor: (key: string) => FrozenPrescriptionAnchor | null
  /** Of any equipment. */
  findFrozenSetCount: (drillId: number, planKey: string) => number | null
}

export interface PreparedPrescriptionInput {
  input: ExercisePrescriptionInput
  optionalLoadEquipmentKey: string | null
  equipmentIdentity: string
  anchorKey: string
}

/** What the keys of an exercise's anchors begin with, whatever its plan and equipment. */
function exerciseAnchorKey(dayId: string, sourceExerciseInstanceId: string): string {
  const exercise = withFirstDayId({ dayId, sourceExerciseInstanceId })
  return `${exercise.dayId}:${exercise.sourceExerciseInstanceId}:revision:`
}

// Load ladders are remembered by the identity of their settings, so a restriction must stay the same record.
const restrictions = new WeakMap<EquipmentLoadSettings, Map<string, EquipmentLoadSettings | null>>()

function settingsForSetup(
  settings: EquipmentLoadSettings,
  equipmentKey: string | null,
  variantFamilyId: number | null,
  setupId: string | null,
) {
  const bySetup = restrictions.get(settings) ?? new Map<string, EquipmentLoadSettings | null>()
  const key = `${equipmentKey} ${variantFamilyId} ${setupId}`
  const restricted = bySetup.get(key) ?? restrictSettingsToSetup(settings, equipmentKey, variantFamilyId, setupId)
  restrictions.set(settings, bySetup.set(key, restricted))
  return restricted
}

function equipmentOf(drill: DrillRecord, setting: PrescriptionSetting, optionalLoadEquipmentKey: string | null) {
  const { equipmentLoadSettings: settings, equipmentCatalog } = setting
  const isManual = setting.optionalLoadMode === 'manual'
  const setupId = isManual ? null : setting.equipmentLoadSetupId
  const equipmentKey = isManual ? null : (optionalLoadEquipmentKey ?? primaryEquipmentKey(drill))
  return {
    equipmentLoadSettings: settingsForSetup(settings, equipmentKey, drill.variantFamilyId, setupId),
    equipmentIdentity: buildEquipmentIdentity({
      settings,
      equipmentKey,
      setupId,
      drillId: drill.id,
      groupId: drill.groupId,
      variantFamilyId: drill.variantFamilyId,
      preferredUnit: setting.preferredWeightUnit,
      physicalEquipmentCount: getDrillEquipmentCount(drill, equipmentKey),
      equipmentCatalog,
    }),
  }
}

const rememberSummary = createRecordMemo<DrillHistorySummary>()

/**
 * What earlier days say. The day's own sets move its next loads, but must not rewrite the plan that they follow. So it
 * is the same after each of them, and is worked out once.
 */
function historySummaryOf(
  drill: DrillRecord,
  setting: PrescriptionSetting,
  evidence: DrillEvidence,
): DrillHistorySummary | null {
  const { snapshot } = setting.dayEvidence
  if (!snapshot || !evidence.usable) return null
  const { referenceDate } = snapshot.manifest
  const earlier = evidence.entry && evidenceAsOf(evidence.entry, referenceDate, { excludedDayId: setting.day.dayId })
  const evidenceDays = earlier?.days ?? []
  const circumstances = {
    ...earlier?.facts,
    latestRelatedExerciseSessionDate: evidence.latestRelatedSessionDate,
    referenceDate,
    ownWeightKg: loadValueToKg(setting.day.ownWeight),
    equipmentLoadSettings: setting.equipmentLoadSettings,
    equipmentCatalog: setting.equipmentCatalog,
    preferredWeightUnit: setting.preferredWeightUnit,
  }
  // The list of days is made anew each time, but not the days.
  return rememberSummary(drill, [...evidenceDays, ...Object.values(circumstances)], () =>
    buildDrillHistorySummary({ drill, evidenceDays, ...circumstances }),
  )
}

function evidenceFieldsOf(dayEvidence: DayEvidenceContext, { entry, usable, latestRelatedSessionDate }: DrillEvidence) {
  const manifest = dayEvidence.snapshot?.manifest
  const unusableState = manifest ? 'invalid' : 'missing'
  return {
    ...dayEvidence.evidencePolicy,
    referenceDate: dayEvidence.referenceDate,
    timeZone: manifest?.timeZone ?? defaultTimeZone,
    evidenceDays: usable ? (entry?.starterEvidenceDays ?? []) : null,
    totalHistoryDayCount: entry?.totalHistoryDayCount ?? 0,
    evidenceLatestSessionDate: entry?.latestSessionDate ?? null,
    evidenceLatestCapacityObservationDate: entry?.latestCapacityObservationDate ?? null,
    evidenceLatestRelatedExerciseSessionDate: latestRelatedSessionDate,
    evidenceState: usable ? 'complete' : unusableState,
    evidenceSnapshotKey: manifest?.snapshotKey ?? null,
    evidenceSourceMutationRevision: manifest?.builtFromSourceMutationRevision ?? null,
  } satisfies Partial<ExercisePrescriptionInput>
}

export function buildPrescriptionInput(drill: DrillRecord, setting: PrescriptionSetting): PreparedPrescriptionInput {
  const { day, dayEvidence } = setting
  const evidence = drillEvidenceOf(drill, dayEvidence)
  const { source, optionalLoadEquipmentKey } = resolvePlanSource({
    ...setting,
    drill,
    summarizeHistory: () => historySummaryOf(drill, setting, evidence),
    findFrozenSetCount: ({ sourceExerciseInstanceId, sourceRevision }) =>
      setting.findFrozenSetCount(drill.id, exerciseAnchorKey(day.dayId, sourceExerciseInstanceId) + sourceRevision),
  })
  const { equipmentLoadSettings, equipmentIdentity } = equipmentOf(drill, setting, optionalLoadEquipmentKey)
  const exerciseKey = exerciseAnchorKey(day.dayId, source.sourceExerciseInstanceId)
  const planKey = `${exerciseKey}${source.sourceRevision}:drill:${drill.id}:equipment:${equipmentIdentity}`
  // Sets that went on to another drill must not stay in the frozen target. The revision can't tell: drafts hang on it.
  const ownSets = day.freeSessionExerciseSegments.findLast(({ drillId }) => drillId === drill.id)?.sets ?? null
  const anchorKey = ownSets === null ? planKey : `${planKey}:sets:${ownSets}`
  const anchor = setting.findAnchor(anchorKey)
  const input: ExercisePrescriptionInput = {
    ...evidenceFieldsOf(dayEvidence, evidence),
    dayId: day.dayId,
    dayDate: day.date,
    drill,
    source,
    injuryContext: buildInjuryContext(drill, setting.injuries),
    dayObservationState: day.detailLoaded ? 'complete' : 'missing',
    currentDayExercises: dayEvidence.observations,
    currentDayDrillContexts: dayEvidence.contexts,
    ownWeight: day.ownWeight,
    loadEquipmentKey: optionalLoadEquipmentKey,
    optionalLoadMode: setting.optionalLoadMode,
    lastAddedLoad: setting.lastAddedLoad,
    equipmentLoadSettings,
    equipmentCatalog: setting.equipmentCatalog,
    profileWeightDisplayMode: setting.profileWeightDisplayMode,
    preferredWeightUnit: setting.preferredWeightUnit,
    frozenAnchor: anchor && withDayRenamed(anchor, anchor.dayId, day.dayId),
  }
  return { input: withFormOfToday(input, day), optionalLoadEquipmentKey, equipmentIdentity, anchorKey }
}
