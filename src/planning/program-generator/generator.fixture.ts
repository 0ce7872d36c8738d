/*
 * Supplies the generator tests with a fixed moment, muscle groups, drills and a complete input.
 * The muscle groups are numbered first, and the drills refer to them through the resolved ids, so
 * these constants must be set up in this order. Tests override single fields and leave the rest to
 * the defaults.
 */
import { buildTestDrill, equipmentRow, muscleRow, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { normalizeMuscleGroup } from '@/domain/catalog/muscle-group-record'
import type { ProgramGeneratorInput } from './generator-input'
import { type ProgramDrill, toProgramDrill } from './program-drill'
import { programMuscleKeys, resolveProgramMuscleIds } from './splits/program-muscles'

/**
 * Fixed so that ages and the time since a drill was used come out the same on each run.
 */
export const generatorNow = '2026-03-29T12:00:00.000Z'

const lowerBody = ['fremreLar', 'bakreLar', 'rompe', 'legger']
const core = ['mage', 'skraMage']

/**
 * Ids follow the order of programMuscleKeys, from 1. Tests should name a muscle through the muscle
 * constant, since a new key in the middle would shift the numbers after it. A key in neither list
 * above counts as upper body.
 */
export const programMuscleGroups = Object.values(programMuscleKeys).map((muscleKey, index) => {
  const displayGroupKey = lowerBody.includes(muscleKey)
    ? 'lower_body'
    : core.includes(muscleKey)
      ? 'core'
      : 'upper_body'
  return normalizeMuscleGroup({ id: index + 1, muscleKey, displayGroupKey })
})

export const muscle = resolveProgramMuscleIds(programMuscleGroups)

/** A staple barbell chest press for beginners, in a family of its own, unless told otherwise. */
export function programDrillFixture(id: number, fields: Partial<DrillRecord> = {}): ProgramDrill {
  // The fields come last and win over the defaults, so a given groupId puts the drill into
  // another's family.
  return toProgramDrill(
    buildTestDrill({ id, label: `Drill ${id}`, groupId: id, muscleGroups: [muscleRow(muscle.chest)], ...fields }),
  )
}

/**
 * The position in this list sets the drill ids: 100 + 10 × position + variant. The second kind
 * gets 110 to 113 and the last, at position 13, gets 230 to 233. Moving a row renumbers the
 * drills.
 */
const kinds: [movementPattern: string, muscleId: number, categoryId: number][] = [
  ['horizontal_push', muscle.chest, 1],
  ['vertical_push', muscle.shoulders, 1],
  ['horizontal_pull', muscle.upperBack, 1],
  ['vertical_pull', muscle.lats, 1],
  ['squat', muscle.quads, 2],
  ['hinge', muscle.hamstrings, 2],
  ['isolation', muscle.shoulders, 1],
  ['isolation', muscle.upperBack, 1],
  ['isolation', muscle.biceps, 1],
  ['isolation', muscle.triceps, 1],
  ['isolation', muscle.quads, 2],
  ['isolation', muscle.hamstrings, 2],
  ['isolation', muscle.calves, 2],
  ['isolation', muscle.obliques, 2],
]

/** Four families of every kind that a slot asks for; the chest presses are 100 to 103. */
const gymDrills = kinds.flatMap(([movementPattern, muscleId, categoryId], kind) =>
  [0, 1, 2, 3].map((variant) =>
    programDrillFixture(100 + kind * 10 + variant, {
      movementPattern,
      categoryId,
      muscleGroups: [muscleRow(muscleId)],
      equipmentDetails: [equipmentRow('barbell')],
    }),
  ),
)

export function generatorInputFixture(fields: Partial<ProgramGeneratorInput> = {}): ProgramGeneratorInput {
  // The overrides are spread at the top level only, so a given profile replaces the default one
  // whole, level and equipment included.
  return {
    type: 'push_pull_legs',
    daysPerWeek: 6,
    minutesPerSession: 60,
    objective: 'balanced',
    focusMuscleGroupId: null,
    exercisePreference: 'weight',
    profile: { experienceLevel: 'intermediate', selectedEquipmentKeys: ['barbell'] },
    equipmentCatalog: testEquipmentCatalog,
    drills: gymDrills,
    muscleGroups: programMuscleGroups,
    ...fields,
  }
}
