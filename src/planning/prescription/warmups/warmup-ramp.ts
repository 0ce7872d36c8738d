import { distinctBy } from '@/domain/basics/lists'
import { clamp, roundTo } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { getPlateLoadingMeta } from '@/domain/catalog/equipment-meta'
import { findNeighbourLoads, minimumAchievableLoad } from '@/domain/equipment/loads/load-choices'
import { pickAchievableLoadByMode, roundLoadAtLeast } from '@/domain/equipment/loads/load-picking'
import { setupsForScope } from '@/domain/equipment/setup-resolution'
import type { SetTarget } from '@/domain/prescription/prescription-types'
import { loadToleranceKg } from '@/domain/units/load-value'
import type { WarmupDrill } from './warmup-context'

export type WarmupLevel = 'recommended' | 'primer_set' | 'not_needed'

/** Loads are effective. Both ends of a warm-up's load are the same. */
export type WarmupSet = Pick<SetTarget, 'setNumber' | 'targetReps' | 'suggestedWeightMin' | 'suggestedWeightMax'>

export interface FirstWorkSet extends Omit<WarmupSet, 'targetReps'> {
  targetReps: number | null
}

type BodyweightProfile = keyof typeof bodyweightRamps

/** A set at a share of the work load, for work loads from `fromKg` and below `belowKg`. */
interface Rung {
  reps: number
  share: number
  /** "bar" is the empty bar. */
  atLeast: number | 'bar'
  fromKg?: number
  belowKg?: number
}

type Ramp<Step> = Readonly<Record<Exclude<WarmupLevel, 'not_needed'>, readonly Step[]>>

const halfLoadSet: Rung = { reps: 8, share: 0.5, atLeast: 5 }
const minimalRamp: Ramp<Rung> = { primer_set: [halfLoadSet], recommended: [halfLoadSet] }

const loadedRamps: Readonly<Record<string, Ramp<Rung>>> = {
  barbell_ramp: {
    primer_set: [
      { reps: 5, share: 0.55, atLeast: 'bar', belowKg: 40 },
      { reps: 4, share: 0.55, atLeast: 'bar', fromKg: 40 },
    ],
    recommended: [
      { reps: 8, share: 0.4, atLeast: 'bar' },
      { reps: 4, share: 0.6, atLeast: 'bar', fromKg: 40 },
      { reps: 1, share: 0.8, atLeast: 40, fromKg: 80 },
    ],
  },
  dumbbell_ramp: {
    primer_set: [
      { reps: 5, share: 0.5, atLeast: 5, belowKg: 22.5 },
      { reps: 4, share: 0.55, atLeast: 7.5, fromKg: 22.5 },
    ],
    recommended: [
      { reps: 8, share: 0.4, atLeast: 5 },
      { reps: 4, share: 0.6, atLeast: 10, fromKg: 22.5 },
    ],
  },
  machine_ramp: {
    primer_set: [{ reps: 8, share: 0.45, atLeast: 5 }],
    recommended: [halfLoadSet, { reps: 3, share: 0.7, atLeast: 10, fromKg: 60 }],
  },
  minimal: minimalRamp,
}

/** Repetitions at body weight, and the one short set for when the work sets are hardly heavier than that. */
const bodyweightRamps = {
  bodyweight_pull: { primer_set: [3], recommended: [4, 2], light: { share: 0.32, most: 3 } },
  bodyweight_push: { primer_set: [4], recommended: [6, 3], light: { share: 0.4, most: 4 } },
} as const

const fallbackWorkReps = 6
/** One repetition at body weight warms nobody up. */
const leastReps = 2
/** Above this share of the work load a warm-up is nearly work. */
const nearWorkShare = 2 / 3

/** The effective load nearest the wanted one that the equipment can make; 0 when there is none. */
function achievableLoad(wantedKg: number, atLeastKg: number, drill: WarmupDrill, baseLoad: number): number {
  const { loadModel } = drill
  const context = { ...drill, baseLoad, loadMode: loadModel.mode }
  const kg =
    loadModel.mode === 'assisted'
      ? pickAchievableLoadByMode(wantedKg, atLeastKg, loadModel.baseLoadKg, context, loadModel)
      : roundLoadAtLeast(wantedKg, atLeastKg, context)
  return kg ?? 0
}

function buildWarmupSetTarget(
  setNumber: number,
  targetReps: number,
  wantedKg: number,
  drill: WarmupDrill,
  baseLoad: number,
): WarmupSet {
  const kg = achievableLoad(wantedKg, drill.calisthenics ? baseLoad : 0, drill, baseLoad)
  return { setNumber, targetReps, suggestedWeightMin: kg, suggestedWeightMax: kg }
}

/** None for who does few repetitions: the warm-up would be as hard as the work. */
function buildLightVariationWarmups(
  drill: WarmupDrill,
  profile: BodyweightProfile,
  firstWorkReps: number,
  baseLoad: number,
): WarmupSet[] {
  const { share, most } = bodyweightRamps[profile].light
  const reps = Math.min(most, Math.floor(firstWorkReps * share))
  return reps < leastReps ? [] : [buildWarmupSetTarget(1, reps, baseLoad, drill, baseLoad)]
}

function isLightAddon(workKg: number, baseLoad: number): boolean {
  return baseLoad > 0 && workKg - baseLoad <= Math.max(5, 0.08 * baseLoad)
}

/** A bar of the location is the first rung of its own ladder, and needs no floor. */
function emptyBarKg({ equipmentLoadSettings, equipmentKey, variantFamilyId, equipmentCatalog }: WarmupDrill): number {
  if (setupsForScope(equipmentLoadSettings, equipmentKey, variantFamilyId).some((setup) => setup.kind === 'bar'))
    return 0
  return getPlateLoadingMeta(equipmentKey, equipmentCatalog)?.defaultEmptyWeightKg ?? 0
}

/**
 * Coarse equipment can round a warm-up up to the work load, or two warm-ups to the same load, and the body alone can't be
 * made lighter.
 */
function belowWorkLoad(sets: readonly WarmupSet[], workMinimumKg: number): WarmupSet[] {
  const ceilingKg = workMinimumKg > 0 ? workMinimumKg - loadToleranceKg : Infinity
  const lighter = sets.filter(({ suggestedWeightMin: kg }) => kg > 0 && kg < ceilingKg)
  return distinctBy(lighter, (set) => roundTo(set.suggestedWeightMin, 4))
}

/** As with one pair of dumbbells at home, which the work is done with as well. */
function hasOneLoad(drill: WarmupDrill, baseLoad: number): boolean {
  const context = { ...drill, baseLoad, loadMode: drill.loadModel.mode }
  const lightest = minimumAchievableLoad(context)
  return lightest !== null && findNeighbourLoads(lightest, context).next === null
}

export function buildWarmupRamp(
  drill: WarmupDrill,
  level: WarmupLevel,
  firstWorkSet: FirstWorkSet | null,
  baseLoad: number,
): WarmupSet[] {
  if (level === 'not_needed') return []
  const workKg = firstWorkSet ? (firstWorkSet.suggestedWeightMin + firstWorkSet.suggestedWeightMax) / 2 : 0
  const workReps = isPositiveNumber(firstWorkSet?.targetReps) ? firstWorkSet.targetReps : fallbackWorkReps
  const profile = drill.warmupProfileKey ?? 'minimal'

  if (profile === 'bodyweight_pull' || profile === 'bodyweight_push') {
    if (isLightAddon(workKg, baseLoad)) return buildLightVariationWarmups(drill, profile, workReps, baseLoad)
    return bodyweightRamps[profile][level].map((reps, index) =>
      buildWarmupSetTarget(index + 1, reps, baseLoad, drill, baseLoad),
    )
  }
  const ramp = (loadedRamps[profile]?.[level] ?? minimalRamp[level])
    .filter(({ fromKg = 0, belowKg = Infinity }) => workKg >= fromKg && workKg < belowKg)
    .map(({ reps, share, atLeast }, index) => {
      const atLeastKg = atLeast === 'bar' ? emptyBarKg(drill) : atLeast
      const kg = achievableLoad(Math.max(atLeastKg, share * workKg), atLeastKg, drill, baseLoad)
      const isNearWork = workKg > 0 && kg > nearWorkShare * workKg
      const fewerReps = clamp(Math.floor(workReps / 2), 1, reps)
      return buildWarmupSetTarget(index + 1, isNearWork ? fewerReps : reps, kg, drill, baseLoad)
    })
  if (firstWorkSet) return belowWorkLoad(ramp, firstWorkSet.suggestedWeightMin)
  return drill.calisthenics || hasOneLoad(drill, baseLoad) ? [] : ramp
}
