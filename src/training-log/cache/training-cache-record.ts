/*
 * Gives the shape and version of the record that a start reads back from the device, and decides
 * whether a stored value may be used as one. Small predicates over unknown values are combined by
 * `orNull` and `recordOf` and gathered per field in `fieldChecks`. Both exported checks of a
 * stored record draw on that table: one asks about the version alone, the other about every field.
 * Most checks look at the container and not at what lies in it, so passing them doesn't prove that
 * each programme or template is whole.
 */
import { isNonEmptyText, isOneOf, isRecord, recordOrEmpty } from '@/domain/basics/unknown-values'
import type { DrillRecordsMap } from '@/domain/drill-insights/record-runtime'
import type { TovrikReadiness } from '@/domain/muscles/readiness'
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { ProgramLinkedDay } from '@/domain/plans/program-run-types'
import type { ProgramExerciseState, ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { SessionTemplateRecord, SessionTemplateSummary } from '@/domain/plans/template-types'
import type { LastChanges } from '@/domain/profile/last-changes'
import type { RecommendationStartupManifest } from '@/domain/profile/recommendation-startup-manifest'
import type { UserProfile } from '@/domain/profile/user-profile'
import { isLaterVersion } from '@/services/cache/stored-version'
import type { CachedDayIds } from '../getters/leading-days'

export const trainingCacheKey = 'training'
/**
 * Stored days and personal records are not normalised again, so a change of what `normalizeTrainingDay` or
 * `normalizeRecordMap` gives needs a new version.
 */
export const trainingCacheSchemaVersion = '2026-12-27-days-without-figures-11'
/** `day-entry-format.ts` still reads the days that were stored under it. */
const formerCacheSchemaVersion = '2026-12-27-days-in-columns-10'
export const recommendationEvidenceCacheKey = 'home-recommendation-evidence-v10'

/** What the device keeps of the replica between runs. The days themselves lie in the day archive. */
export interface TrainingCacheRecord extends CachedDayIds {
  /**
   * After a start the writer remembers the version that was read, not the present one. A record
   * under the former version therefore counts as changed, and the next save rewrites it.
   */
  cacheSchemaVersion: string
  offlineDayRevisions?: Record<string, number> | null
  recoverySummary: RecoverySummary | null
  tovrikReadiness: TovrikReadiness | null
  recommendationStartupManifest: RecommendationStartupManifest | null
  /**
   * Null while the records have not been loaded and none are held; an empty map says that they
   * were loaded and there are none.
   */
  drillRecords: DrillRecordsMap | null
  favorites: number[] | null
  hiddenDrillIds: number[]
  neverSuggestDrillIds: number[]
  drillNotes: Record<number, string>
  settingsRevision?: number
  lastSettingChanges?: LastChanges | null
  userProfile: UserProfile | null
  programs: ProgramRecord[]
  programSessionsByProgramId: Record<string, ProgramSessionRecord[]>
  programExerciseStatesByProgramId: Record<string, ProgramExerciseState[]>
  programStartHistoryByProgramId: Record<string, ProgramLinkedDay[]>
  sessionTemplates: SessionTemplateSummary[]
  sessionTemplateDetailsById: Record<string, SessionTemplateRecord>
  /** Of both, the new ones that the backend had yet to confirm. */
  unsentPlanIds?: readonly string[]
}

/**
 * Lies under a key of its own, so new evidence is saved without writing the training record again.
 */
export interface RecommendationEvidenceCacheEntry {
  snapshot: RecommendationSnapshot
  savedAtMs: number
  /** Spares a start the hashes. */
  isIntact: boolean
}

/** Its days may lack what this release expects of them, and must not be written as this release would. */
export function isOfLaterRelease(stored: unknown): boolean {
  const { cacheSchemaVersion } = recordOrEmpty(stored)
  return isLaterVersion(cacheSchemaVersion, trainingCacheSchemaVersion, [formerCacheSchemaVersion])
}

type Check = (value: unknown) => boolean

/**
 * Lets null through but not undefined, so a field that may be absent has to be turned into null
 * before it gets here.
 */
const orNull =
  (check: Check): Check =>
  (value) =>
    value === null || check(value)
/**
 * An empty record passes, since `every` holds for no values.
 */
const recordOf =
  (check: Check): Check =>
  (value) =>
    isRecord(value) && Object.values(value).every(check)
const isIdList: Check = (value) => Array.isArray(value) && value.every(Number.isSafeInteger)
const isTextIdList: Check = (value) => Array.isArray(value) && value.every(isNonEmptyText)

/**
 * Zero is a valid revision; -1, 1.5, NaN and "3" are not.
 */
export function isStoredRevision(value: unknown): value is number {
  return typeof value === 'number' && Number.isSafeInteger(value) && value >= 0
}

/**
 * Missing load settings are read as an empty record, so their three lists come out undefined and
 * the check fails instead of throwing.
 */
function isEquipmentProfileRecord(value: unknown): boolean {
  const { id, name, selectedEquipmentKeys, availableVariantFamilyIds, equipmentLoadSettings } = recordOrEmpty(value)
  const { setups, setupSelections, plateWeights } = recordOrEmpty(equipmentLoadSettings)
  const lists = [selectedEquipmentKeys, availableVariantFamilyIds, setups, setupSelections, plateWeights]
  return isNonEmptyText(id) && isNonEmptyText(name) && lists.every(Array.isArray)
}

/**
 * The default has to be one of the listed profiles. An empty list passes `every` but fails `some`,
 * so a profile without equipment is refused.
 */
function isCachedProfile(value: unknown): boolean {
  const { equipmentProfiles, weightDisplayMode, defaultEquipmentProfileId } = recordOrEmpty(value)
  return (
    Array.isArray(equipmentProfiles) &&
    equipmentProfiles.every(isEquipmentProfileRecord) &&
    equipmentProfiles.some((profile) => recordOrEmpty(profile).id === defaultEquipmentProfileId) &&
    isOneOf(['total', 'per_item'], weightDisplayMode)
  )
}

/**
 * The `Record` type demands an entry for each field of the interface, optional ones too, so a new
 * field doesn't compile without its check.
 */
const fieldChecks: Record<keyof TrainingCacheRecord, Check> = {
  // A later release's version passes as well: its diary may be read, while the controller refuses
  // to save over it.
  cacheSchemaVersion: (value) =>
    isOneOf([trainingCacheSchemaVersion, formerCacheSchemaVersion], value) ||
    isOfLaterRelease({ cacheSchemaVersion: value }),
  offlineDayRevisions: (value) => orNull(recordOf(isStoredRevision))(value ?? null),
  leadingDayIds: isTextIdList,
  olderDayIds: isTextIdList,
  recoverySummary: orNull(isRecord),
  tovrikReadiness: orNull(isRecord),
  recommendationStartupManifest: orNull(isRecord),
  drillRecords: orNull(recordOf(Array.isArray)),
  favorites: orNull(isIdList),
  hiddenDrillIds: isIdList,
  neverSuggestDrillIds: isIdList,
  drillNotes: recordOf((note) => typeof note === 'string'),
  // The field is optional, and an absent revision is checked as 0, which passes.
  settingsRevision: (value) => isStoredRevision(value ?? 0),
  lastSettingChanges: (value) => recordOf(isStoredRevision)(value ?? {}),
  userProfile: orNull(isCachedProfile),
  programs: Array.isArray,
  programSessionsByProgramId: recordOf(Array.isArray),
  programExerciseStatesByProgramId: recordOf(Array.isArray),
  programStartHistoryByProgramId: recordOf(Array.isArray),
  sessionTemplates: Array.isArray,
  sessionTemplateDetailsById: recordOf(isRecord),
  unsentPlanIds: (value) => isTextIdList(value ?? []),
}

/** Whether days that were stored with this record can be read, also when the record itself is damaged. */
export function hasReadableDays(stored: unknown): boolean {
  // Null passes because no record is there to contradict the days.
  return stored === null || fieldChecks.cacheSchemaVersion(recordOrEmpty(stored).cacheSchemaVersion)
}

/**
 * One bad field refuses the whole record. With the present version and `favorites: "7"` this gives
 * false while `hasReadableDays` still gives true, so the days can be read without the record.
 * Fields that the table doesn't know are ignored.
 */
export function isValidTrainingCacheRecord(value: unknown): value is TrainingCacheRecord {
  return isRecord(value) && Object.entries(fieldChecks).every(([field, check]) => check(value[field]))
}
