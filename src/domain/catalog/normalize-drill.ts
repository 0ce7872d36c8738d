/*
 * Builds a complete DrillRecord from untyped data. normalizeDrill reads the muscle groups first
 * and then merges the parts that the read functions return, each covering its own fields from the
 * same raw record. List rows that lack something essential become null and are filtered out, while
 * single fields fall back to null, 0 or an empty text. Some fields are accepted under a camelCase
 * or a snake_case name, with the camelCase one going first.
 */
import { distinct, isPresent } from '../basics/lists'
import {
  finiteOrNull,
  isOneOf,
  isRecord,
  isWholeBetween,
  listOrEmpty,
  recordOrEmpty,
  textOrNull,
} from '../basics/unknown-values'
import type { UnitId } from '../units/tracking-types'
import {
  choiceOrNull,
  flagOrNull,
  isFlagSet,
  optionalField,
  readMuscleShare,
  recordEntries,
  textEntries,
  verbatimTextOrNull,
} from './catalog-fields'
import {
  type CustomEquipment,
  commonnessLevels,
  type DrillEquipmentDetail,
  type DrillMuscleGroup,
  type DrillNameModifier,
  type DrillRecord,
  type DrillTitleBadge,
  drillDifficulties,
  equipmentRoles,
  type GuidedRoundProtocol,
  guidedRoundDirections,
  selectorModalityKeys,
  type TimeEstimateProfile,
} from './drill-record'
import { requireThumbnailVisualSource } from './drill-thumbnail'

type RawRecord = Record<string, unknown>

/** Throws on a bad stimulus factor or thumbnail source; every other unusable value falls back or is dropped. */
export function normalizeDrill(value: unknown): DrillRecord {
  const raw = recordOrEmpty(value)
  // The fallback 0 also appears in error messages and as the drillId of muscle rows that carry
  // none.
  const id = finiteOrNull(raw.id) ?? 0
  // A row that isn't a record still goes on to readMuscleShare as an empty one, instead of being
  // skipped like a bad badge or equipment row.
  const muscleGroups = listOrEmpty(raw.muscleGroups).map((row) => readMuscleGroup(recordOrEmpty(row), id))
  return {
    id,
    key: verbatimTextOrNull(raw.key) ?? '',
    ...readNames(raw),
    ...readClassification(raw),
    ...readTracking(raw),
    ...readPictures(raw, id),
    ...readGuide(raw),
    ...readEquipment(raw),
    ...readTrainingProfiles(raw),
    system: isFlagSet(raw.system),
    ...optionalField('updatedAt', verbatimTextOrNull(raw.updatedAt)),
    image: verbatimTextOrNull(raw.image),
    muscleGroups,
  }
}

/**
 * The three short texts stand in for one another, each with its own order of preference, so one is
 * enough to fill them all. With only shortdesc "Squat", label and desc become "Squat" too. With
 * label "Squat" and desc "Deep squat", shortdesc takes the label. The full description takes no
 * part and stays null when missing.
 */
function readNames(raw: RawRecord) {
  const label = verbatimTextOrNull(raw.label)
  const desc = verbatimTextOrNull(raw.desc)
  const shortdesc = verbatimTextOrNull(raw.shortdesc)
  return {
    label: label || shortdesc || desc || '',
    groupedDisplayNameEn: verbatimTextOrNull(raw.groupedDisplayNameEn),
    groupedDisplayNameNo: verbatimTextOrNull(raw.groupedDisplayNameNo),
    searchAliases: distinct(listOrEmpty(raw.searchAliases).map(textOrNull).filter(isPresent)),
    titleBadges: recordEntries(raw.titleBadges).map(readTitleBadge).filter(isPresent),
    baseLabelEn: verbatimTextOrNull(raw.baseLabelEn),
    baseLabelNo: verbatimTextOrNull(raw.baseLabelNo),
    nameModifiers: recordEntries(raw.nameModifiers).map(readNameModifier).filter(isPresent),
    ...optionalField('translations', raw.translations as DrillRecord['translations']),
    desc: desc || label || shortdesc || '',
    shortdesc: shortdesc || label || desc || '',
    fulldesc: verbatimTextOrNull(raw.fulldesc),
  }
}

/** A lifter's own equipment has weights of its own, so its drill is a family, whatever it is filed under. */
function readVariantFamily(raw: RawRecord): number | null {
  const familyId = finiteOrNull(raw.variantFamilyId ?? raw.variant_family_id)
  // A family id that is given wins, even 0. Otherwise a drill with id 812 and valid custom
  // equipment gets family 812, and one without such equipment gets null. Changing what
  // normalizeCustomEquipment accepts therefore also changes which drills form a family.
  return familyId ?? (normalizeCustomEquipment(raw.customEquipment) && finiteOrNull(raw.id))
}

function readClassification(raw: RawRecord) {
  return {
    groupId: finiteOrNull(raw.groupId) ?? 0,
    ...optionalField('selectorVariantOnly', flagOrNull(raw.selectorVariantOnly)),
    variantFamilyId: readVariantFamily(raw),
    replacementFamilyKey: verbatimTextOrNull(raw.replacementFamilyKey ?? raw.replacement_family_key),
    categoryId: finiteOrNull(raw.categoryId) ?? 0,
    ...optionalField('categoryDesc', verbatimTextOrNull(raw.categoryDesc)),
    ...optionalField('categoryDescEn', verbatimTextOrNull(raw.categoryDescEn)),
  }
}

function readTracking(raw: RawRecord) {
  // The guided protocol and the legacy units are kept for system drills only; on a user's own
  // drill they are ignored, whatever the raw record says.
  const isSystem = isFlagSet(raw.system)
  // The one legacy list that is accepted. Any other content leaves the field out altogether,
  // because spreading false adds nothing.
  const legacyUnitIds: UnitId[] = [4]
  return {
    // No default: the set rules refuse a tracking type that they don't know.
    unitId: finiteOrNull(raw.unitId) as UnitId,
    guidedRoundProtocol: isSystem ? readGuidedRoundProtocol(raw.guidedRoundProtocol) : null,
    ...(isSystem && isExactList(raw.legacyUnitIds, legacyUnitIds) && { legacyUnitIds }),
    calisthenics: isFlagSet(raw.calisthenics),
    machine: isFlagSet(raw.machine),
    percentOwnWeight: finiteOrNull(raw.percentOwnWeight),
  }
}

/**
 * The visual source is the one value here without a fallback: a missing or unknown one throws, and
 * the id tells which drill it was.
 */
function readPictures(raw: RawRecord, id: number) {
  // A duration outside the range is dropped, not moved to the nearest bound: 50 becomes null, not
  // 100.
  const frameMs = finiteOrNull(raw.animationFrameDurationMs)
  return {
    exerciseDbId: verbatimTextOrNull(raw.exerciseDbId),
    exerciseDbName: verbatimTextOrNull(raw.exerciseDbName),
    exerciseImg: verbatimTextOrNull(raw.exerciseImg),
    ...optionalField('exerciseImgFemale', verbatimTextOrNull(raw.exerciseImgFemale)),
    exerciseStillImagePath: verbatimTextOrNull(raw.exerciseStillImagePath),
    animationFrameDurationMs: isWholeBetween(frameMs, 100, 5000) ? frameMs : null,
    thumbnailVisualSource: requireThumbnailVisualSource(raw.thumbnailVisualSource, `Drill ${id}`),
  }
}

/**
 * A level or commonness outside its list becomes null, so code that reads these fields can rely on
 * the declared choices.
 */
function readGuide(raw: RawRecord) {
  return {
    instructions: textListOrNull(raw.instructions),
    techniqueCue: verbatimTextOrNull(raw.techniqueCue),
    difficulty: choiceOrNull(drillDifficulties, raw.difficulty),
    starterLevel: choiceOrNull(drillDifficulties, raw.starterLevel),
    onboardingPriority: finiteOrNull(raw.onboardingPriority),
    commonnessLevel: choiceOrNull(commonnessLevels, raw.commonnessLevel),
    target: verbatimTextOrNull(raw.target),
    bodyPart: verbatimTextOrNull(raw.bodyPart),
    secondaryMuscles: textListOrNull(raw.secondaryMuscles),
  }
}

function readEquipment(raw: RawRecord) {
  return {
    equipmentDetails: recordEntries(raw.equipmentDetails).map(readEquipmentDetail).filter(isPresent),
    equipmentVisualKey: verbatimTextOrNull(raw.equipmentVisualKey),
    equipmentImagePath: verbatimTextOrNull(raw.equipmentImagePath),
    equipmentImagePathFemale: verbatimTextOrNull(raw.equipmentImagePathFemale),
    customEquipment: normalizeCustomEquipment(raw.customEquipment),
    selectorModalityKey: choiceOrNull(selectorModalityKeys, raw.selectorModalityKey),
    weightDisplayMode: choiceOrNull(['total', 'per_item'], raw.weightDisplayMode),
    oneRmReliabilityTier: choiceOrNull(['default', 'low'], raw.oneRmReliabilityTier),
    defaultEquipmentCount: finiteOrNull(raw.defaultEquipmentCount),
    loadModifier: verbatimTextOrNull(raw.loadModifier),
  }
}

/**
 * finderBodyPositions goes through optionalField because the record declares it as optional; the
 * keys beside it are nullable and are present even without a value.
 */
function readTrainingProfiles(raw: RawRecord) {
  return {
    movementPattern: verbatimTextOrNull(raw.movementPattern),
    ...optionalField('finderBodyPositions', textListOrNull(raw.finderBodyPositions)),
    restProfileKey: verbatimTextOrNull(raw.restProfileKey),
    rirGuidanceKey: verbatimTextOrNull(raw.rirGuidanceKey),
    warmupProfileKey: verbatimTextOrNull(raw.warmupProfileKey),
    timeEstimateProfile: (raw.timeEstimateProfile ?? null) as TimeEstimateProfile | null,
  }
}

function readMuscleGroup(raw: RawRecord, drillId: number): DrillMuscleGroup {
  // The drill id serves as context for errors in the share, and below as the owner of a row that
  // names none. A drillId on the row itself takes precedence.
  const { percentage, ...share } = readMuscleShare(raw, `Drill ${drillId}`)
  return { id: finiteOrNull(raw.id) ?? 0, drillId: finiteOrNull(raw.drillId) ?? drillId, percentage, ...share }
}

/**
 * Both languages are required: a pair with only one label gives null, and the badge or modifier
 * that needs it is dropped.
 */
function readLabelPair(raw: RawRecord): { labelEn: string; labelNo: string } | null {
  const labelEn = textOrNull(raw.labelEn ?? raw.label_en)
  const labelNo = textOrNull(raw.labelNo ?? raw.label_no)
  return labelEn && labelNo ? { labelEn, labelNo } : null
}

/**
 * Only the labels can rule out a badge. An unknown kind counts as "equipment", and an unknown
 * render style becomes null.
 */
function readTitleBadge(raw: RawRecord): DrillTitleBadge | null {
  const labels = readLabelPair(raw)
  if (!labels) return null
  return {
    kind: raw.kind === 'modifier' ? 'modifier' : 'equipment',
    renderStyle: choiceOrNull(['parenthetical'], raw.renderStyle),
    ...labels,
  }
}

function readNameModifier(raw: RawRecord): DrillNameModifier | null {
  const labels = readLabelPair(raw)
  const modifierType = textOrNull(raw.modifierType ?? raw.modifier_type)
  const renderStyle = raw.renderStyle ?? raw.render_style
  // Stricter than for badges: a modifier with any other render style is dropped, since the record
  // type allows no other. The comparison also narrows the unknown value to that type.
  if (!labels || !modifierType || renderStyle !== 'parenthetical') return null
  return { modifierType, renderStyle, sortOrder: finiteOrNull(raw.sortOrder ?? raw.sort_order) ?? 0, ...labels }
}

function readEquipmentDetail(raw: RawRecord): DrillEquipmentDetail | null {
  const equipmentKey = textOrNull(raw.equipmentKey)
  // A row without a known role can't be placed in the order of equipmentRoles, so it is left out.
  // A missing count or usage text only becomes null.
  if (!equipmentKey || !isOneOf(equipmentRoles, raw.role)) return null
  return {
    equipmentKey,
    role: raw.role,
    equipmentCount: finiteOrNull(raw.equipmentCount),
    usageEn: verbatimTextOrNull(raw.usageEn),
    usageNo: verbatimTextOrNull(raw.usageNo),
  }
}

/** Null when the modality is unknown or a text is empty. */
export function normalizeCustomEquipment(value: unknown): CustomEquipment | null {
  const raw = recordOrEmpty(value)
  const label = textOrNull(raw.label)
  // "other" is allowed here, but not as the selectorModalityKey of the drill itself.
  const modalityKey = choiceOrNull([...selectorModalityKeys, 'other'], textOrNull(raw.modalityKey))
  const baseEquipmentKey = textOrNull(raw.baseEquipmentKey)
  const filterKey = textOrNull(raw.filterKey)
  return label && modalityKey && baseEquipmentKey && filterKey
    ? { label, modalityKey, baseEquipmentKey, filterKey }
    : null
}

function readGuidedRoundProtocol(raw: unknown): GuidedRoundProtocol | null {
  // The directions must be the complete list in its fixed order; a subset or another order rejects
  // the whole protocol.
  if (!isRecord(raw) || !isExactList(raw.directions, guidedRoundDirections)) return null
  const { kind, minimumHoldSeconds, maximumHoldSeconds, defaultHoldSeconds } = raw
  // Each check relies on the one before it, as the minimum bounds the maximum and both bound the
  // default. Holds of 6 to 8 seconds with a default of 7 pass; with a default of 9 the protocol is
  // rejected, not adjusted.
  const isValid =
    kind === 'four_way_isometric' &&
    isWholeBetween(minimumHoldSeconds, 5, 10) &&
    isWholeBetween(maximumHoldSeconds, minimumHoldSeconds, 10) &&
    isWholeBetween(defaultHoldSeconds, minimumHoldSeconds, maximumHoldSeconds)
  if (!isValid) return null
  // The directions are copied, so a change to one record's list can't reach the shared constant.
  return { kind, minimumHoldSeconds, maximumHoldSeconds, defaultHoldSeconds, directions: [...guidedRoundDirections] }
}

/**
 * Compares length, order and values strictly. The length check is needed because every() walks
 * only the expected items: without it, [4, 5] would pass for [4].
 */
function isExactList(value: unknown, expected: readonly unknown[]): boolean {
  return (
    Array.isArray(value) && value.length === expected.length && expected.every((item, index) => value[index] === item)
  )
}

/**
 * Keeps "no list" apart from "an empty list": anything but an array gives null, while an empty
 * array stays a list.
 */
function textListOrNull(value: unknown): string[] | null {
  return Array.isArray(value) ? textEntries(value) : null
}
