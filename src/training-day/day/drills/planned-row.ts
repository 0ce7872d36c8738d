import { isPresent } from '@/domain/basics/lists'
import { getDrillEquipmentCount, primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { LoadContext } from '@/domain/equipment/loads/load-context'
import { resolveLoadInputUnit } from '@/domain/equipment/setup-resolution'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { ActiveProgramExercise, ActiveTemplateExercise } from '@/domain/plans/planned-exercise-types'
import { durationSecondsOf } from '@/domain/sets/logged-set'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { normalizeBodyweightKg } from '@/domain/units/body-weight'
import { formatBodyweightRelativeLoad } from '@/domain/units/bodyweight-load-labels'
import { buildLoadModel, convertLoadSpace, prescriptionLoadSpace, resolveLoadMode } from '@/domain/units/load-modes'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { formatRange } from '@/domain/units/range-format'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { displayModeDivisor, drillWeightDisplayMode } from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import { formatWeight } from '@/domain/units/weight-format'
import { normalizeConditioningTargets } from '@/planning/drafts/conditioning-targets'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { missingLoadKind } from '@/training-day/set-logger/rows/overview-rows'
import type { PlannedSet } from '@/widgets/sets/planned/planned-set-rows'
import { formatRirLabel, formatRirMidpointLabel } from '@/widgets/sets/rir-labels'
import type { GuidedExercise } from '../day-types'
import { isProgramExercise } from './guided-session'

/** What decides how a load is written. */
export interface LoadWording {
  preferredWeightUnit: WeightUnit
  profileWeightDisplayMode: string | null
  equipmentLoadSettings: EquipmentLoadSettings | null
  equipmentCatalog: EquipmentCatalog | null
  language: string
}

export interface PlannedRowSetting extends LoadWording {
  ownWeight: LoadValue | null
}

/** The unit that the drill's equipment is marked in, else the lifter's own. */
export function loadUnitOf(drill: DrillRecord | null, equipmentKey: string | null, wording: LoadWording): WeightUnit {
  return resolveLoadInputUnit({
    profileWeightUnit: wording.preferredWeightUnit,
    equipmentLoadSettings: wording.equipmentLoadSettings,
    equipmentCatalog: wording.equipmentCatalog,
    equipmentKey,
    drillId: drill?.id,
    groupId: drill?.groupId,
    variantFamilyId: drill?.variantFamilyId,
  }).unit
}

/** The loads that the drill's equipment can make. */
export function loadContextOf(
  drill: DrillRecord | null,
  equipmentKey: string | null,
  wording: LoadWording,
): LoadContext {
  return {
    equipmentKey,
    drillId: drill?.id,
    groupId: drill?.groupId,
    variantFamilyId: drill?.variantFamilyId,
    defaultEquipmentCount: getDrillEquipmentCount(drill, equipmentKey),
    equipmentLoadSettings: wording.equipmentLoadSettings,
    equipmentCatalog: wording.equipmentCatalog,
    preferredWeightUnit: loadUnitOf(drill, equipmentKey, wording),
    loadMode: drill && resolveLoadMode(drill),
  }
}

/** Null without a usable own weight: a card can do without its load, and must not take the screen down. */
function addonKgOf(exercise: GuidedExercise, kg: number, drill: DrillRecord, ownWeight: LoadValue | null) {
  const ownWeightKg = normalizeBodyweightKg(ownWeight)
  if (ownWeightKg === null) return null
  const model = buildLoadModel(drill, ownWeightKg)
  const storedSpace = prescriptionLoadSpace(isProgramExercise(exercise) ? 'program' : 'template', model.mode)
  return convertLoadSpace(kg, storedSpace, 'input', model)
}

function itemCountOf(drill: DrillRecord | null, equipmentKey: string | null, wording: LoadWording): number {
  if (!drill) return 1
  const { mode } = resolveWeightDisplayMode({
    equipmentKey,
    catalogWeightDisplayMode: drillWeightDisplayMode(drill),
    profileWeightDisplayMode: wording.profileWeightDisplayMode,
    equipmentCatalog: wording.equipmentCatalog,
  })
  return displayModeDivisor(mode, getDrillEquipmentCount(drill, equipmentKey))
}

export function guidedWeightLabel(
  exercise: GuidedExercise,
  drill: DrillRecord | null,
  setting: PlannedRowSetting,
): string | null {
  const kg = isProgramExercise(exercise) ? exercise.nextSuggestedWeight : exercise.suggestedWeight
  if (!isPresent(kg)) return null
  const optionalLoadKey = 'optionalLoadEquipmentKey' in exercise ? exercise.optionalLoadEquipmentKey : null
  const equipmentKey = optionalLoadKey || primaryEquipmentKey(drill)
  const unit = loadUnitOf(drill, equipmentKey, setting)
  const write = (loadKg: number) => formatWeight(loadKg, unit, setting.language)

  if (drill?.loadModifier === 'assisted') return formatBodyweightRelativeLoad(translate, 'assistance', write(kg), kg)
  if (drill?.calisthenics) {
    const addonKg = addonKgOf(exercise, kg, drill, setting.ownWeight)
    return addonKg === null
      ? null
      : formatBodyweightRelativeLoad(translate, 'bodyweight_addon', write(addonKg), addonKg)
  }
  const items = itemCountOf(drill, equipmentKey, setting)
  return items > 1 ? `${items}×${write(kg / items)}` : write(kg)
}

function programRepLabel({ nextRepMin, nextRepMax, repMin, repMax }: ActiveProgramExercise): string {
  const range = formatRange(nextRepMin ?? repMin, nextRepMax ?? repMax, currentLocale.value)
  return range && repetitionsText(range, currentWording())
}

function withTrackedTargets(exercise: ActiveTemplateExercise): ActiveTemplateExercise {
  return { ...exercise, ...normalizeConditioningTargets(exercise, trackingModeForUnit(exercise)) }
}

function repetitionTargetText({ repMin, repMax, suggestedRepetitions }: ActiveTemplateExercise): string {
  return (
    formatRange(repMin, repMax, currentLocale.value) ||
    (isPresent(suggestedRepetitions) ? repetitionsText(suggestedRepetitions, currentWording()) : '')
  )
}

function templateDetailLabel(exercise: ActiveTemplateExercise): string {
  const targets = withTrackedTargets(exercise)
  const seconds = durationSecondsOf({ minute: targets.suggestedMinute, second: targets.suggestedSecond })
  const meters = targets.suggestedMeter ?? 0
  const parts = [
    repetitionTargetText(targets),
    seconds > 0 && formatDurationSeconds(seconds),
    meters > 0 && `${formatNumber(meters, currentLocale.value)} m`,
  ]
  return parts.filter(Boolean).join(' · ') || translate('session.sessionTemplate')
}

function guidedRirTarget(exercise: GuidedExercise): { value: number; label: string } | null {
  if (isProgramExercise(exercise)) {
    const { targetRirMin: min, targetRirMax: max } = exercise
    return { value: Math.round((min + max) / 2), label: `RIR ${formatRirMidpointLabel(min, max)}` }
  }
  const value = exercise.targetRir
  if (!isPresent(value)) return null
  return {
    value,
    label: value === 0 ? `RIR ${translate('drill.rirNone')}` : formatRirLabel(value, { variant: 'standard' }),
  }
}

/** The one row that stands for all the sets that are left of a planned exercise. */
export function guidedPlannedSet(
  exercise: GuidedExercise,
  setCount: number,
  drill: DrillRecord | null,
  setting: PlannedRowSetting,
): PlannedSet {
  const weightLabel = guidedWeightLabel(exercise, drill, setting)
  const rir = guidedRirTarget(exercise)
  const lacksRepetitions = !isProgramExercise(exercise) && !repetitionTargetText(withTrackedTargets(exercise))
  return {
    setNumber: 1,
    setCount,
    individualSet: false,
    origin: 'suggestion',
    weightLabel,
    weightLabelKind: weightLabel === null ? missingLoadKind(drill) : null,
    detailLabel: isProgramExercise(exercise) ? programRepLabel(exercise) : templateDetailLabel(exercise),
    ...(lacksRepetitions && { repetitionRangeLabel: '' }),
    targetRir: rir?.value ?? null,
    targetRirLabel: rir?.label ?? null,
    note: null,
  }
}
