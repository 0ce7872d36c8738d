import { type Ref, shallowRef, watch } from 'vue'
import { afterPaintUnlessStale } from '@/services/after-paint'
import { currentWording } from '@/services/i18n/translate'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { useDrillAsEntered } from '@/widgets/drills/drill-weight-texts'
import { loggedSetTexts } from '@/widgets/sets/logged-set-texts'
import { spokenSet } from '@/widgets/sets/spoken-set'
import type { LiveDeck } from '../use-live-deck'

/**
 * The set on the summary, for a screen reader; empty on a card. It may come after the paint, and comes after the focus,
 * which would else be read in its place.
 */
export function useSpokenSet({ core, registration }: LiveDeck): Readonly<Ref<string>> {
  const log = useTrainingLogStore()
  const asEntered = useDrillAsEntered()
  const text = shallowRef('')

  function speak() {
    const shown = registration.summarySet.value
    const set = core.loggedSets.value.find(({ id }) => id === shown?.key)
    if (!set || !shown) return
    const wording = currentWording()
    const figures = loggedSetTexts(set, asEntered(core.drill.value), log.userProfile?.preferredWeightUnit, wording)
    text.value = spokenSet(set, shown.setLabel, figures, wording)
  }

  watch(
    // Until the save ends, the summary's set is still the one before.
    () => core.stage.value === 'summary' && !core.deckBusy.value && registration.summarySet.value,
    (shown, _before, onCleanup) => {
      if (shown) afterPaintUnlessStale(onCleanup, speak)
      else text.value = ''
    },
    { immediate: true },
  )
  return text
}
