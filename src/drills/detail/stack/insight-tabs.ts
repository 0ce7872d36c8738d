import { clamp } from '@/domain/basics/numbers'
import { isNonEmptyText } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { IconKind } from '@/ui/icons/icon-kinds'

export type DrillInsightTab = 'info' | 'details' | 'history' | 'graph' | 'record'

export interface DrillInsightTabChip {
  tab: DrillInsightTab
  labelKey: `drill.${'howTo' | 'info' | 'history' | 'development' | 'records' | 'liveDeckStats'}`
  tovrikIcon?: IconKind
  productIcon?: 'record'
  /** Used when there is no other. */
  icon?: IconKind
}

const drillInsightTabs: readonly DrillInsightTabChip[] = [
  { tab: 'info', labelKey: 'drill.howTo', tovrikIcon: 'movement' },
  { tab: 'details', labelKey: 'drill.info', tovrikIcon: 'info' },
  { tab: 'history', labelKey: 'drill.history', tovrikIcon: 'history' },
  { tab: 'graph', labelKey: 'drill.development', tovrikIcon: 'chart' },
  { tab: 'record', labelKey: 'drill.records', productIcon: 'record' },
]

export interface TabOffer {
  visibleTabs?: readonly DrillInsightTab[]
  includeExerciseInfo?: boolean
  detailsUnderHowTo?: boolean
}

const shortestSwipe = 44
const steepestSwipe = 0.82

function hasHowTo(drill: DrillRecord, catalogDrills: readonly DrillRecord[]): boolean {
  if (drill.system || catalogDrills.some((other) => other.system && other.groupId === drill.groupId)) return true
  const steps = [drill, ...Object.values(drill.translations ?? {})].flatMap(({ instructions }) => instructions ?? [])
  return [...steps, drill.exerciseImg].some((text) => isNonEmptyText(text?.trim()))
}

export function listVisibleChips(
  drill: DrillRecord,
  catalogDrills: readonly DrillRecord[],
  { visibleTabs, includeExerciseInfo, detailsUnderHowTo }: TabOffer,
): DrillInsightTabChip[] {
  return drillInsightTabs.filter(({ tab }) => {
    if (visibleTabs && !visibleTabs.includes(tab)) return false
    if (tab === 'info') return includeExerciseInfo || hasHowTo(drill, catalogDrills)
    return !(tab === 'details' && detailsUnderHowTo)
  })
}

/** Progress and records share one tab of a footer, and are told apart inside the stack. */
export function isProgressTab(tab: DrillInsightTab | null): boolean {
  return tab === 'graph' || tab === 'record'
}

export function footerChipsOf(chips: readonly DrillInsightTabChip[]): DrillInsightTabChip[] {
  return chips
    .filter(({ tab }) => tab !== 'record')
    .map((chip) => (chip.tab === 'graph' ? { ...chip, labelKey: 'drill.liveDeckStats' } : chip))
}

/** The tab that is open after a finger moved by `dx` and `dy`. There is no wrapping around. */
export function tabAfterSwipe(
  tabs: readonly DrillInsightTab[],
  openTab: DrillInsightTab | null,
  dx: number,
  dy: number,
): DrillInsightTab | null {
  const isSwipe = Math.abs(dx) >= shortestSwipe && Math.abs(dy) <= Math.abs(dx) * steepestSwipe
  if (!isSwipe || tabs.length <= 1) return openTab
  const position = openTab ? Math.max(0, tabs.indexOf(openTab)) : 0
  return tabs[clamp(position - Math.sign(dx), 0, tabs.length - 1)] ?? openTab
}
