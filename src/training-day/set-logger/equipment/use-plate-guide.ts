import { computed, type Ref } from 'vue'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { currentLocale } from '@/services/i18n/translate'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import { buildMachinePlateGuide, buildPlateGuide } from './build-plate-guide'
import type { EquipmentKeypad } from './menu/menu-deps'
import type { LoadSetups } from './use-load-setups'

export interface PlateGuideDeps {
  loggerDrill: LoggerDrill
  loadSetups: LoadSetups
  loggerRows: Pick<LoggerRows, 'activeDraft'>
  activeEntry: Pick<EquipmentKeypad, 'focusedField'> & { suggestedActiveValue: Readonly<Ref<number | null>> }
}

/** Which plates make a weight. */
export function usePlateGuide({ loggerDrill, loadSetups, loggerRows, activeEntry }: PlateGuideDeps) {
  const { drillSetups } = loadSetups

  const sharedInput = (referenceWeight: number | null) => ({
    catalog: loggerDrill.equipmentCatalog.value,
    referenceWeight,
    weightUnit: loadSetups.weightUnit.value,
    locale: currentLocale.value,
  })

  const barGuideFor = (weight: number | null) =>
    buildPlateGuide({
      ...sharedInput(weight),
      equipmentKey: primaryEquipmentKey(loggerDrill.drill.value),
      settings: drillSetups.value.seededPlateSettings,
      bar: drillSetups.value.selectedBarSetup,
      profileWeightUnit: loggerDrill.profileWeightUnit.value,
      equipmentName: loadSetups.equipmentName.value,
      equipmentSummary: loadSetups.equipmentSummary.value,
    })

  return {
    barGuideFor,
    machineGuideFor: (weight: number | null) =>
      buildMachinePlateGuide({
        ...sharedInput(weight),
        equipmentKey: loggerDrill.loadEquipmentKey.value,
        settings: loadSetups.loadSettings.value,
      }),
    /** For the weight that is typed into a row. */
    keypadPlateGuide: computed(() => {
      const field = loggerDrill.loadField.value
      if (activeEntry.focusedField.value !== field) return null
      return barGuideFor(loggerRows.activeDraft.value?.values[field] ?? activeEntry.suggestedActiveValue.value)
    }),
  }
}
