/*
 * Derives from the day, its sets and the catalog what the page says about a drill's superset: its
 * place, its partner, and whether a rest or the partner comes next. The latest set of the pair
 * drives the last part: it is narrowed to a set of the shown drill, which then decides the rest,
 * whether the partner is due and the wording of the label. These values are computed and follow
 * the route. The one function that writes stores a change for the partner's deck.
 */
import { computed } from 'vue'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { shouldRestAfterSet } from '@/domain/sets/superset-rest'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { usePrescriptionPreviewStore } from '@/training-day/prescription/input/prescription-preview-store'
import { setLoggerContextForDrill } from '@/training-day/prescription/logger-context'
import { lastRegisteredSet } from '@/training-day/rest/rest-status'
import {
  liveDeckContextKey,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { keepFiguresWhole } from '@/ui/styles/line-breaks'
import type { ExerciseContext } from '../use-exercise-context'
import { isSupersetPartnerComplete, supersetPositionLabel } from './superset-rules'

/** What the exercise page shows of the drill's superset. */
export function useSupersetView(context: ExerciseContext) {
  const { day, drillId, daySets, superset, partnerDrillId, title } = context
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  const { prescriptionForDrill } = usePrescriptionPreviewStore()

  const position = computed(() => supersetPositionLabel(day.value, superset.value, drillId.value))
  /** The title, in a superset after the drill's place in it. */
  const labelledTitle = computed(() => (position.value ? `${position.value} · ${title.value}` : title.value))

  // Null when the catalog yields no drill for the partner id; the label, the due flag and the
  // skipping of warm-ups all depend on this.
  const partner = computed(() => {
    const drill = catalog.getDrillById(partnerDrillId.value)
    if (!drill) return null
    const preview = prescriptionForDrill(drill.id)
    return {
      drill,
      position: supersetPositionLabel(day.value, superset.value, drill.id),
      prescription: preview?.prescription ?? null,
      optionalLoadEquipmentKey: preview?.optionalLoadEquipmentKey ?? null,
      hasOptionalLoad: preview?.hasOptionalLoad ?? false,
    }
  })

  const supersetPartnerComplete = computed(() => {
    if (!day.value || !superset.value || drillId.value === null) return false
    // The rule gets a lookup in place of the drills themselves, and null for a drill that the
    // catalog doesn't have.
    return isSupersetPartnerComplete(day.value, superset.value, drillId.value, (id) => {
      const drill = catalog.getDrillById(id)
      return drill ? { drill, prescription: prescriptionForDrill(id)?.prescription ?? null } : null
    })
  })
  /** Of both drills since they were paired. Another phone may have logged it. */
  const latestPairSet = computed(() => {
    const pair = superset.value
    // Without a superset no set passes. Times are compared as text, so both must be written in a
    // format whose text order is time order.
    const pairSets = daySets.value.filter(
      (set) => pair?.drillIds.includes(set.drillId) && !isWarmupSet(set) && (set.registered ?? '') >= pair.createdAt,
    )
    return lastRegisteredSet(pairSets)
  })
  // Null as soon as the partner has the later set. If drill 4 is showing and the latest set is of
  // drill 9, the partner is not due and supersetRest is true.
  const latestOwnSet = computed(() => (latestPairSet.value?.drillId === drillId.value ? latestPairSet.value : null))
  // Resting is the default: the superset rule is asked only when the shown drill has the pair's
  // latest set.
  const supersetRest = computed(
    () => !day.value || !latestOwnSet.value || shouldRestAfterSet(day.value, latestOwnSet.value),
  )
  // The partner is due right after a set of this drill, as long as it has work left.
  const supersetPartnerDue = computed(
    () => partner.value !== null && latestOwnSet.value !== null && !supersetPartnerComplete.value,
  )
  const supersetNextLabel = computed(() => {
    if (!partner.value) return ''
    const exercise = keepFiguresWhole(drillDisplayName(partner.value.drill, languages.drillLanguage))
    // Both wordings name the partner; the rest decides which of them is used.
    return translate(supersetRest.value ? 'superset.next' : 'superset.direct', { exercise })
  })

  function skipPartnerWarmups(): void {
    if (!day.value || !partner.value) return
    // The key is built from the partner's drill and prescription, so the change lands in the
    // partner's view state and leaves the deck on this page alone.
    const key = liveDeckContextKey(setLoggerContextForDrill(day.value, partner.value.drill, partner.value.prescription))
    storeLiveDeckChanges(readLiveDeckViewState(key), { warmupSkipped: true })
  }

  return {
    position,
    labelledTitle,
    partner,
    supersetPartnerComplete,
    supersetRest,
    supersetPartnerDue,
    supersetNextLabel,
    skipPartnerWarmups,
  }
}

export type SupersetView = ReturnType<typeof useSupersetView>
