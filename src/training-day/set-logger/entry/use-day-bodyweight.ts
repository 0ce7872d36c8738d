import { computed } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { loadValueToKg } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrill } from '../core/use-logger-drill'
import { useQuestion } from './use-question'

export type DayBodyweight = ReturnType<typeof useDayBodyweight>

/** A set that moves the body can't be scored without the day's body weight. */
export function useDayBodyweight({ loggerDrill, entryState }: { loggerDrill: LoggerDrill; entryState: EntryState }) {
  const log = useTrainingLogStore()
  const question = useQuestion<'weight', never>()
  const knownKg = () => [log.currentOwnWeight, loadValueToKg(log.userProfile?.ownWeight)].find(isPositiveNumber)

  function isMissing(): boolean {
    const { loadMode, trackingMode, ownWeightKg } = loggerDrill
    const movesBody = loadMode.value === 'bodyweight' || loadMode.value === 'assisted'
    return movesBody && trackingMode.value === 'weight_reps' && !isPositiveNumber(ownWeightKg.value)
  }

  return {
    isMissing,
    isAsked: computed(() => question.asked.value !== null),

    /** Gives the day the lifter's body weight, and asks for one that isn't known. True when the day has it. */
    async settle(): Promise<boolean> {
      const askedIn = loggerDrill.liveDeckContextKey.value
      const isInHand = () => loggerDrill.liveDeckContextKey.value === askedIn
      // The weight is read from the log: saving it may bring a new plan, which closes the sheet before it can answer.
      if (knownKg() === undefined) await question.ask('weight')
      const [day, value] = [loggerDrill.day.value, knownKg()]
      if (!day || value === undefined || !isInHand()) return false
      try {
        await log.apiUpdateDay({ dayId: day.dayId, ownWeight: { value, unit: 'kg' } })
        return !isMissing()
      } catch (error) {
        console.error('[SetLoggerV2] Failed to save required bodyweight:', error)
        if (isInHand()) entryState.setLoggerMessage(translate('bodyMetrics.saveError'))
        return false
      }
    },

    /** Closes the question. */
    reset: () => question.answer(null),
  }
}
