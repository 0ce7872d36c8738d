import { roundTo, scoreDecimals } from '@/domain/basics/numbers'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { ProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import { isCommonDrill, isWithinLevel } from './drill-fit'

type DrillTest = (drill: ProgramDrill) => boolean

/** The demands on a drill, which a pick gives up one by one until some drill meets them. */
export type DrillDemands = Record<'fullFit' | 'levelAllowed' | 'commonAndSuited' | 'nothing', DrillTest>

export function drillDemands(profile: LifterFacts | null, isSuited: DrillTest): DrillDemands {
  const levelAllowed: DrillTest = (drill) => isWithinLevel(drill.difficulty, profile)
  const commonAndSuited: DrillTest = (drill) => isCommonDrill(drill) && isSuited(drill)
  return {
    fullFit: (drill) => levelAllowed(drill) && commonAndSuited(drill),
    levelAllowed,
    commonAndSuited,
    nothing: () => true,
  }
}

/** Best first, equals by label; a drill without a finite score is left out. */
export function rankProgramDrills(
  drills: readonly ProgramDrill[],
  scoreOf: (drill: ProgramDrill) => number,
): ProgramDrill[] {
  return drills
    .map((drill) => ({ drill, score: roundTo(scoreOf(drill), scoreDecimals) }))
    .filter(({ score }) => Number.isFinite(score))
    .sort(
      (first, second) => second.score - first.score || compareLocaleText(first.drill.label, second.drill.label, 'en'),
    )
    .map(({ drill }) => drill)
}

/** The best drill that meets the first demand that any of them meets. */
export function bestDrillMeeting(ranked: readonly ProgramDrill[], demands: readonly DrillTest[]): ProgramDrill | null {
  for (const demand of demands) {
    const drill = ranked.find(demand)
    if (drill) return drill
  }
  return null
}
