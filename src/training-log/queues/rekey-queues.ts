import { type PendingDayMutation, type PendingExerciseMutation, targetDayIdOf } from './queue-entries'

/** Gives the very same list when no entry changes, so that the caller has nothing to store. */
function mapChanged<Entry>(queue: readonly Entry[], change: (entry: Entry) => Entry): readonly Entry[] {
  const changed = queue.map(change)
  return changed.some((entry, index) => entry !== queue[index]) ? changed : queue
}

function withPayloadOn<Holder extends { payload: { dayId: string } }>(holder: Holder, dayId: string): Holder {
  return { ...holder, payload: { ...holder.payload, dayId } }
}

function moveDayEntry(entry: PendingDayMutation, dayId: string): PendingDayMutation {
  if (entry.kind === 'delete') return { ...entry, dayId }
  const moved = { ...withPayloadOn(entry, dayId), dayId }
  if (moved.kind === 'create') {
    moved.programStartPayload &&= { ...moved.programStartPayload, dayId }
    moved.templateStartPayload &&= { ...moved.templateStartPayload, dayId }
  }
  return moved
}

function moveDraftReferences(entry: PendingDayMutation, from: string, to: string): PendingDayMutation {
  if (entry.kind === 'create' && entry.awaitedDraftDayId === from) {
    return moveDraftReferences({ ...entry, awaitedDraftDayId: to }, from, to)
  }
  if ((entry.kind !== 'create' && entry.kind !== 'reopenDay') || !entry.replacedDraftDayIds?.includes(from))
    return entry
  return { ...entry, replacedDraftDayIds: entry.replacedDraftDayIds.map((id) => (id === from ? to : id)) }
}

export function rekeyDayQueueDayId(
  queue: readonly PendingDayMutation[],
  from: string,
  to: string,
): readonly PendingDayMutation[] {
  if (from === to) return queue
  return mapChanged(queue, (entry) =>
    moveDraftReferences(entry.dayId === from ? moveDayEntry(entry, to) : entry, from, to),
  )
}

function moveSetEntry(entry: PendingExerciseMutation, dayId: string): PendingExerciseMutation {
  if (entry.kind === 'delete' || entry.kind === 'reorder') return { ...entry, dayId }
  const moved = withPayloadOn(entry, dayId)
  if (moved.kind === 'add') moved.postCreateSave &&= withPayloadOn(moved.postCreateSave, dayId)
  if (moved.kind === 'save') moved.followUpSave &&= withPayloadOn(moved.followUpSave, dayId)
  return moved
}

/** The entries keep their keys, also those that spell out the old id. */
export function rekeyExerciseQueueDayId(
  queue: readonly PendingExerciseMutation[],
  from: string,
  to: string,
): readonly PendingExerciseMutation[] {
  if (from === to) return queue
  return mapChanged(queue, (entry) => (targetDayIdOf(entry) === from ? moveSetEntry(entry, to) : entry))
}
