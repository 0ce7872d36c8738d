/*
 * Derives the guided sessions of the routed day as computed values that follow the log's state.
 * Day and mode come first, the stored sessions are made from the day, and the active ones pass a
 * stored one on when the mode names its kind.
 */
import { computed } from 'vue'
import { copySessionForDay, deriveSessionMode } from '@/domain/training-days/session-mode'
import { routedDay } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

/** The plan of the routed day. It has a "stored" session even after going free, an "active" one only while following it. */
export function createSessionGetters(state: TrainingLogState) {
  const day = computed(() => routedDay(state))
  const mode = computed(() => deriveSessionMode(day.value))

  const storedProgram = computed(() => day.value && copySessionForDay(day.value.activeProgramSession, day.value.dayId))
  const storedTemplate = computed(
    () => day.value && copySessionForDay(day.value.activeTemplateSession, day.value.dayId),
  )
  // The mode holds one value at a time, so at most one of the two active sessions is set, and the
  // order in the `??` below decides nothing.
  const activeProgram = computed(() => (mode.value === 'program' ? storedProgram.value : null))
  const activeTemplate = computed(() => (mode.value === 'template' ? storedTemplate.value : null))

  return {
    getStoredProgramSessionForCurrentDay: storedProgram,
    getStoredTemplateSessionForCurrentDay: storedTemplate,
    getActiveProgramSessionForCurrentDay: activeProgram,
    getActiveTemplateSessionForCurrentDay: activeTemplate,
    getActiveGuidedSessionForCurrentDay: computed(() => activeProgram.value ?? activeTemplate.value),
  }
}
