import { normalizeTrainingDay } from './normalize-training-day'
import { copySessionForDay } from './session-mode'
import type { TrainingDay } from './training-day'

/**
 * Lays a normalised copy over the stored one and gives a new record. A copy with a lower revision
 * changes nothing (the stored record itself comes back), and a summary never erases loaded sets.
 */
export function mergeTrainingDay(stored: TrainingDay, incoming: TrainingDay): TrainingDay {
  if (incoming.revision < stored.revision) return stored
  const detail = stored.detailLoaded && !incoming.detailLoaded ? stored : incoming
  const overlay = { ...stored, ...incoming }
  return normalizeTrainingDay({
    ...overlay,
    startTimeSource: incoming.startTimeSource,
    activeProgramSession: copySessionForDay(overlay.activeProgramSession, overlay.dayId),
    activeTemplateSession: copySessionForDay(overlay.activeTemplateSession, overlay.dayId),
    cardMetrics: incoming.cardMetrics ?? stored.cardMetrics,
    detailLoaded: detail.detailLoaded,
    detailRevision: detail.detailRevision ?? detail.revision,
    fieldsRevision: incoming.fieldsRevision,
    partRevisions: incoming.partRevisions,
    exercises: detail.exercises,
    v2Sets: detail.v2Sets,
  })
}
