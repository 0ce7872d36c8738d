import { computed, type Ref } from 'vue'
import { getEquipmentLoadMeta, getEquipmentMeta, isFiledUnderRack } from '@/domain/catalog/equipment-meta'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import { drillEquipmentImageUrl } from '@/services/catalog/presentation/catalog-pictures'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { ExerciseInHand } from '../exercise-in-hand'
import { equipmentCountLabel } from '../rows/item-counts'
import {
  barSummaryText,
  catalogSetupDetailLabel,
  loadEquipmentName,
  machineRangeText,
  plateRangeText,
  setupValuesRangeLabel,
} from './equipment-texts'
import type { DrillSetups } from './setup-choice'

export interface EquipmentPresentationDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loadSettings: Readonly<Ref<EquipmentLoadSettings>>
  drillSetups: Readonly<Ref<DrillSetups>>
  plateUnit: Readonly<Ref<WeightUnit>>
  canOpenPlateGuide: Readonly<Ref<boolean>>
}

/** The equipment in words. */
export function useEquipmentTexts({
  hand,
  loggerDrill,
  loadSettings,
  drillSetups,
  plateUnit,
  canOpenPlateGuide,
}: EquipmentPresentationDeps) {
  const { drill, loadEquipmentKey, loadField, equipmentCatalog, profileWeightUnit } = loggerDrill

  const plainName = computed(() => {
    const key = loadEquipmentKey.value
    const isKnown = key && getEquipmentMeta(key, equipmentCatalog.value)
    return isKnown ? loadEquipmentName(key, drill.value, equipmentCatalog.value, currentLocale.value) : ''
  })
  const equipmentName = computed(() => plainName.value || translate('drill.equipmentLoadSetupSelectorLabel'))
  const countedEquipmentName = computed(() =>
    equipmentCountLabel(drill.value, currentLocale.value, equipmentCatalog.value, plainName.value),
  )

  const equipmentSummary = computed(() => {
    const { selectedBarSetup, selectedMachineSetup } = drillSetups.value
    if (loadField.value === 'addonWeight')
      return translate(hand.manualOptionalLoad ? 'drill.optionalLoadManual' : 'drill.optionalLoadNone')
    if (selectedBarSetup) return barSummaryText(selectedBarSetup, equipmentName.value, currentLocale.value)
    return (
      selectedMachineSetup?.label?.trim() ||
      countedEquipmentName.value ||
      translate('drill.equipmentLoadEquipmentLabel')
    )
  })

  const equipmentDetail = computed(() => {
    const { selectedMachineSetup, selectedSelectableSetup } = drillSetups.value
    const locale = currentLocale.value
    if (loadField.value !== 'addonWeight' && canOpenPlateGuide.value)
      return plateRangeText(loadSettings.value, plateUnit.value, locale)
    if (selectedMachineSetup) return machineRangeText(selectedMachineSetup, locale)
    if (isFiledUnderRack(drill.value, loadEquipmentKey.value, equipmentCatalog.value)) return ''
    if (selectedSelectableSetup) return setupValuesRangeLabel(selectedSelectableSetup.values, locale)
    return catalogSetupDetailLabel(loadEquipmentKey.value, profileWeightUnit.value, equipmentCatalog.value, locale)
  })

  return { equipmentName, equipmentSummary, equipmentDetail }
}

/** The equipment in pictures. */
export function useEquipmentPictures({ drill, loadEquipmentKey, equipmentCatalog }: LoggerDrill) {
  const log = useTrainingLogStore()
  const bodyVariant = computed(() => log.userProfile?.bodyVariant)

  return {
    loadVisualKind: computed(
      () => getEquipmentLoadMeta(loadEquipmentKey.value, equipmentCatalog.value)?.visualKind ?? null,
    ),
    equipmentImageUrl: computed(() => (drill.value ? drillEquipmentImageUrl(drill.value, bodyVariant.value) : null)),
  }
}
