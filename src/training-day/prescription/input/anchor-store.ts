import { defineStore } from 'pinia'
import { shallowReactive } from 'vue'
import { millisecondsPerDay } from '@/domain/basics/calendar-dates'
import { toEpochMs } from '@/domain/time/timestamps'
import { parseStoredAnchors } from '@/planning/prescription/input/stored-anchors'
import type { FrozenPrescriptionAnchor } from '@/planning/prescription/prescription-types'
import { onAccountBoundary } from '@/services/account/account-generation'
import { loadLocalCacheJson, saveLocalCacheJson } from '@/services/cache/local-cache'

const storageKey = 'exercise-prescription-anchors-v9'

/** Local storage also holds the logger's drafts, so the anchors of other days must not pile up in it. */
const keptForMs = 7 * millisecondsPerDay

/** The targets that the lifter has been shown, by the `anchorKey` of their input. */
export const usePrescriptionAnchorStore = defineStore('prescriptionAnchors', () => {
  const anchors = shallowReactive(parseStoredAnchors(loadLocalCacheJson(storageKey)))
  onAccountBoundary(() => anchors.clear())

  /** A write that is refused leaves the anchors in memory, where they hold until the app is closed. */
  function persist(currentDayId: string): void {
    const oldestKeptMs = Date.now() - keptForMs
    for (const [key, { dayId, frozenAt }] of anchors) {
      if (dayId !== currentDayId && (toEpochMs(frozenAt) ?? 0) < oldestKeptMs) anchors.delete(key)
    }
    saveLocalCacheJson(storageKey, Object.fromEntries(anchors))
  }

  function findAnchor(key: string): FrozenPrescriptionAnchor | null {
    return anchors.get(key) ?? null
  }

  function findFrozenSetCount(drillId: number, planKey: string): number | null {
    const ofPlan = [...anchors].filter(([key, anchor]) => key.startsWith(planKey) && anchor.drillId === drillId)
    return ofPlan.at(-1)?.[1].baseTarget.plannedWorkSetCount ?? null
  }

  function freezeAnchor(key: string, anchor: FrozenPrescriptionAnchor): void {
    anchors.set(key, anchor)
    persist(anchor.dayId)
  }

  return { findAnchor, findFrozenSetCount, freezeAnchor }
})
