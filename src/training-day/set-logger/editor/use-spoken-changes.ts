import { shallowRef } from 'vue'
import { currentWording } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillAsEntered } from '@/widgets/drills/drill-weight-texts'
import { loggedSetTexts } from '@/widgets/sets/logged-set-texts'
import { spokenSet } from '@/widgets/sets/spoken-set'
import type { LoggerDrill } from '../core/use-logger-drill'
import type { LoggerRows } from '../core/use-logger-rows'

/** What a save has changed, for a screen reader: to the eye, the rows just stay as they were typed. */
export function useSpokenChanges({ loggerDrill, loggerRows }: { loggerDrill: LoggerDrill; loggerRows: LoggerRows }) {
  const log = useTrainingLogStore()
  const asEntered = useDrillAsEntered()
  const spokenChanges = shallowRef('')

  function spokenSets(): string[] {
    const wording = currentWording()
    const drill = asEntered(loggerDrill.drill.value)
    return loggerRows.loggedSets.value.map((set) => {
      const figures = loggedSetTexts(set, drill, log.userProfile?.preferredWeightUnit, wording)
      return spokenSet(set, loggerRows.setLabels.value.get(set.id) ?? '', figures, wording)
    })
  }
  let knownSets = spokenSets()

  function speakChanges(): void {
    const sets = spokenSets()
    spokenChanges.value = sets.filter((set) => !knownSets.includes(set)).join('. ')
    knownSets = sets
  }

  return { spokenChanges, speakChanges }
}
