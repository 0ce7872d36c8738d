import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { SetDraftController } from '../drafts/draft-controller'
import type { SetLoggerState, WeightNotation } from '../drafts/draft-types'
import { confirmedNumericValues, isWarmupDraft } from '../drafts/draft-values'
import { discardVariantSetTransfer, writeVariantSetTransfer } from '../drafts/variant-transfer'
import type { LoggerDrill } from './use-logger-drill'

/** Takes what was typed for this exercise along to the variant that replaces it. */
export function createVariantHandover(
  { day, context, contextKey }: LoggerDrill,
  getController: () => SetDraftController | null,
) {
  /** Gone on to another variant. That cuts this one's plan short, and they must not be left to log here as well. */
  let handedOverDrafts: SetLoggerState['drafts'] | null = null

  /** With a target, leaves the drafts' numbers for that variant to find, and the number of work sets if no plan tells it. */
  function handOver(
    targetDrillId: number | null | undefined,
    warmupSkipped: boolean,
    weightNotation: WeightNotation,
    workSetsLeft: number | null,
  ): void {
    const fromContextKey = contextKey.value
    if (!context.value || !fromContextKey || !isPositiveSafeInteger(targetDrillId)) return
    const drafts = getController()?.getState().drafts ?? []
    const sets = drafts
      .filter((draft) => !warmupSkipped || draft.suggestionKind !== 'warmup')
      .map((draft) => ({
        draftId: draft.draftId,
        isWarmup: isWarmupDraft(draft),
        values: confirmedNumericValues(draft),
      }))
    const { dayId, drillId: fromDrillId } = context.value
    const transfer = { dayId, fromDrillId, fromContextKey, targetDrillId, sets, weightNotation, workSetsLeft }
    if (writeVariantSetTransfer(transfer)) handedOverDrafts = drafts
  }

  function cancel(targetDrillId?: number | null): void {
    handedOverDrafts = null
    if (day.value && isPositiveSafeInteger(targetDrillId)) discardVariantSetTransfer(day.value.dayId, targetDrillId)
  }

  const isHandedOver = (controller: SetDraftController) => controller.getState().drafts === handedOverDrafts

  return { handOver, cancel, isHandedOver }
}
