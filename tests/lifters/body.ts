import { isOneOf } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { buildLoadModel } from '@/domain/units/load-modes'
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'
import { seededRandom } from '../../server/history/seeded-random'

/** What the app has to find out. */
export interface Body {
  bodyVariant: 'male' | 'female'
  weightKg: number
  /** 1 for an untrained lifter. */
  strength: number
  /** The share that training adds in the end, 63 % of it within so many weeks. Below 0 it takes away. */
  gain: { share: number; weeks: number }
}

/** The one-repetition maxima of an untrained man of 80 kg, by drill, else by movement, else by main muscle. */
const maximumKg: Readonly<Record<string, number>> = {
  lever_leg_press: 170,
  leverage_leg_press: 190,
  barbell_hip_thrust: 110,
  barbell_romanian_deadlift: 85,
  dumbbell_pullover: 26,
  squat: 80,
  hinge: 95,
  horizontal_push: 62,
  vertical_push: 40,
  horizontal_pull: 62,
  vertical_pull: 62,
  carry: 80,
  // The catalogue's own names of the muscles.
  bryst: 34,
  ovreRygg: 90,
  lats: 40,
  skulder: 20,
  biceps: 34,
  triceps: 34,
  underarmer: 26,
  mage: 50,
  skraMage: 40,
  nedreRygg: 60,
  fremreLar: 65,
  bakreLar: 45,
  rompe: 70,
  legger: 110,
  adduktorer: 60,
  abduktorer: 60,
}
const otherMaximumKg = 40

/** How many times the part of the body that a drill moves is the maximum. Who lifts twice as much is heavier too. */
function timesOwnBody({ key, movementPattern }: DrillRecord, strength: number): number {
  const ofArms = Math.sqrt(strength)
  if (/pull_up|chin_up/.test(key)) return 0.98 * ofArms
  if (/dip/.test(key) && !/bench/.test(key)) return 1.02 * ofArms
  // Almost everybody can do some crunches and squats, and hardly anybody fifty.
  return movementPattern === 'horizontal_push' ? 1.3 * ofArms : 1.8 * Math.sqrt(ofArms)
}

/** From 0.9 to 1.1, and always the same for a drill: nobody is equally good at everything. */
const talentFor = ({ id }: DrillRecord, seed: number) => 0.9 + 0.2 * seededRandom(id + seed)()

function mainMuscleOf(drill: DrillRecord): string {
  const main = drill.muscleGroups.find(({ stimulusRole }) => stimulusRole === 'primary') ?? drill.muscleGroups[0]
  return systemCatalogue().payload.muscle_groups.find(({ id }) => id === main?.muscleGroupId)?.muscleKey ?? ''
}

const legMuscles = ['fremreLar', 'bakreLar', 'rompe', 'legger', 'adduktorer', 'abduktorer']

function beginningMaximumKg(drill: DrillRecord, { bodyVariant, weightKg, strength }: Body): number {
  const muscle = mainMuscleOf(drill)
  const shareOfMan = bodyVariant === 'male' ? 1 : legMuscles.includes(muscle) ? 0.72 : 0.55
  const { mode, baseLoadKg } = buildLoadModel(drill, weightKg)
  if (mode === 'bodyweight' || mode === 'assisted') {
    return (baseLoadKg ?? weightKg) * timesOwnBody(drill, strength * shareOfMan)
  }
  const ofBarbell =
    maximumKg[drill.key] ?? maximumKg[drill.movementPattern ?? ''] ?? maximumKg[muscle] ?? otherMaximumKg
  const isHeld = isOneOf(['dumbbell', 'kettlebell'], primaryEquipmentKey(drill))
  const shareOfBarbell = !isHeld || drill.key in maximumKg ? 1 : drill.defaultEquipmentCount === 2 ? 0.85 : 0.5
  return ofBarbell * shareOfBarbell * strength * shareOfMan
}

export function createBody(body: Body, seed: number) {
  /** The repetitions that are lost for each time that the load goes up by the maximum. */
  const enduranceIn = (drill: DrillRecord) => 27 * talentFor(drill, seed + 1)
  return {
    /** In the load that is really moved. */
    maximumKg(drill: DrillRecord, weeksTrained: number): number {
      const { share, weeks } = body.gain
      const growth = 1 + share * (1 - Math.exp(-weeksTrained / weeks))
      return beginningMaximumKg(drill, body) * talentFor(drill, seed) * growth
    },
    possibleRepetitions(drill: DrillRecord, maximum: number, kg: number): number {
      return kg > 0 ? Math.max(0, Math.floor(1 + enduranceIn(drill) * (maximum / kg - 1))) : 100
    },
    /** The load that allows just so many. */
    loadFor(drill: DrillRecord, maximum: number, repetitions: number): number {
      return maximum / (1 + (repetitions - 1) / enduranceIn(drill))
    },
  }
}
