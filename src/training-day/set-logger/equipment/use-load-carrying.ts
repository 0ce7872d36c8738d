import { nextTick, watch } from 'vue'
import { equipmentWeightLabel } from '@/domain/equipment/edits/value-labels'
import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'
import type { DraftLoadField, SetEditDraft } from '../drafts/draft-types'
import { isFieldConfirmed } from '../drafts/draft-values'
import { carryLoadToSetup, type LoadCarry, type UnitChangeMode } from './carry-load'
import type { SetupMenuDeps } from './menu/menu-deps'

function carriedCorrection(draft: SetEditDraft, field: DraftLoadField, carry: LoadCarry): SetEditDraft {
  const load = carryLoadToSetup(draft.values[field], carry)
  return {
    ...draft,
    values: { ...draft.values, [field]: load },
    originalValues: { ...draft.originalValues, [field]: carryLoadToSetup(draft.originalValues[field], carry) },
    confirmedFields: new Set([...draft.confirmedFields].filter((name) => load !== null || name !== field)),
    changedFields: new Set([...draft.changedFields, ...(load === null ? [] : [field])]),
  }
}

function refreshLoadText({ activeEntry, loggerDrill: { loadField } }: SetupMenuDeps): void {
  if (activeEntry.focusedField.value === loadField.value)
    void nextTick().then(() => activeEntry.refreshFieldText(loadField.value))
}

/** Entered weights stay the same load when the profile changes their unit, or whether they are entered in total. */
function followProfile(deps: SetupMenuDeps): void {
  const { loggerDrill, loggerDrafts, loadSetups } = deps

  // After the restore, because drafts follow their exercise to a new revision of its plan.
  watch(
    [loadSetups.weightNotation, loggerDrill.profileWeightUnit, loggerDrill.liveDeckContextKey],
    ([notation, profileUnit, exerciseKey], [earlier, earlierProfileUnit, earlierKey]) => {
      if (exerciseKey !== earlierKey) return
      // Where it is another setup that changes the unit, the weights have been carried to it.
      const unit = profileUnit === earlierProfileUnit ? notation.unit : earlier.unit
      if (loggerDrafts.rewriteWeights({ ...earlier, unit }, notation)) refreshLoadText(deps)
    },
    { flush: 'post' },
  )
}

/** Drafts hold bare numbers, so whatever changes their meaning must rewrite them. */
export function useLoadCarrying(deps: SetupMenuDeps) {
  const { loggerDrill, entryState, loggerDrafts, loadSetups } = deps
  const { loadField } = loggerDrill
  followProfile(deps)

  /** Selects the setup, and lets the corrected set or else the drafts follow it. */
  function carryValuesToSetup(
    setup: EquipmentLoadSetup,
    fromUnit: WeightUnit,
    mode: UnitChangeMode = 'convert_value',
  ): void {
    const carry: LoadCarry = { setup, loadContext: loadSetups.setupLoadContext(setup), fromUnit, mode }
    const field = loadField.value
    const controller = loggerDrafts.getController()
    const corrected = entryState.correctionDraft.value
    if (corrected) {
      const weightUnit = setupUnit(setup) ?? fromUnit
      entryState.patchCorrection({
        draft: carriedCorrection(corrected, field, carry),
        weightUnit,
        setupId: setup.id,
        setupChanged: true,
      })
      controller?.selectEquipmentLoadSetup(setup.id)
    } else {
      // A set with repetitions was lifted: another setup changes the unit it is written in, and not what was done.
      controller?.transitionEquipmentLoadSetup(setup.id, field, (load, draft) =>
        isFieldConfirmed(draft, 'repetitions')
          ? equipmentWeightLabel(load, fromUnit, setupUnit(setup) ?? fromUnit)
          : carryLoadToSetup(load, carry),
      )
    }
  }

  /** With the last bar deleted, loads are entered in the user's own unit again. */
  function carryValuesWithoutSetup(fromUnit: WeightUnit): void {
    const toUnit = loadSetups.weightUnit.value
    if (toUnit === fromUnit) return
    loggerDrafts
      .getController()
      ?.transitionEquipmentLoadSetup(loadSetups.setupInUse.value?.id ?? null, loadField.value, (load) =>
        equipmentWeightLabel(load, fromUnit, toUnit),
      )
  }

  /** A logged set in another unit than the setup's raises the unit question instead. */
  function applySetupChoice(setup: EquipmentLoadSetup, fromUnit = loadSetups.weightUnit.value, remember = true): void {
    const toUnit = setupUnit(setup)
    if (!toUnit) return
    if (entryState.correctedSet.value && fromUnit !== toUnit) {
      entryState.setPendingUnitChange({ setupId: setup.id, fromUnit, toUnit })
      loadSetups.menu.hide()
      return
    }
    carryValuesToSetup(setup, fromUnit)
    if (remember) loadSetups.rememberSetupChoice(setup)
  }

  function dismissUnitChange(): void {
    entryState.setPendingUnitChange(null)
  }

  function answerUnitChange(mode: UnitChangeMode): void {
    const question = entryState.pendingUnitChange.value
    if (!question || !entryState.correctionDraft.value) return
    dismissUnitChange()
    const setup = loadSetups.drillSetups.value.setupsOfKind.find(({ id }) => id === question.setupId)
    if (!setup) return
    carryValuesToSetup(setup, question.fromUnit, mode)
    loadSetups.rememberSetupChoice(setup)
    refreshLoadText(deps)
  }

  return {
    applySetupChoice,
    carryValuesWithoutSetup,
    pendingUnitChange: entryState.pendingUnitChange,
    answerUnitChange,
    dismissUnitChange,
  }
}
