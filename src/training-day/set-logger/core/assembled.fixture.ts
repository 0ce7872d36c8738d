import { ref, watch } from 'vue'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { ExerciseInHand } from '../exercise-in-hand'
import { testWeightNotation } from './logger.fixture'
import { useDeckRecord } from './use-deck-record'
import { useEntryState } from './use-entry-state'
import { useLoggerDrafts } from './use-logger-drafts'
import { useLoggerDrill } from './use-logger-drill'
import { useLoggerRows } from './use-logger-rows'

/** The logger's core on drill 1 of "day-1", in kilograms and without a setup. For a component's `setup`. */
export function useTestLoggerCore(hand: ExerciseInHand) {
  useTrainingLogStore().setRouteContext(parseTrainingRouteContext({ params: { dayId: 'day-1', drillId: '1' } }))
  const loggerDrill = useLoggerDrill({ hand })
  const entryState = useEntryState()
  const loggerDrafts = useLoggerDrafts({ hand, loggerDrill })
  const loadSetups = {
    machineSetupMissing: ref(false),
    weightUnit: ref<'kg'>('kg'),
    weightUnitLabel: ref('kg'),
    setupInUse: ref(null),
  }
  const loggerRows = useLoggerRows({
    loggerDrill,
    entryState,
    loggerDrafts,
    loadSetups,
    deckRecord: useDeckRecord(loggerDrill),
  })
  const restore = () => loggerDrafts.restore(loggerRows.suggestionsActive.value, testWeightNotation)
  watch(loggerDrill.contextKey, restore, { immediate: true })
  return { loggerDrill, entryState, loggerDrafts, loadSetups, loggerRows }
}
