/*
 * Watches the logger's refs and turns their changes into events for the host. Watchers that use
 * `atOnce` also emit during setup, so the host starts with the current values. The overlay state
 * is emitted only on change, and the register state is announced once on mount and then after each
 * revision.
 */
import { type EmitFn, onMounted, watch } from 'vue'
import type { SetLoggerEmits } from '../logger-types'
import type { ProvidedSetLogger } from './provided-logger'

const atOnce = { immediate: true }

/** Keeps the host page told of the logger's state. */
export function useHostEvents(logger: ProvidedSetLogger, emit: EmitFn<SetLoggerEmits>): void {
  const { loggerDrill, entryState, loadSetups, loggerRows, activeEntry, setRegistration, goal, surfaces } = logger
  const { guidanceMode } = loggerRows

  // The drill's id is watched though its value isn't used: a change of exercise announces the
  // setup again even when both exercises have the same setup id, or none.
  watch(
    [() => loggerDrill.drill.value?.id, () => loadSetups.setupInUse.value?.id ?? null],
    ([, setupId]) => emit('equipment-load-setup-change', setupId),
    atOnce,
  )
  watch(
    [
      loggerRows.guidanceAvailable,
      guidanceMode.mode,
      guidanceMode.editable,
      logger.rowActions.guidanceSaving,
      goal.aboutAvailable,
    ],
    ([available, mode, toggleable, saving, aboutAvailable]) =>
      emit('guidance-state-change', { available, mode, toggleable, saving, aboutAvailable }),
    atOnce,
  )
  watch(
    loadSetups.requiresEquipmentSetupBeforeStart,
    (isRequired) => emit('equipment-setup-required-change', isRequired),
    atOnce,
  )
  watch(loadSetups.equipmentSummary, (summary) => emit('equipment-summary-change', summary), atOnce)
  watch(loadSetups.equipmentDetail, (detail) => emit('equipment-detail-change', detail), atOnce)
  watch(
    loadSetups.settingsActionable,
    (isActionable) => emit('equipment-settings-actionable-change', isActionable),
    atOnce,
  )

  // A getter, so that `watch` tracks the refs read in it. The `||` stops at the first open popup,
  // and the others are read again once that one closes.
  const isPopupOpen = () =>
    logger.effortPrompts.isPromptOpen.value ||
    setRegistration.bodyweightPromptOpen.value ||
    logger.setupMenu.hasOpenSurface.value ||
    logger.presetOffer.selectablePresetOffer.value !== null
  watch(
    [activeEntry.keypadShown, entryState.rirPadOpen, isPopupOpen, surfaces.tableEditing],
    ([touchPadOpen, rirPadOpen, requiredRirPopupOpen, tableEditing]) => {
      // The sum of the four sources. Table editing has no field of its own, so with only the table
      // open the event says `open: true` and false for the other three.
      const open = touchPadOpen || rirPadOpen || requiredRirPopupOpen || tableEditing
      emit('entry-overlay-state-change', { open, touchPadOpen, rirPadOpen, requiredRirPopupOpen })
    },
  )

  // The register state is asked for by a call and is not a watched value, so the revision serves
  // as the signal to ask again. With the 'post' flush the call comes after the component has
  // updated.
  const announceRegisterState = () => emit('register-state-change', setRegistration.getRegisterState())
  watch(entryState.registerStateRevision, announceRegisterState, { flush: 'post' })
  onMounted(announceRegisterState)
}
