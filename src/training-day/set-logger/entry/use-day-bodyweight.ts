import { readonly, ref } from 'vue'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { loadValueToKg } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { EntryState } from '../core/use-entry-state'
import type { LoggerDrill } from '../core/use-logger-drill'

/** A set that moves the body can't be scored without the day's body weight. */
export function useDayBodyweight({ loggerDrill, entryState }: { loggerDrill: LoggerDrill; entryState: EntryState }) {
  const log = useTrainingLogStore()
  const bodyweightPromptOpen = ref(false)

  function isBodyweightMissing(): boolean {
    const { loadMode, trackingMode, ownWeightKg } = loggerDrill
    const movesBody = loadMode.value === 'bodyweight' || loadMode.value === 'assisted'
    return movesBody && trackingMode.value === 'weight_reps' && !isPositiveNumber(ownWeightKg.value)
  }

  /** Gives the day the known body weight, or asks for it. True when the set may be stored. */
  async function ensureDayBodyweight(weightKg?: number): Promise<boolean> {
    if (!isBodyweightMissing()) return true
    const day = loggerDrill.day.value
    const value = [weightKg, log.currentOwnWeight, loadValueToKg(log.userProfile?.ownWeight)].find(isPositiveNumber)
    if (!day || value === undefined) {
      bodyweightPromptOpen.value = true
      return false
    }
    try {
      await log.apiUpdateDay({ dayId: day.dayId, ownWeight: { value, unit: 'kg' } })
      return true
    } catch (error) {
      console.error('[SetLoggerV2] Failed to save required bodyweight:', error)
      entryState.setLoggerMessage(translate('bodyMetrics.saveError'))
      return false
    }
  }

  return {
    bodyweightPromptOpen: readonly(bodyweightPromptOpen),
    isBodyweightMissing,
    ensureDayBodyweight,
    closeBodyweightPrompt(): void {
      bodyweightPromptOpen.value = false
    },
  }
}
