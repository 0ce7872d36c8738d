/*
 * Shows, confirms and settles the cards that tell the lifter of a personal record. A set is first
 * checked against the days held locally and announced as possible; once the backend has answered,
 * its verdict either raises a confirmed card or settles the possible one. Both announcements go
 * through the same text building and carry the set's id, which also settles or dismisses a card
 * later. The code reads the training log state and assigns nothing in it.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { loggedWeightTexts } from '@/domain/sets/logged-weight-texts'
import { isPossiblePersonalRecord, shouldCelebrateRecord } from '@/domain/sets/personal-records'
import type { WeightUnit } from '@/domain/units/load-value'
import { drillAsEntered } from '@/domain/units/weight-display-choice'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { currentWording } from '@/services/i18n/translate'
import { type RecordContext, useCelebrationCards } from '@/services/notifications/celebration-cards'
import { localizedDrillName } from '../rest/rest-alert-label'
import { dayIdsWithQueuedDelete } from '../store/day-lookups'
import { findSet, getExercisesByDrillId } from '../store/set-lookups'
import type { TrainingLogState } from '../store/training-log-state'

const noticeDurationMs = 5000
/**
 * Counted from the moment the change was queued: a verdict after 29 s still raises a card, one
 * after exactly 30 s no longer does.
 */
const newsLifetimeMs = 30_000

export function showRecordNotice(
  set: LoggedSet,
  drill: DrillRecord | null,
  unit: WeightUnit,
  context: RecordContext,
): void {
  const { weight, oneRepMax } = loggedWeightTexts(set, drill, unit, currentWording())
  // A set without repetitions reads as 0 here, so the text is built for it too.
  const reps = repetitionsText(set.repetitions ?? 0, currentWording())
  const details = { setValue: `${weight} × ${reps}`, oneRmValue: oneRepMax }
  useCelebrationCards().showRecord(localizedDrillName(drill) ?? '', details, noticeDurationMs, context)
}

function showRecordOf(state: TrainingLogState, set: LoggedSet, context: RecordContext): void {
  const catalog = useCatalogStore()
  const drill = drillAsEntered(
    catalog.getDrillById(set.drillId),
    state.userProfile?.weightDisplayMode,
    catalog.equipmentCatalog,
  )
  // Without a profile the weight is given in kg.
  const unit = state.userProfile?.preferredWeightUnit ?? 'kg'
  showRecordNotice(set, drill, unit, context)
}

export function announcePossibleRecord(state: TrainingLogState, set: LoggedSet): void {
  const drillSets = getExercisesByDrillId(state, set.drillId)
  const drill = useCatalogStore().getDrillById(set.drillId)
  const deletedDayIds = dayIdsWithQueuedDelete(state)
  if (isPossiblePersonalRecord(set, state.days, state.offlineDayRevisions, deletedDayIds, drillSets, drill)) {
    showRecordOf(state, set, { exerciseId: set.id, status: 'possible' })
  }
}

/**
 * Tells what the backend made of a set, unless a newer change of it is waiting. What waited for a connection is no news any
 * more: its records would cover the screen all at once, in the middle of whatever the lifter does by then.
 */
export function announceRecordVerdict(
  state: TrainingLogState,
  { exerciseId, queuedAtMs }: { exerciseId: string; queuedAtMs: number },
): void {
  const held = findSet(state, exerciseId)
  // A set that is gone by now also ends here, since its status reads as undefined.
  if (held?.set.optimisticSyncStatus !== 'synced') return
  const { day, set } = held
  const isRecord = shouldCelebrateRecord(day.entryMode, set.personalRecord)
  if (isRecord && Date.now() - queuedAtMs < newsLifetimeMs) {
    showRecordOf(state, set, { exerciseId, status: 'confirmed' })
  } else if (isRecord || set.personalRecord === false) {
    // Reached by a record that is too old for a new card and by a plain false. A verdict that is
    // neither, such as one still open, changes no card.
    useCelebrationCards().settlePossibleRecord(exerciseId, isRecord)
  }
}

export function dismissPossibleRecords(exerciseIds: readonly string[]): void {
  for (const id of exerciseIds) useCelebrationCards().dismissPossibleRecord(id)
}
