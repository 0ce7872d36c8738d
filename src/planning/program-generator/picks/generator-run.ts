import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { ExercisePreference } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import type { ProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import type { ProgramGoalPreset } from '../splits/goal-presets'
import type { ProgramPreferenceContext } from './drill-usage'

/** What holds for every pick of a program. */
export interface GeneratorRun {
  candidates: readonly ProgramDrill[]
  /** What the lifter may take in a pick's place: the candidates, and push-ups that are too hard to begin with. */
  choices: readonly ProgramDrill[]
  selectedEquipmentKeys: readonly string[]
  /** Drills that the location has only small weights for. */
  lightDrillIds: ReadonlySet<number>
  /** Of any kind, with a weight. */
  deadliftIds: ReadonlySet<number>
  preferenceContext: ProgramPreferenceContext
  profile: LifterFacts | null
  preset: ProgramGoalPreset
  focusMuscleGroupId: number | null
  exercisePreference: ExercisePreference
  equipmentCatalog: EquipmentCatalog | null
  now: Instant
}

/** What a drill's score depends on in the session that it would join. */
export interface ScoredSession {
  allowedCategoryIds: ReadonlySet<number>
  /** For each muscle, how many of the session's drills list it so far. */
  muscleHits: ReadonlyMap<number, number>
}

/** The session so far. */
export interface SessionSoFar extends ScoredSession {
  usedDrillIds: ReadonlySet<number>
  usedFamilyKeys: ReadonlySet<string>
  /** For each muscle, how many isolation exercises the session has for it. */
  isolationCounts: ReadonlyMap<number, number>
  /** The same for all sessions that train the legs. */
  sharedIsolationCounts: ReadonlyMap<number, number>
  /** Of the whole program. */
  familyUseCounts: ReadonlyMap<string, number>
  /** Muscles for which the program has an exercise that trimming spares. */
  securedMuscleIds: ReadonlySet<number>
}
