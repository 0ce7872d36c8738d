import { loadToleranceKg } from '../../units/load-value'
import { type LoadLadder, type LoadLadderSet, snapLoadOnLadders, totalOf } from './ladder-rounding'

export interface NeighbourLoads {
  previous: number | null
  next: number | null
}

/** A load shown rounded may be this far from its rung without being another load. */
const neighbourGapKg = 0.05 + loadToleranceKg

/** The lightest total with any weight added; null when the ladders hold none. */
export function lightestLoadedTotal(set: LoadLadderSet): number | null {
  const lightest = set.ladders.reduce((least, ladder) => Math.min(least, lightestRung(ladder)), Infinity)
  return Number.isFinite(lightest) ? totalOf(set, lightest) : null
}

function lightestRung(ladder: LoadLadder): number {
  if (ladder.kind === 'list') return ladder.valuesKg.find((kg) => kg > 0) ?? Infinity
  return ladder.minimumKg > 0 ? ladder.minimumKg : Math.min(ladder.stepKg, ladder.top?.kg ?? Infinity)
}

/** The next lighter and the next heavier total. */
export function neighbourLoads(kg: number, set: LoadLadderSet): NeighbourLoads {
  if (kg === 0) {
    const bodyAlone = set.ladders.length > 0 && set.baseLoad > 0 ? set.baseLoad : null
    return { previous: null, next: lightestLoadedTotal(set) ?? bodyAlone }
  }
  const previous = snapLoadOnLadders(kg - neighbourGapKg, set, 'down')
  const next = snapLoadOnLadders(kg + neighbourGapKg, set, 'up')
  return {
    previous: previous !== null && previous < kg - loadToleranceKg ? previous : null,
    next: next !== null && next > kg + loadToleranceKg ? next : null,
  }
}
