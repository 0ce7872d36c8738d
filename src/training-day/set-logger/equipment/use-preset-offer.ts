import { computed, shallowReadonly, shallowRef, watch } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import type { SelectableValuePreset } from '@/domain/catalog/equipment-catalog'
import type { SetupEdit } from '@/domain/equipment/edits/setup-replacement'
import { loadValueLabel } from '@/domain/equipment/edits/value-labels'
import { weightsInUnit } from '@/domain/equipment/edits/weight-lists'
import type { EquipmentLoadSetup, SelectableValuesLoadSetup } from '@/domain/equipment/load-settings'
import type { LoadValue } from '@/domain/units/load-value'
import { currentLocale } from '@/services/i18n/translate'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import { presetLabel, presetSampleText } from './equipment-texts'
import { withPresetValues } from './menu/menu-edits'
import {
  addSelectableValue,
  matchingSelectablePreset,
  raiseStackMaximum,
  selectablePresetsInUnit,
} from './setups/setup-edits'
import type { LoadSetups } from './use-load-setups'

export interface PresetOfferDeps {
  loggerDrill: LoggerDrill
  loadSetups: LoadSetups
  loggerRows: Pick<LoggerRows, 'activeDraft'>
}

export interface SelectablePresetOffer {
  setupId: string
  preset: SelectableValuePreset
  value: LoadValue
  /** What the answer leads to. */
  goOn(): void
}

export type PresetOffer = ReturnType<typeof usePresetOffer>

interface TypedWeight<Setup = SelectableValuesLoadSetup> {
  setup: Setup
  value: LoadValue
}

/** Far above the heaviest, a digit was typed too much: the set may keep that, the equipment must not. */
const isLikelyWeight = (value: number, heaviest = 0) => value <= 2 * heaviest

/**
 * A typed weight that the equipment is not known to have. The dumbbell rack gets it, or its whole progression; a machine's
 * stack reaches up to it from then on.
 */
export function usePresetOffer({ loggerDrill, loadSetups, loggerRows }: PresetOfferDeps) {
  const { equipmentCatalog, loadField } = loggerDrill
  const offer = shallowRef<SelectablePresetOffer | null>(null)

  function reset(): void {
    offer.value = null
  }

  /** As it is marked on one item. */
  function typedWeight(): TypedWeight<EquipmentLoadSetup> | null {
    const setup = loadSetups.setupInUse.value
    // A sandbag is filed under the dumbbells, but is none. The lifter's own machine has a stack of its own.
    if (setup?.kind === 'selectable_values' && loggerDrill.drill.value?.customEquipment) return null
    const value = loggerRows.activeDraft.value?.values[loadField.value]
    if (!setup || !isPositiveNumber(value)) return null
    return { setup, value: { value: value / loggerDrill.itemsPerEntry.value, unit: loadSetups.weightUnit.value } }
  }

  function save(edit: SetupEdit | null): void {
    if (edit) loadSetups.saveLoadSettings(loadSetups.withScopedSelection(edit.settings, edit.setup))
  }

  function addValue(setupId: string, value: LoadValue): void {
    const edit = addSelectableValue({ settings: loadSetups.loadSettings.value, setupId, value })
    if (edit?.added) save(edit)
  }

  /** Only a rack that has progressions learns from what is typed. */
  function isForRack({ setup, value: { value, unit } }: TypedWeight): boolean {
    const heaviest = Math.max(...weightsInUnit(setup.values, unit))
    return (
      isLikelyWeight(value, heaviest) &&
      selectablePresetsInUnit(setup.equipmentKey, unit, equipmentCatalog.value).length > 0
    )
  }

  /** Goes on at once, unless the typed weight belongs to another progression than the rack's: then that is asked first. */
  function leaveRackWeight(typed: TypedWeight, goOn: () => void): void {
    const preset = matchingSelectablePreset({ ...typed, equipmentCatalog: equipmentCatalog.value })
    if (preset) {
      offer.value = { setupId: typed.setup.id, preset, value: typed.value, goOn }
      return
    }
    if (isForRack(typed)) addValue(typed.setup.id, typed.value)
    goOn()
  }

  function leaveLoadField(goOn: () => void): void {
    const typed = typedWeight()
    const { setup, value } = typed ?? {}
    if (setup?.kind === 'selectable_values' && value) {
      leaveRackWeight({ setup, value }, goOn)
      return
    }
    if (setup?.kind === 'fixed_increment' && value && isLikelyWeight(value.value, setup.maximum?.value)) {
      save(raiseStackMaximum(loadSetups.loadSettings.value, setup, value))
    }
    goOn()
  }

  function answer(act: (answered: SelectablePresetOffer) => void): void {
    const answered = offer.value
    if (!answered) return
    reset()
    act(answered)
    answered.goOn()
  }

  watch(loadSetups.menu.showWeightRegistrationMenu, (isShown) => isShown || reset())

  return {
    selectablePresetOffer: shallowReadonly(offer),
    /** The placeholders of the offer's texts. */
    offerWording: computed(() => {
      if (!offer.value) return null
      const { preset, value } = offer.value
      return {
        preset: presetLabel(preset, currentLocale.value),
        values: presetSampleText(preset, value.value, currentLocale.value),
        weight: loadValueLabel(value, currentLocale.value),
      }
    }),
    leaveLoadField,
    keepSingleWeight: () => answer(({ setupId, value }) => addValue(setupId, value)),
    takeOfferedPreset: () =>
      answer(({ setupId, preset }) => save(withPresetValues(loadSetups.loadSettings.value, setupId, preset))),
    reset,
  }
}
