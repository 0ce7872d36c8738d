/*
 * Lists the movements that can be chosen for a new exercise and the presets for plyometrics. A
 * movement is offered when some equipment of the chosen group allows it, so this list depends on
 * the group and not on a single key. The wizard's equipment list then narrows the other way, by
 * the pattern chosen here.
 */
import { isPresent } from '@/domain/basics/lists'
import { movementPatternsForEquipment } from '@/domain/catalog/drill-creation-choices'
import { compareLocaleText, localizedLabelOf, pickLocalizedPair } from '@/domain/naming/localized-text'
import { movementPatternOptions } from '@/domain/naming/movement-pattern-options'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import { combinationPatternCardUrl, movementPatternCardUrl } from '@/services/catalog/presentation/catalog-pictures'
import { translate } from '@/services/i18n/translate'
import type { DrillEditorDraft, MovementChoice } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { bodyweightGroupKey, wizardKeysOfGroup } from './equipment-keys'

export interface MovementOption {
  key: MovementChoice
  label: string
  description: string
  explanation: string
  image: string | null
}

/** The patterns that a lifter can give an exercise. */
const explanationKeys = {
  hinge: 'movementPatterns.hingeExplain',
  squat: 'movementPatterns.squatExplain',
  horizontal_push: 'movementPatterns.horizontalPushExplain',
  vertical_push: 'movementPatterns.verticalPushExplain',
  horizontal_pull: 'movementPatterns.horizontalPullExplain',
  vertical_pull: 'movementPatterns.verticalPullExplain',
  isolation: 'movementPatterns.isolationExplain',
  carry: 'movementPatterns.carryExplain',
  explosive_full_body: 'movementPatterns.explosiveFullBodyExplain',
} as const

/**
 * The test also narrows the type, which lets the explanation be looked up by pattern. A pattern
 * without an entry above is not offered, even if the equipment allows it.
 */
const isChoosable = (pattern: MovementPattern): pattern is keyof typeof explanationKeys => pattern in explanationKeys

export function movementOptions(draft: DrillEditorDraft, setting: EditorSetting): MovementOption[] {
  const { equipment } = setting
  // Several keys may allow the same pattern. The repeats do no harm, as the list is only searched.
  const allowed = wizardKeysOfGroup(draft, setting).flatMap((key) => movementPatternsForEquipment(key, equipment))
  // Body weight is not among the keys, so its patterns are added separately. `flatMap` has built a
  // new array, so the catalogue's lists stay unchanged.
  if (draft.createEquipmentGroupKey === bodyweightGroupKey)
    allowed.push(...(equipment?.bodyweightDrillCreateMovementPatterns ?? []))

  // Going through the full list of patterns, rather than the allowed ones, gives a fixed order
  // without duplicates.
  const patterns = movementPatternOptions.map(({ value, labelKey, descriptionKey }): MovementOption | null =>
    isChoosable(value) && allowed.includes(value)
      ? {
          key: value,
          label: translate(labelKey),
          description: translate(descriptionKey),
          explanation: translate(explanationKeys[value]),
          image: movementPatternCardUrl(value) ?? combinationPatternCardUrl(),
        }
      : null,
  )
  const composite: MovementOption = {
    key: 'other',
    label: translate('drill.createWizardMovementOtherLabel'),
    description: translate('drill.createWizardMovementOtherHint'),
    explanation: translate('movementPatterns.otherExplain'),
    image: combinationPatternCardUrl(),
  }
  // The composite choice comes last and is there even when no pattern is allowed, so the list is
  // never empty.
  return [...patterns.filter(isPresent), composite]
}

export function plyoPresetOptions({ plyoPresets, language }: EditorSetting) {
  // Mapping first makes a new array, so sorting doesn't reorder the presets in the setting.
  return plyoPresets
    .map((preset) => ({
      key: preset.key,
      sortOrder: preset.sortOrder,
      label: localizedLabelOf(preset, language),
      description: pickLocalizedPair(language, preset.descriptionNo, preset.descriptionEn),
    }))
    .sort(
      (first, second) => first.sortOrder - second.sortOrder || compareLocaleText(first.label, second.label, language),
    )
}
