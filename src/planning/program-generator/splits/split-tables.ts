import { fullBodyCategoryId, lowerBodyCategoryId, upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { ProgramMuscleRole } from './program-muscles'
import { type ProgramSessionTemplate, type ProgramSlotTemplate, programSlot } from './slot-template'

type Session = ProgramSessionTemplate<ProgramMuscleRole>
type Slot = ProgramSlotTemplate<ProgramMuscleRole>

// Label, muscles, patterns, priority, sets, repetitions from and to, core role. Labels are stored with the exercises.
const slot = programSlot<ProgramMuscleRole>
const session = (key: string, label: string, categoryId: number, slots: Slot[]): Session => ({
  key,
  label,
  categoryId,
  slots,
})

const pullers: ProgramMuscleRole[] = ['upperBack', 'lats', 'biceps']
const wholeBack: ProgramMuscleRole[] = ['upperBack', 'lats', 'lowerBack']
const legs: ProgramMuscleRole[] = ['quads', 'glutes', 'hamstrings']
const rearChain: ProgramMuscleRole[] = ['hamstrings', 'glutes', 'lowerBack']
const calvesAndCore: ProgramMuscleRole[] = ['calves', 'abs', 'obliques']

const press: MovementPattern[] = ['horizontal_push']
const overhead: MovementPattern[] = ['vertical_push']
const row: MovementPattern[] = ['horizontal_pull']
const pulldown: MovementPattern[] = ['vertical_pull']
const squat: MovementPattern[] = ['squat']
const hinge: MovementPattern[] = ['hinge']
const isolation: MovementPattern[] = ['isolation']

// The catalogue has one muscle for the whole shoulder. What trains its back has the upper back as a main muscle too: a
// pull day asks for that, and gets no front raise.
const pushPullLegs = [
  session('A', 'Push 1', upperBodyCategoryId, [
    slot('Brystpress', ['chest'], press, 1, 3, 6, 10, 'horizontal_push'),
    slot('Skulderpress', ['shoulders'], overhead, 1, 3, 6, 10, 'vertical_push'),
    slot('Ekstra bryst', ['chest'], press, 2, 2, 8, 12, 'horizontal_push'),
    slot('Side / bakside skulder', ['shoulders'], isolation, 3, 2, 10, 15),
    slot('Triceps', ['triceps'], isolation, 3, 2, 10, 15),
  ]),
  session('B', 'Pull 1', upperBodyCategoryId, [
    slot('Vertikalt trekk', pullers, pulldown, 1, 3, 6, 10, 'vertical_pull'),
    slot('Roing', pullers, row, 1, 3, 6, 10, 'horizontal_pull'),
    slot('Ekstra rygg', wholeBack, [...row, ...hinge], 2, 2, 8, 12, 'horizontal_pull'),
    slot('Bakside skulder / øvre rygg', ['upperBack'], [...isolation, ...row], 3, 2, 10, 15),
    slot('Biceps', ['biceps', 'forearms'], isolation, 3, 2, 10, 15),
  ]),
  session('C', 'Legs 1', lowerBodyCategoryId, [
    slot('Knebøy', legs, squat, 1, 3, 6, 10, 'squat'),
    slot('Hinge', rearChain, hinge, 1, 3, 6, 10, 'hinge'),
    slot('Unilateral', legs, squat, 2, 2, 8, 12, 'squat'),
    slot('Bakside lår', ['hamstrings'], isolation, 3, 2, 10, 15),
    slot('Bakside legg / core', calvesAndCore, isolation, 3, 2, 10, 15),
  ]),
  session('D', 'Push 2', upperBodyCategoryId, [
    slot('Brystpressvariant', ['chest'], press, 1, 3, 8, 12, 'horizontal_push'),
    slot('Skulderpressvariant', ['shoulders'], overhead, 1, 3, 8, 12, 'vertical_push'),
    slot('Bryst / skulder støtte', ['chest', 'shoulders'], [...press, ...isolation], 2, 2, 10, 15, 'horizontal_push'),
    slot('Skulderisolasjon', ['shoulders'], isolation, 3, 2, 10, 15),
    slot('Triceps', ['triceps'], isolation, 3, 2, 10, 15),
  ]),
  session('E', 'Pull 2', upperBodyCategoryId, [
    slot('Roingvariant', pullers, row, 1, 3, 8, 12, 'horizontal_pull'),
    slot('Trekkvariant', pullers, pulldown, 1, 3, 8, 12, 'vertical_pull'),
    slot('Ekstra rygg / korsrygg', wholeBack, [...row, ...hinge], 2, 2, 8, 12, 'horizontal_pull'),
    slot('Bakside skulder', ['upperBack'], isolation, 3, 2, 10, 15),
    slot('Biceps / underarm', ['biceps', 'forearms'], isolation, 3, 2, 10, 15),
  ]),
  session('F', 'Legs 2', lowerBodyCategoryId, [
    slot('Knebøyvariant', ['quads', 'glutes'], squat, 1, 3, 8, 12, 'squat'),
    slot('Hingevariant', rearChain, hinge, 1, 3, 8, 12, 'hinge'),
    slot('Lunge / split squat', legs, squat, 2, 2, 8, 12, 'squat'),
    slot('Forside lår', ['quads'], isolation, 3, 2, 10, 15),
    slot('Bakside legg / core', calvesAndCore, isolation, 3, 2, 10, 15),
  ]),
]

const upperLower = [
  session('A', 'Overkropp A', upperBodyCategoryId, [
    slot('Brystpress', ['chest'], press, 1, 3, 6, 10, 'horizontal_push'),
    slot('Ryggtrekk', pullers, [...row, ...pulldown], 1, 3, 6, 10, 'horizontal_pull'),
    slot('Skuldre', ['shoulders'], [...overhead, ...isolation], 2, 3, 8, 12, 'vertical_push'),
    slot('Biceps', ['biceps', 'forearms'], isolation, 3, 2, 8, 12),
    slot('Triceps', ['triceps'], isolation, 3, 2, 8, 12),
  ]),
  session('B', 'Underkropp A', lowerBodyCategoryId, [
    slot('Knebøy', legs, squat, 1, 3, 6, 10, 'squat'),
    slot('Hinge', rearChain, hinge, 1, 3, 6, 10, 'hinge'),
    slot('Unilateral', legs, squat, 2, 2, 8, 12, 'squat'),
    slot('Forside lår', ['quads'], isolation, 3, 2, 10, 15),
    slot('Bakside legg', ['calves'], isolation, 3, 2, 10, 15),
  ]),
  session('C', 'Overkropp B', upperBodyCategoryId, [
    slot('Brystpressvariant', ['chest'], press, 1, 3, 6, 10, 'horizontal_push'),
    slot('Vertikalt trekk', pullers, pulldown, 1, 3, 6, 10, 'vertical_pull'),
    slot('Roing', pullers, row, 2, 2, 8, 12, 'horizontal_pull'),
    slot('Skulderstotte', ['shoulders'], [...overhead, ...isolation], 3, 2, 10, 15),
    slot('Armvalg', ['biceps', 'triceps', 'forearms'], isolation, 3, 2, 10, 15),
  ]),
  session('D', 'Underkropp B', lowerBodyCategoryId, [
    slot('Knebøyvariant', ['quads', 'glutes'], squat, 1, 3, 6, 10, 'squat'),
    slot('Hingevariant', rearChain, hinge, 1, 3, 6, 10, 'hinge'),
    slot('Lunge / split squat', legs, squat, 2, 2, 8, 12, 'squat'),
    slot('Bakside lår', ['hamstrings'], isolation, 3, 2, 10, 15),
    slot('Core', ['abs', 'obliques', 'lowerBack'], isolation, 3, 2, 10, 15),
  ]),
]

const smallMuscles: ProgramMuscleRole[] = ['shoulders', 'biceps', 'triceps', 'abs', 'obliques']

const fullBody = [
  session('A', 'Helkropp A', fullBodyCategoryId, [
    slot('Knebøy', ['quads', 'glutes'], squat, 1, 3, 6, 10, 'squat'),
    slot('Brystpress', ['chest'], press, 1, 3, 6, 10, 'horizontal_push'),
    slot('Roing', pullers, row, 1, 3, 6, 10, 'horizontal_pull'),
    slot('Hinge', rearChain, hinge, 2, 2, 8, 12, 'hinge'),
    {
      ...slot('Skuldre / armer / core', smallMuscles, [...overhead, ...isolation], 3, 2, 10, 15),
      allowsMuscleChoice: true,
    },
  ]),
  session('B', 'Helkropp B', fullBodyCategoryId, [
    slot('Hinge', rearChain, hinge, 1, 3, 8, 12, 'hinge'),
    slot('Brystpressvariant', ['chest'], press, 1, 3, 8, 12, 'horizontal_push'),
    slot('Vertikalt trekk', pullers, pulldown, 1, 3, 8, 12, 'vertical_pull'),
    slot('Lunge / split squat', legs, squat, 2, 2, 8, 12, 'squat'),
    slot('Skuldre / core', ['shoulders', 'abs', 'obliques'], [...overhead, ...isolation], 3, 2, 10, 15),
  ]),
  session('C', 'Helkropp C', fullBodyCategoryId, [
    slot('Benpress / squat', ['quads', 'glutes'], squat, 1, 3, 6, 10, 'squat'),
    slot('Skulderpress', ['shoulders'], overhead, 1, 3, 8, 12, 'vertical_push'),
    slot('Roing / trekk', pullers, [...row, ...pulldown], 1, 3, 8, 12, 'horizontal_pull'),
    slot('Bryst / triceps støtte', ['chest', 'triceps'], [...press, ...isolation], 2, 2, 10, 15, 'horizontal_push'),
    slot('Bakside legg / core', calvesAndCore, isolation, 3, 2, 10, 15),
  ]),
]

export function splitSessionTable(type: ProgramSplit): readonly Session[] {
  if (type === 'push_pull_legs') return pushPullLegs
  return type === 'upper_lower' ? upperLower : fullBody
}

const twinKeys: Partial<Record<ProgramSplit, Record<string, string>>> = {
  upper_lower: { C: 'A', D: 'B' },
  push_pull_legs: { D: 'A', E: 'B', F: 'C' },
}

/** The earlier session of the split that trains the same muscles; null when there is none. */
export function pairedSessionKey(type: ProgramSplit, key: string): string | null {
  return twinKeys[type]?.[key] ?? null
}

// Stored with the exercises.
const extraIsolationSlotLabel = 'Ekstra isolasjon'
export const isExtraSlot = ({ label }: Pick<ProgramSlotTemplate, 'label'>) => label === extraIsolationSlotLabel

const extraMuscles: readonly ProgramMuscleRole[] = [
  'chest',
  'upperBack',
  'lats',
  'shoulders',
  'quads',
  'hamstrings',
  'calves',
]
const calvesAndAbs: readonly ProgramMuscleRole[] = ['calves', 'abs']

/** One more small exercise for a session with time to spare. Only a full-body session may add a muscle of its own. */
export function extraIsolationSlot({ categoryId, slots }: Session, isOlder: boolean): Slot {
  const isFullBody = categoryId === fullBodyCategoryId
  const trained = slots.flatMap(({ muscleGroupIds }) => muscleGroupIds)
  const muscles: ProgramMuscleRole[] = isFullBody
    ? ['biceps', 'triceps', 'shoulders', ...(isOlder ? [] : calvesAndAbs)]
    : extraMuscles.filter((muscle) => trained.includes(muscle))
  return slot(extraIsolationSlotLabel, muscles, isolation, 3, isFullBody ? 2 : 3, 10, 20)
}
