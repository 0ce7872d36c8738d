import type { MessageKey } from '@/locales/message-types'
import type { IconKind } from '@/ui/icons/icon-kinds'

interface EquipmentGuidePoint {
  icon: IconKind
  titleKey: MessageKey
  bodyKey: MessageKey
}

interface EquipmentGuideTopic {
  id: string
  icon: IconKind
  titleKey: MessageKey
  introKey: MessageKey
  points: readonly EquipmentGuidePoint[]
}

export const equipmentGuideTopics: readonly EquipmentGuideTopic[] = [
  {
    id: 'weight-entry',
    icon: 'strength',
    titleKey: 'explanations.weightEntryMeaningTitle',
    introKey: 'explanations.weightEntryMeaningIntro',
    points: [
      {
        icon: 'strength',
        titleKey: 'explanations.weightEntryFreeWeightsTitle',
        bodyKey: 'explanations.weightEntryFreeWeightsBody',
      },
      {
        icon: 'weight',
        titleKey: 'explanations.weightEntryBarbellTitle',
        bodyKey: 'explanations.weightEntryBarbellBody',
      },
      {
        icon: 'person',
        titleKey: 'explanations.weightEntryBodyweightTitle',
        bodyKey: 'explanations.weightEntryBodyweightBody',
      },
      {
        icon: 'bodyweight',
        titleKey: 'explanations.weightEntryAssistanceTitle',
        bodyKey: 'explanations.weightEntryAssistanceBody',
      },
    ],
  },
  {
    id: 'weight-units',
    icon: 'balance',
    titleKey: 'explanations.mixedWeightUnitsTitle',
    introKey: 'explanations.mixedWeightUnitsScenario',
    points: [
      {
        icon: 'equipment',
        titleKey: 'explanations.mixedWeightUnitsStepEquipmentTitle',
        bodyKey: 'explanations.mixedWeightUnitsStepEquipmentBody',
      },
      {
        icon: 'sliders',
        titleKey: 'explanations.mixedWeightUnitsStepOverrideTitle',
        bodyKey: 'explanations.mixedWeightUnitsStepOverrideBody',
      },
      {
        icon: 'history',
        titleKey: 'explanations.mixedWeightUnitsHistoryTitle',
        bodyKey: 'explanations.mixedWeightUnitsResult',
      },
    ],
  },
  {
    id: 'multiple-machines',
    icon: 'copy',
    titleKey: 'explanations.multipleMachinesTitle',
    introKey: 'explanations.multipleMachinesIntro',
    points: [
      {
        icon: 'tag',
        titleKey: 'explanations.multipleMachinesNameTitle',
        bodyKey: 'explanations.multipleMachinesNameBody',
      },
      {
        icon: 'balance',
        titleKey: 'explanations.multipleMachinesNumbersTitle',
        bodyKey: 'explanations.multipleMachinesNumbersBody',
      },
      {
        icon: 'tick',
        titleKey: 'explanations.multipleMachinesChooseTitle',
        bodyKey: 'explanations.multipleMachinesChooseBody',
      },
    ],
  },
  {
    id: 'equipment-weight-steps',
    icon: 'move',
    titleKey: 'explanations.equipmentWeightStepsTitle',
    introKey: 'explanations.equipmentWeightStepsIntro',
    points: [
      {
        icon: 'arrow-down',
        titleKey: 'explanations.equipmentWeightStepsRangeTitle',
        bodyKey: 'explanations.equipmentWeightStepsRangeBody',
      },
      {
        icon: 'move',
        titleKey: 'explanations.equipmentWeightStepsIncrementTitle',
        bodyKey: 'explanations.equipmentWeightStepsIncrementBody',
      },
      {
        icon: 'magic-wand',
        titleKey: 'explanations.equipmentWeightStepsSuggestionTitle',
        bodyKey: 'explanations.equipmentWeightStepsSuggestionBody',
      },
    ],
  },
  {
    id: 'bars-and-plates',
    icon: 'weight',
    titleKey: 'explanations.barsAndPlatesTitle',
    introKey: 'explanations.barsAndPlatesIntro',
    points: [
      {
        icon: 'weight',
        titleKey: 'explanations.barsAndPlatesBarTitle',
        bodyKey: 'explanations.barsAndPlatesBarBody',
      },
      {
        icon: 'dot',
        titleKey: 'explanations.barsAndPlatesPlatesTitle',
        bodyKey: 'explanations.barsAndPlatesPlatesBody',
      },
      {
        icon: 'balance',
        titleKey: 'explanations.barsAndPlatesTotalTitle',
        bodyKey: 'explanations.barsAndPlatesTotalBody',
      },
    ],
  },
  {
    id: 'equipment-and-suggestions',
    icon: 'magic-wand',
    titleKey: 'explanations.equipmentSuggestionsTitle',
    introKey: 'explanations.equipmentSuggestionsIntro',
    points: [
      {
        icon: 'strength',
        titleKey: 'explanations.equipmentSuggestionsExercisesTitle',
        bodyKey: 'explanations.equipmentSuggestionsExercisesBody',
      },
      {
        icon: 'checklist',
        titleKey: 'explanations.equipmentSuggestionsLoadsTitle',
        bodyKey: 'explanations.equipmentSuggestionsLoadsBody',
      },
      {
        icon: 'person',
        titleKey: 'explanations.equipmentSuggestionsBodyweightTitle',
        bodyKey: 'explanations.equipmentSuggestionsBodyweightBody',
      },
      {
        icon: 'history',
        titleKey: 'explanations.equipmentSuggestionsHistoryTitle',
        bodyKey: 'explanations.equipmentSuggestionsHistoryBody',
      },
    ],
  },
]
