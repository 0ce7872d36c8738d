import { computed, type Ref } from 'vue'
import { getDrillEquipmentCount } from '@/domain/catalog/drill-equipment'
import { getEquipmentLoadMeta, getPlateLoadingMeta } from '@/domain/catalog/equipment-meta'
import { type EquipmentLoadSettings, type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import { weightUnitLabel } from '@/domain/units/weight-format'
import type { LoggerDrafts } from '../core/use-logger-drafts'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { WeightNotation } from '../drafts/draft-types'
import type { ExerciseInHand } from '../exercise-in-hand'
import type { LoggerLoadContext } from './carry-load'
import { resolveMenuValues } from './menu/menu-values'
import {
  loadingSetupOf,
  machineEquipmentKeyOf,
  resolveDrillSetups,
  type SetupScope,
  settingsForSetup,
} from './setup-choice'
import { useWeightRegistrationMenu } from './setups/use-weight-registration-menu'
import { useEquipmentLocation } from './use-equipment-location'
import { useEquipmentPictures, useEquipmentTexts } from './use-equipment-presentation'

export interface LoadSetupsDeps {
  hand: ExerciseInHand
  loggerDrill: LoggerDrill
  loggerDrafts: LoggerDrafts
}

export type LoadSetups = ReturnType<typeof useLoadSetups>

function useSetupLoadContext(
  loggerDrill: LoggerDrill,
  scope: Readonly<Ref<SetupScope>>,
  loadSettingsForSetup: Readonly<Ref<EquipmentLoadSettings>>,
  weightUnit: Readonly<Ref<WeightUnit>>,
) {
  const { drill, loadMode, loadModel, equipmentCatalog, inputItemCount } = loggerDrill
  // A number, because the load model is made anew with every change of the drill's record or the day's weight.
  const baseLoad = computed(() => (loadMode.value === 'bodyweight' ? (loadModel.value.baseLoadKg ?? 0) : 0))

  /** What loads are rounded in on a setup. Each call makes new settings, whose ladders are not cached yet. */
  function setupLoadContext(setup: EquipmentLoadSetup | null): LoggerLoadContext {
    const equipmentKey = setup?.equipmentKey ?? scope.value.equipmentKey
    const mode = loadMode.value
    return {
      equipmentKey,
      defaultEquipmentCount: getDrillEquipmentCount(drill.value, equipmentKey),
      variantFamilyId: scope.value.variantFamilyId,
      equipmentLoadSettings: setup
        ? settingsForSetup({ ...scope.value, equipmentKey }, setup.id)
        : loadSettingsForSetup.value,
      equipmentCatalog: equipmentCatalog.value,
      preferredWeightUnit: setupUnit(setup) ?? weightUnit.value,
      calisthenics: mode === 'bodyweight',
      baseLoad: baseLoad.value,
      loadMode: mode === 'assisted' || mode === 'bodyweight' ? mode : 'weight',
      itemCount: mode === 'assisted' ? 1 : inputItemCount.value,
    }
  }

  return setupLoadContext
}

/** The equipment that the drill is loaded with. While the menu is open, it is the menu's working copy that counts. */
export function useLoadSetups({ hand, loggerDrill, loggerDrafts }: LoadSetupsDeps) {
  const { drill, loadEquipmentKey, loadField, equipmentCatalog, bodyweightAddonMode } = loggerDrill
  const menu = useWeightRegistrationMenu()
  const location = useEquipmentLocation(loggerDrill, menu)

  const variantFamilyId = computed(() => drill.value?.variantFamilyId ?? null)
  const loadSettings = computed(() => menu.pendingEquipmentLoadSettings.value ?? location.storedLoadSettings.value)
  const scope = computed<SetupScope>(() => ({
    settings: loadSettings.value,
    equipmentKey: loadEquipmentKey.value,
    variantFamilyId: variantFamilyId.value,
  }))
  const drillSetups = computed(() =>
    resolveDrillSetups({
      ...scope.value,
      equipmentCatalog: equipmentCatalog.value,
      setupId: loggerDrafts.setupId.value,
      loadField: loadField.value,
      profileWeightUnit: loggerDrill.profileWeightUnit.value,
      optionalLoadWeightUnit: hand.optionalLoadWeightUnit,
    }),
  )
  const setupInUse = computed(() => drillSetups.value.setupInUse)
  const loadingSetup = computed(() => loadingSetupOf(drillSetups.value))
  const loadingSetupId = computed(() => loadingSetup.value?.id)
  const loadSettingsForSetup = computed(() =>
    settingsForSetup({ ...scope.value, settings: location.storedLoadSettings.value }, loadingSetupId.value),
  )

  const weightUnit = computed<WeightUnit>(() => {
    const optionalUnit = loadField.value === 'addonWeight' ? hand.optionalLoadWeightUnit : null
    return optionalUnit ?? setupUnit(loadingSetup.value) ?? drillSetups.value.fallbackUnit
  })
  const weightNotation = computed<WeightNotation>((former) => {
    // The menu's choices are not confirmed yet.
    const isTransient = menu.pendingEquipmentLoadSettings.value !== null
    return {
      unit: (isTransient && former?.unit) || weightUnit.value,
      displayMode: loggerDrill.weightDisplayMode.value,
    }
  })
  const setupLoadContext = useSetupLoadContext(loggerDrill, scope, loadSettingsForSetup, weightUnit)

  /** A workout without equipment has no training location, and nowhere to keep what would be set up. */
  const keepsSetups = computed(() => location.currentProfile.value !== null)
  const machineEquipmentKey = computed(() =>
    drill.value && keepsSetups.value
      ? machineEquipmentKeyOf(loadEquipmentKey.value, variantFamilyId.value, equipmentCatalog.value)
      : null,
  )
  const machineSetupMissing = computed(() => !!machineEquipmentKey.value && !drillSetups.value.selectedMachineSetup)
  const canOpenPlateGuide = computed(
    () =>
      getEquipmentLoadMeta(loadEquipmentKey.value, equipmentCatalog.value)?.setupKind === 'plate_inventory' ||
      getPlateLoadingMeta(loadEquipmentKey.value, equipmentCatalog.value) !== null,
  )

  const menuValues = computed(() =>
    resolveMenuValues({
      setups: drillSetups.value,
      catalog: equipmentCatalog.value,
      loadEquipmentKey: loadEquipmentKey.value,
      machineEquipmentKey: machineEquipmentKey.value,
      bodyweightAddonMode: bodyweightAddonMode.value,
      canOpenPlateGuide: canOpenPlateGuide.value,
      menuWeightUnit: menu.pendingEquipmentWeightUnit.value ?? weightUnit.value,
      pendingSetupId: menu.pendingPhysicalLoadSetupId.value,
      isMenuOpen: menu.showWeightRegistrationMenu.value,
    }),
  )
  const plateUnit = computed(() => menuValues.value.plateUnit)
  const presentation = { hand, loggerDrill, loadSettings, drillSetups, plateUnit, canOpenPlateGuide }

  return {
    ...location,
    setupLoadContext,
    ...useEquipmentTexts(presentation),
    ...useEquipmentPictures(loggerDrill),
    menu,
    menuValues,
    loadSettings,
    loadSettingsForSetup,
    drillSetups,
    setupInUse,
    selectedMachineSetup: computed(() => drillSetups.value.selectedMachineSetup),
    selectedBarSetup: computed(() => drillSetups.value.selectedBarSetup),
    selectedSelectableSetup: computed(() => drillSetups.value.selectedSelectableSetup),
    /** Of the setup in use, and the same record until that or its settings change. */
    loggerLoadContext: computed(() => setupLoadContext(setupInUse.value)),
    weightUnit,
    weightUnitLabel: computed(() => weightUnitLabel(weightUnit.value)),
    /** Of the drafts' weights. */
    weightNotation,
    machineEquipmentKey,
    machineSetupMissing,
    requiresEquipmentSetupBeforeStart: computed(
      () => loggerDrill.supportsLoad.value && loadField.value === 'weight' && machineSetupMissing.value,
    ),
    settingsActionable: computed(() => {
      const hasChoices = menuValues.value.primarySetups.length > 0 || machineEquipmentKey.value !== null
      return (
        bodyweightAddonMode.value ||
        (keepsSetups.value && loadField.value === 'weight' && (loggerDrill.supportsLoadField.value || hasChoices))
      )
    }),
    reset: menu.reset,
  }
}
