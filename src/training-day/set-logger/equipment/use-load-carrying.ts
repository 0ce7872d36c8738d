import { nextTick, watch } from 'vue'
import { equipmentWeightLabel } from '@/domain/equipment/edits/value-labels'
import { type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import { isFieldConfirmed } from '../drafts/draft-values'
import { carryLoadToSetup, type LoadCarry } from './carry-load'
import type { SetupMenuDeps } from './menu/menu-deps'

function refreshLoadText({ activeEntry, loggerDrill: { loadField } }: SetupMenuDeps): void {
  if (activeEntry.focusedField.value === loadField.value)
    void nextTick().then(() => activeEntry.refreshFieldText(loadField.value))
}

/**
 * Entered weights stay the same load when the profile or the training location changes their unit, or whether they are
 * entered in total.
 */
function followNotation(deps: SetupMenuDeps): void {
  // After the restore, because drafts follow their exercise to a new revision of its plan.
  watch(
    deps.loadSetups.weightNotation,
    (notation) => {
      if (deps.loggerDrafts.rewriteWeights(notation)) refreshLoadText(deps)
    },
    { flush: 'post' },
  )
}

/** Drafts hold bare numbers, so whatever changes their meaning must rewrite them. */
export function useLoadCarrying(deps: SetupMenuDeps) {
  const { loggerDrill, loggerDrafts, loadSetups } = deps
  const { loadField } = loggerDrill
  followNotation(deps)

  /** Selects the setup, and lets the drafts follow it. */
  function applySetupChoice(setup: EquipmentLoadSetup): void {
    const toUnit = setupUnit(setup)
    if (!toUnit) return
    const fromUnit = loggerDrafts.changeWeightUnit(toUnit)
    const carry: LoadCarry = { setup, loadContext: loadSetups.setupLoadContext(setup), fromUnit }
    // A set with repetitions was lifted: another setup changes the unit it is written in, and not what was done.
    loggerDrafts
      .getController()
      ?.transitionEquipmentLoadSetup(setup.id, loadField.value, (load, draft) =>
        isFieldConfirmed(draft, 'repetitions')
          ? equipmentWeightLabel(load, fromUnit, toUnit)
          : carryLoadToSetup(load, carry),
      )
  }

  /** With the last bar deleted, loads are entered in the user's own unit again. */
  function carryValuesWithoutSetup(): void {
    const toUnit = loadSetups.weightUnit.value
    const fromUnit = loggerDrafts.changeWeightUnit(toUnit)
    if (toUnit === fromUnit) return
    loggerDrafts
      .getController()
      ?.transitionEquipmentLoadSetup(loadSetups.setupInUse.value?.id ?? null, loadField.value, (load) =>
        equipmentWeightLabel(load, fromUnit, toUnit),
      )
  }

  return { applySetupChoice, carryValuesWithoutSetup }
}
