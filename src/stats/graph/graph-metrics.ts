/*
 * Gives each metric of the graph its message keys and number formats, so that a graph can switch
 * metric by looking up one record. Texts are held as keys and the locale is read inside the
 * formatters, so these constants stay right when the language changes.
 */
import { formatVolumeKg } from '@/domain/activity/activity-formats'
import { formatNumber, formatWholeNumber } from '@/domain/units/number-format'
import type { MessageKey } from '@/locales/message-types'
import { currentLocale, currentWording } from '@/services/i18n/translate'

export type GraphMetric = 'muscle-score' | 'volume'

interface GraphMetricTexts {
  label: MessageKey
  help: MessageKey
  emptyText: MessageKey
  rankingNote: MessageKey
  /** Beside the lines of the graph, where there is little room. */
  formatAxisValue: (value: number) => string
  /**
   * For a sum, where there is room for a longer form than on the axis.
   */
  formatTotal: (total: number) => string
}

const formatWhole = (value: number) => formatWholeNumber(value, currentLocale.value)

function formatAxisKg(kg: number): string {
  // 950 is written in kilograms, while from 1000 on tonnes keep the label short: 8400 becomes 8.4
  // t.
  if (kg < 1000) return `${formatWhole(kg)} kg`
  return `${formatNumber(kg / 1000, currentLocale.value, { maximumFractionDigits: 1 })} t`
}

/**
 * The `Record` type demands an entry for each `GraphMetric`, so a new metric won't compile without
 * its texts.
 */
export const graphMetrics: Readonly<Record<GraphMetric, GraphMetricTexts>> = {
  'muscle-score': {
    label: 'drill.muscleScoreLabel',
    help: 'explanations.muscleGrowthScoreBody',
    emptyText: 'stats.muscleScoreEmpty',
    rankingNote: 'stats.muscleScoreRankingNote',
    formatAxisValue: formatWhole,
    formatTotal: formatWhole,
  },
  volume: {
    label: 'stats.liftedVolumeTitle',
    help: 'session.liftedVolumeHelpVolumeBody',
    emptyText: 'session.liftedVolumeEmpty',
    rankingNote: 'stats.muscleVolumeAttributionNote',
    formatAxisValue: formatAxisKg,
    // The wording is fetched at each call, not once when the module loads.
    formatTotal: (kg) => formatVolumeKg(kg, currentWording()),
  },
}
