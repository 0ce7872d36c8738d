import { computed } from 'vue'
import { copySessionForDay, deriveSessionMode } from '@/domain/training-days/session-mode'
import { routedDay } from '../store/day-lookups'
import type { TrainingLogState } from '../store/training-log-state'

interface PlannedSession {
  dayId: string
  exercises: object[]
}

/** The plan of the routed day. It has a "stored" session even after going free, an "active" one only while following it. */
export function createSessionGetters(state: TrainingLogState) {
  const dayId = computed(() => state.routeContext.dayId)
  const day = computed(() => routedDay(state))
  const mode = computed(() => deriveSessionMode(day.value))

  function storedSession<Session extends PlannedSession>(mirrored: Session | null, own: Session | null | undefined) {
    if (dayId.value === null) return null
    // What another phone has changed reaches the day alone.
    if (day.value) return copySessionForDay(own, dayId.value)
    return mirrored?.dayId === dayId.value ? mirrored : null
  }

  const storedProgram = computed(() => storedSession(state.activeProgramSession, day.value?.activeProgramSession))
  const storedTemplate = computed(() => storedSession(state.activeTemplateSession, day.value?.activeTemplateSession))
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
