import { computed, type Ref, shallowRef } from 'vue'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { currentLocale } from '@/services/i18n/translate'
import type { DeckWeightDisplay, LiveDeckCard } from '@/training-day/live-deck/core/deck-types'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'
import type { SetLoggerProps } from '../logger-types'
import { buildMachinePlateGuide, buildPlateGuide } from './build-plate-guide'
import type { EquipmentKeypad } from './menu/menu-deps'
import type { LoadSetups } from './use-load-setups'

export interface PlateGuideDeps {
  props: SetLoggerProps
  loggerDrill: LoggerDrill
  loadSetups: LoadSetups
  loggerRows: Pick<LoggerRows, 'activeDraft' | 'suggestionsActive'>
  suggestionValues: { liveDeckCards: Readonly<Ref<readonly LiveDeckCard[]>> }
  activeEntry: Pick<EquipmentKeypad, 'focusedField'> & { suggestedActiveValue: Readonly<Ref<number | null>> }
}

/** Which plates make the weight in focus. They are solved only when a guide is read, and once for each weight. */
export function usePlateGuide({
  props,
  loggerDrill,
  loadSetups,
  loggerRows,
  suggestionValues,
  activeEntry,
}: PlateGuideDeps) {
  const { loadField } = loggerDrill
  const { weightUnit, drillSetups } = loadSetups
  const deckWeightDisplay = shallowRef<DeckWeightDisplay | null>(null)
  const isLoadFocused = computed(() => activeEntry.focusedField.value === loadField.value)

  function deckWeight(): number | null {
    const [card] = suggestionValues.liveDeckCards.value
    if (!card) return null
    const shown = deckWeightDisplay.value
    const isCurrent =
      shown?.contextKey === loggerDrill.liveDeckContextKey.value &&
      shown.cardKey === card.key &&
      shown.weightUnit === weightUnit.value
    if (isCurrent && shown.value !== null) return shown.value
    if (card.confirmedFields.includes(loadField.value)) return card.weight
    return loggerRows.suggestionsActive.value ? card.suggestedWeight : null
  }

  const plateGuideReferenceWeight = computed(() => {
    const typed = isLoadFocused.value ? loggerRows.activeDraft.value?.values[loadField.value] : null
    const onDeck = () => (props.presentation === 'deck' ? deckWeight() : null)
    return typed ?? onDeck() ?? (isLoadFocused.value ? activeEntry.suggestedActiveValue.value : null)
  })

  const sharedInput = () => ({
    catalog: loggerDrill.equipmentCatalog.value,
    referenceWeight: plateGuideReferenceWeight.value,
    weightUnit: weightUnit.value,
    locale: currentLocale.value,
  })

  const plateGuide = computed(() =>
    buildPlateGuide({
      ...sharedInput(),
      equipmentKey: primaryEquipmentKey(loggerDrill.drill.value),
      settings: drillSetups.value.seededPlateSettings,
      bar: drillSetups.value.selectedBarSetup,
      profileWeightUnit: loggerDrill.profileWeightUnit.value,
      equipmentName: loadSetups.equipmentName.value,
      equipmentSummary: loadSetups.equipmentSummary.value,
    }),
  )

  return {
    plateGuideReferenceWeight,
    plateGuide,
    keypadPlateGuide: computed(() => (isLoadFocused.value ? plateGuide.value : null)),
    plateLoadedMachineGuide: computed(() =>
      buildMachinePlateGuide({
        ...sharedInput(),
        equipmentKey: loggerDrill.loadEquipmentKey.value,
        settings: loadSetups.loadSettings.value,
      }),
    ),
    barSwitchAvailable: computed(() => loadSetups.settingsActionable.value && plateGuide.value?.canSwitchBar === true),
    onWeightDisplayChange(display: DeckWeightDisplay): void {
      deckWeightDisplay.value = display
    },
  }
}
