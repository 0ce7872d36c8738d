import { readonly, ref, watch } from 'vue'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { TrainingMode } from '@/domain/plans/day-plan-types'
import type { SetDraftController } from '../drafts/draft-controller'
import type { SetLoggerState } from '../drafts/draft-types'
import { countUserDrafts } from '../drafts/draft-values'

export interface GuidanceModeSwitchDeps {
  contextKey(): string | null
  state(): SetLoggerState | null
  controller(): SetDraftController | null
  mode(): TrainingMode
  editable(): boolean
  completedWorkSetCount(): number
  /** This and the other writes answer whether they were stored. */
  setMode(mode: TrainingMode): Promise<boolean>
  resetLivePlan(): boolean
  workSetCount?: {
    get(mode: TrainingMode): number | null
    set(mode: TrainingMode, count: number): boolean
  }
  /** Suggestions have taken the place of the lifter's plan. */
  onReplaced(): void
}

function largestPositiveCount(...counts: (number | null | undefined)[]): number | null {
  const positive = counts.filter(isPositiveSafeInteger)
  return positive.length > 0 ? Math.max(...positive) : null
}

/** Moves an exercise between suggested and free training, and takes the lifter's number of sets along. */
export function useGuidanceModeSwitch(deps: GuidanceModeSwitchDeps) {
  const { workSetCount } = deps
  const busy = ref(false)
  const failed = ref(false)

  watch(deps.contextKey, () => {
    failed.value = false
  })

  /** Saves the mode and then runs `follow`. When that fails, the earlier mode is put back. */
  async function switchTo(target: TrainingMode, follow: () => boolean): Promise<boolean> {
    const earlier = { mode: deps.mode(), contextKey: deps.contextKey(), controller: deps.controller() }
    if (await deps.setMode(target)) {
      if (deps.contextKey() !== earlier.contextKey || deps.controller() !== earlier.controller) return false
      if (follow()) return true
      await deps.setMode(earlier.mode)
    }
    failed.value = true
    return false
  }

  function switchKeepingDrafts(target: TrainingMode, carriedCount: number | null): Promise<boolean> {
    const isSameMode = target === deps.mode()
    return switchTo(target, () => {
      if (isSameMode || carriedCount === null || !workSetCount) return true
      return (workSetCount.get(target) ?? 0) >= carriedCount || workSetCount.set(target, carriedCount)
    })
  }

  async function replaceWithSuggestions(carriedCount: number | null): Promise<boolean> {
    const controller = deps.controller()
    if (!controller || !deps.contextKey()) return false
    const { drafts } = controller.getState()
    const suggestedCount = workSetCount?.get('suggested') ?? null
    const count = largestPositiveCount(carriedCount, suggestedCount) ?? suggestedCount
    // Who goes on entering sets while the mode is being saved keeps the plan.
    const isReplaced = await switchTo(
      'suggested',
      () =>
        controller.getState().drafts === drafts &&
        deps.resetLivePlan() &&
        controller.replaceUnregisteredWithSuggestions(count, deps.completedWorkSetCount()),
    )
    if (isReplaced) deps.onReplaced()
    return isReplaced
  }

  function hasOwnPlan(): boolean {
    const state = deps.state()
    return !!state && (countUserDrafts(state.drafts) > 0 || state.workSetCountOverride !== null)
  }

  async function request(target: TrainingMode): Promise<boolean> {
    if (busy.value || !deps.editable()) return false
    failed.value = false
    busy.value = true
    try {
      const carriedCount = largestPositiveCount(workSetCount?.get(deps.mode()), workSetCount?.get(target))
      const replacesPlan = target === 'suggested' && deps.mode() !== 'suggested' && hasOwnPlan()
      return await (replacesPlan ? replaceWithSuggestions(carriedCount) : switchKeepingDrafts(target, carriedCount))
    } catch {
      failed.value = true
      return false
    } finally {
      busy.value = false
    }
  }

  return { busy: readonly(busy), failed: readonly(failed), request }
}
