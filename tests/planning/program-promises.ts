/*
 * Builds the program sessions for one set of wizard answers and names the promises they break.
 * inputForWish turns a wish into generator input, buildProgramSessions makes the sessions, and the
 * predicates in breaches judge them. Sessions carry drill ids, so the predicates look the drills
 * up in a map made once when the module loads. allProgramWishes supplies the combinations to run
 * through this, and the text of a promise serves as both its key and its printed name.
 */
import { isOneOf } from '@/domain/basics/unknown-values'
import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { GeneratedProgramSession, ProgramObjective } from '@/domain/plans/program-types'
import { templateWizardMinuteOptions } from '@/domain/plans/template-draft-types'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import { type ProgramGeneratorInput, prepareProgramGroundwork } from '@/planning/program-generator/generator-input'
import { isMainSlotMuscle, isOfferedDrill, isWithinLevel } from '@/planning/program-generator/picks/drill-fit'
import { type ProgramDrill, toProgramDrill } from '@/planning/program-generator/program-drill'
import { buildProgramSessions } from '@/planning/program-generator/session-builder'
import { type MuscleKey, muscles } from '../../catalogue/muscles'
import { type Preset, presetLocation } from '../../server/history/preset-location'
import { shippedCatalogue } from './shipped-catalogue.fixture'

/** What a lifter answers in the program wizard, and has said about themselves before. */
export interface ProgramWish {
  place: Preset
  level: ExperienceLevel
  split: ProgramSplit
  daysPerWeek: number
  minutes: number
  objective: ProgramObjective
  focus: MuscleKey | null
  /**
   * Independent of the focus: a wish may prioritise one muscle and focus on another, on the same
   * one or on none.
   */
  priority: MuscleKey | null
}

/**
 * A fixed time keeps runs comparable. The sessions and the groundwork in lacks both get it, so
 * they are judged from the same moment.
 */
const now = '2026-03-29T12:00:00.000Z'
const drills = shippedCatalogue.drills.map((drill) => toProgramDrill(drill))
const drillsById = new Map(drills.map((drill) => [drill.id, drill]))

const places: Preset[] = ['full_gym', 'small_gym', 'home_barbell', 'dumbbells_home', 'no_equipment']
const levels: ExperienceLevel[] = ['beginner', 'intermediate', 'advanced']
/** Any other number of days repeats the workouts of one of these. */
const splits: [ProgramSplit, number][] = [
  ['full_body', 2],
  ['full_body', 3],
  ['upper_lower', 4],
  ['push_pull_legs', 6],
]
const muscleKeys = Object.keys(muscles) as MuscleKey[]
const goalMuscles = muscleKeys.filter((key) => muscles[key].isGoal)
const goals: Pick<ProgramWish, 'objective' | 'focus'>[] = [
  { objective: 'balanced', focus: null },
  { objective: 'hypertrophy', focus: null },
  ...goalMuscles.map((focus) => ({ objective: 'muscle_focus' as const, focus })),
]

/** Every combination on offer. */
export function allProgramWishes(): ProgramWish[] {
  // Priority varies fastest and place slowest, so neighbouring wishes differ little. With g goal
  // muscles there are (2 + g) goals and (1 + g) priorities for each place, level, split and
  // length: three goal muscles would give 5 × 4 = 20 wishes.
  return places.flatMap((place) =>
    levels.flatMap((level) =>
      splits.flatMap(([split, daysPerWeek]) =>
        templateWizardMinuteOptions.flatMap((minutes) =>
          goals.flatMap((goal) =>
            [null, ...goalMuscles].map((priority) => ({
              place,
              level,
              split,
              daysPerWeek,
              minutes,
              ...goal,
              priority,
            })),
          ),
        ),
      ),
    ),
  )
}

const locations = new Map(places.map((place) => [place, presetLocation(place)]))
const idOf = (key: MuscleKey | null) => (key ? muscles[key].id : null)

export function inputForWish(wish: ProgramWish): ProgramGeneratorInput {
  // The converted drills follow the spread and so replace the catalogue's own records under the
  // same key.
  return {
    ...shippedCatalogue,
    drills,
    type: wish.split,
    daysPerWeek: wish.daysPerWeek,
    minutesPerSession: wish.minutes,
    objective: wish.objective,
    focusMuscleGroupId: idOf(wish.focus),
    exercisePreference: 'weight',
    profile: {
      ...locations.get(wish.place),
      experienceLevel: wish.level,
      prioritizedMuscleGroupIds: wish.priority ? [muscles[wish.priority].id] : [],
    },
  }
}

const mainMusclesOf = (drill: ProgramDrill) =>
  drill.muscleGroups.filter(isMainSlotMuscle).map(({ muscleGroupId }) => muscleGroupId)
/**
 * An id that is not in the map is dropped, so the checks built on this see known drills alone.
 */
const drillsOf = ({ exercises }: GeneratedProgramSession) =>
  exercises.flatMap(({ drillId }) => drillsById.get(drillId) ?? [])

const pushMuscles: number[] = [muscles.bryst.id, muscles.skulder.id, muscles.triceps.id]
/**
 * A compound lift is judged by its movement pattern, an isolation exercise by its main muscles.
 * One that trains triceps alone is a push; one that also has a main muscle outside pushMuscles is
 * not.
 */
function isPush(drill: ProgramDrill): boolean {
  if (drill.movementPattern !== 'isolation') return isOneOf(['horizontal_push', 'vertical_push'], drill.movementPattern)
  return mainMusclesOf(drill).every((id) => pushMuscles.includes(id))
}

const isWeightedDeadlift = ({ label, calisthenics }: ProgramDrill) => !calisthenics && /deadlift/i.test(label)

/** Whether the program lacks a muscle that some exercise within the lifter's reach would train. */
function lacks(muscle: MuscleKey | null, sessions: readonly GeneratedProgramSession[], wish: ProgramWish): boolean {
  const trains = (drill: ProgramDrill) => muscle !== null && mainMusclesOf(drill).includes(muscles[muscle].id)
  // The cheap answers come first: no muscle was asked for, or a session already trains it. The
  // groundwork is prepared again just for the programs that remain.
  if (muscle === null || sessions.some((session) => drillsOf(session).some(trains))) return false
  const { candidates, preferenceContext, profile } = prepareProgramGroundwork(inputForWish(wish), now).run
  // A missing muscle counts against the program only if a candidate trains it, is offered under
  // the lifter's preference and fits their level.
  return candidates.some(
    (drill) => trains(drill) && isOfferedDrill(drill, preferenceContext) && isWithinLevel(drill.difficulty, profile),
  )
}

/**
 * True means that the promise is broken.
 */
type Breach = (sessions: readonly GeneratedProgramSession[], wish: ProgramWish) => boolean

/**
 * The limits are strict. Three exercises of five with a single set are a breach (6 > 5), two of
 * four are not (4 > 4); a 60-minute wish may be estimated at 68 minutes but not at 70. A push on a
 * pull day is excused if it trains the focus muscle.
 */
const breaches = {
  'no exercise for the focus muscle': (sessions, wish) => lacks(wish.focus, sessions, wish),
  'no exercise for the prioritised muscle': (sessions, wish) => lacks(wish.priority, sessions, wish),
  'a workout with one set of most exercises': (sessions) =>
    sessions.some(({ exercises }) => 2 * exercises.filter(({ sets }) => sets === 1).length > exercises.length),
  'a workout over 15 % too long': (sessions, { minutes }) =>
    sessions.some(({ estimatedMinutes }) => estimatedMinutes > 1.15 * minutes),
  'a lift after an isolation exercise': (sessions) =>
    sessions.some(({ exercises }) => {
      const isIsolation = exercises.map(({ movementPattern }) => movementPattern === 'isolation')
      // Lift, isolation, lift gives [false, true, false]: the last false at 2 lies after the first
      // true at 1, a breach. Without the test for true, indexOf would return -1 and a workout of
      // lifts alone would fail.
      return isIsolation.includes(true) && isIsolation.lastIndexOf(false) > isIsolation.indexOf(true)
    }),
  'two kinds of deadlift in a workout': (sessions) =>
    sessions.some((session) => drillsOf(session).filter(isWeightedDeadlift).length > 1),
  'a push exercise on a pull day': (sessions, { focus }) =>
    sessions
      .filter(({ label }) => label.startsWith('Pull'))
      .flatMap(drillsOf)
      .some((drill) => isPush(drill) && !(focus && mainMusclesOf(drill).includes(muscles[focus].id))),
} satisfies Record<string, Breach>
export type BrokenPromise = keyof typeof breaches
export const promises = Object.keys(breaches) as BrokenPromise[]

export function brokenPromises(wish: ProgramWish): BrokenPromise[] {
  // Built once and handed to each predicate, which must therefore leave the sessions unchanged.
  const sessions = buildProgramSessions(inputForWish(wish), now)
  return promises.filter((promise) => breaches[promise](sessions, wish))
}
