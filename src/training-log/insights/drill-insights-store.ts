import { defineStore } from 'pinia'
import { createHeldInsights } from './held-insights'
import { createHistoryPaging } from './history-paging'
import { createInsightsState } from './insights-state'

/** The statistics of the drills that have been looked at, and the backend's history behind them. */
export const useDrillInsightsStore = defineStore('drillInsights', () => {
  const state = createInsightsState()
  const held = createHeldInsights(state)
  return { ...state.maps, ...held, ...createHistoryPaging(state, held), $reset: state.reset }
})
