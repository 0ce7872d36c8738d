import { computed, shallowReactive, watch } from 'vue'
import type { DeckStage, LiveDeckFooterAction } from '@/training-day/live-deck/core/deck-types'
import { sameFooterActions } from '@/training-day/live-deck/flow/footer-actions'
import type { EntryOverlayState, LoggerGuidanceState } from '@/training-day/set-logger/logger-types'
import type { ExerciseContext, LoggerRef } from '../use-exercise-context'

interface ReportedState {
  equipmentSummary: string
  equipmentDetail: string
  isEquipmentActionable: boolean
  isPlateGuideActionable: boolean
  guidance: LoggerGuidanceState | null
  isEntryOverlayOpen: boolean
  padHeightPx: number
  padDragOffsetPx: number
  liveStage: DeckStage
  footerActions: readonly LiveDeckFooterAction[]
}

const nothingOpen = { isEntryOverlayOpen: false, padHeightPx: 0, padDragOffsetPx: 0 }
const wholePixels = (pixels: number) => Math.max(0, Math.ceil(pixels))

/** What the logger has told the page about itself. */
export function useLoggerReports({ context, logger }: { context: ExerciseContext; logger: LoggerRef }) {
  const state = shallowReactive<ReportedState>({
    ...nothingOpen,
    equipmentSummary: '',
    equipmentDetail: '',
    isEquipmentActionable: false,
    isPlateGuideActionable: false,
    guidance: null,
    liveStage: 'weight',
    footerActions: [],
  })

  const keep =
    <Key extends keyof ReportedState>(key: Key) =>
    (value: ReportedState[Key]) => {
      state[key] = value
    }

  const listeners = {
    onEquipmentSummaryChange: keep('equipmentSummary'),
    onEquipmentDetailChange: keep('equipmentDetail'),
    onEquipmentSettingsActionableChange: keep('isEquipmentActionable'),
    onPlateGuideActionableChange: keep('isPlateGuideActionable'),
    onGuidanceStateChange: keep('guidance'),
    onLiveStageChange: keep('liveStage'),
    onEntryOverlayStateChange({ open }: EntryOverlayState) {
      state.isEntryOverlayOpen = open
    },
    onTouchPadHeightChange(heightPx: number) {
      state.padHeightPx = wholePixels(heightPx)
      if (state.padHeightPx === 0) state.padDragOffsetPx = 0
    },
    onTouchPadDragOffsetChange(offsetPx: number) {
      state.padDragOffsetPx = wholePixels(offsetPx)
    },
    onFooterActionsChange(actions: LiveDeckFooterAction[]) {
      if (!sameFooterActions(state.footerActions, actions)) state.footerActions = actions
    },
  }

  watch(context.drillId, () => keep('guidance')(null), { flush: 'sync' })
  // A logger that goes with its pad open can't report the close, and the tab bar would stay hidden for good.
  watch(logger, (current) => {
    if (!current) Object.assign(state, nothingOpen)
  })

  return { state, listeners, padOcclusionPx: computed(() => Math.max(0, state.padHeightPx - state.padDragOffsetPx)) }
}

export type LoggerReports = ReturnType<typeof useLoggerReports>
