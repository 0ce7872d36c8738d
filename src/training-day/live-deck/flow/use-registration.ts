import { computed, nextTick, ref, watch } from 'vue'
import { captureClientError } from '@/services/errors/capture-client-error'
import type { DeckCore } from '../core/use-deck-core'
import { useSetLanding } from './use-set-landing'

/** The server gives a confirmed set its own id. Such a set is known by standing where the old key stood. */
function replacedSetKeys(before: readonly string[], after: readonly string[]): Map<string, string> {
  const replaced = new Map<string, string>()
  before.forEach((oldKey, index) => {
    const newKey = after[index]
    if (newKey !== undefined && !after.includes(oldKey) && !before.includes(newKey)) replaced.set(oldKey, newKey)
  })
  return replaced
}

/** Removed while it holds the focus, a button has the browser lay out the half-drawn summary, and later the whole. */
function releaseFooterFocus(): void {
  document.querySelector<HTMLElement>('[data-footer-action]:focus')?.blur()
}

interface Attempt {
  /** The sets that were logged before it. */
  knownKeys: string[]
}

/** Logs the active card and shows its summary. */
export function useRegistration(core: DeckCore) {
  const { deckBusy, isSummaryPending } = core
  const { deckRecord } = core.logger
  const landing = useSetLanding()
  const latestRegisteredSetKey = ref<string | null>(null)
  const setKeys = computed(() => core.completedSets.value.map((set) => set.key))
  let attempt: Attempt | null = null

  /** The latest, also when sets were added or deleted on the summary itself. */
  const summarySet = computed(() => core.completedSets.value.at(-1) ?? null)

  function forgetSummary() {
    latestRegisteredSetKey.value = null
    landing.cancelLanding()
  }

  function endAttempt() {
    attempt = null
    isSummaryPending.value = false
    deckBusy.value = false
  }

  async function saveActiveSet(): Promise<boolean> {
    try {
      return await core.logger.setRegistration.registerActiveSet(async (field) => {
        if (field === core.loadField.value) core.move({ goTo: 'weight' })
        return false
      })
    } catch (error) {
      captureClientError(error, { source: 'live-deck.register' })
      return false
    }
  }

  function showSummary({ knownKeys }: Attempt) {
    latestRegisteredSetKey.value = setKeys.value.findLast((key) => !knownKeys.includes(key)) ?? null
    core.move('logged')
  }

  async function registerActiveWithSummary(): Promise<boolean> {
    if (deckBusy.value) return false
    const own: Attempt = { knownKeys: setKeys.value }
    // A change of exercise ends the attempt, and what it would show belongs to the exercise left.
    const isCurrentAfterRender = () => nextTick().then(() => attempt === own)
    releaseFooterFocus()
    attempt = own
    deckBusy.value = true
    isSummaryPending.value = true
    forgetSummary()
    landing.prepareLanding()

    // The log takes the set in before its first wait, so the summary is drawn once, with the set already in it.
    const isSaved = await saveActiveSet()
    if (!(await isCurrentAfterRender())) return isSaved
    if (isSaved) {
      showSummary(own)
      if (!(await isCurrentAfterRender())) return true
      landing.playLanding(latestRegisteredSetKey.value !== null)
    } else {
      landing.cancelLanding()
    }
    endAttempt()
    return isSaved
  }

  function followReplacedKeys(replaced: Map<string, string>) {
    const follow = (key: string) => replaced.get(key) ?? key
    latestRegisteredSetKey.value &&= follow(latestRegisteredSetKey.value)
    if (attempt) attempt.knownKeys = attempt.knownKeys.map(follow)
    const anchor = deckRecord.state.value.restAfterExerciseId
    if (anchor && replaced.has(anchor)) deckRecord.patch({ restAfterExerciseId: follow(anchor) })
  }

  watch([core.liveDeckContextKey, setKeys], ([contextKey, keys], [contextKeyBefore, keysBefore]) => {
    if (contextKey === contextKeyBefore) return followReplacedKeys(replacedSetKeys(keysBefore, keys))
    endAttempt()
    forgetSummary()
  })

  return { landing, summarySet, latestRegisteredSetKey, registerActiveWithSummary }
}

export type Registration = ReturnType<typeof useRegistration>
