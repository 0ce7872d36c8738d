import { addCount } from '@/domain/basics/lists'
import { upperBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { GeneratedProgramSession, ProgramSessionExercise } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import {
  estimateProgramSessionMinutes,
  expandSessionToMinutes,
  sessionFeasibility,
  trimSessionToMinutes,
} from './fit-to-minutes'
import { type ProgramGeneratorInput, type ProgramGroundwork, prepareProgramGroundwork } from './generator-input'
import { isMainSlotMuscle, prioritizedMainMuscles, slotMainMuscles } from './picks/drill-fit'
import type { SessionSoFar } from './picks/generator-run'
import { pickSlotAlternatives, pickSlotDrill } from './picks/slot-picks'
import { drillFamilyKey, type ProgramDrill } from './program-drill'
import { buildProgramSessionExercise } from './session-exercise'
import { type ProgramSessionTemplate, type ProgramSlotTemplate, sessionDrillCategories } from './splits/slot-template'
import { isExtraSlot, pairedSessionKey } from './splits/split-tables'
import { focusMuscleSlotLabel } from './splits/split-templates'

/** A session while its slots are being filled. */
interface SessionDraft {
  template: ProgramSessionTemplate
  exercises: ProgramSessionExercise[]
  usedDrillIds: Set<number>
  familyKeyBySlot: Map<number, string>
  /** Both are shared by all sessions of the program. */
  familyUseCounts: Map<string, number>
  securedMuscleIds: Set<number>
  muscleHits: Map<number, number>
  isolationCounts: Map<number, number>
  /** Of all sessions that train the legs: each has room for one small exercise or two. One for the upper body has its own. */
  sharedIsolationCounts: Map<number, number>
  /** Drills picked for the focus or a prioritised muscle, which trimming spares. */
  protectedDrillIds: Set<number>
}

/** The sessions of a program, each fitted to the minutes that were asked for. The exercises have no loads yet. */
export function buildProgramSessions(input: ProgramGeneratorInput, now: Instant): GeneratedProgramSession[] {
  const groundwork = prepareProgramGroundwork(input, now)
  const shared = {
    familyUseCounts: new Map<string, number>(),
    securedMuscleIds: new Set<number>(),
    sharedIsolationCounts: new Map<number, number>(),
  }
  const drafts = groundwork.templates.map((template) => emptySessionDraft(template, shared))
  const fillSlots = (isWanted: (slot: ProgramSlotTemplate) => boolean) => {
    for (const draft of drafts) {
      const twinKey = pairedSessionKey(input.type, draft.template.key)
      const twin = drafts.find(({ template }) => template.key === twinKey)
      for (const [index, slot] of draft.template.slots.entries()) {
        const pairedFamilyKey = twin?.familyKeyBySlot.get(index) ?? null
        const drill = isWanted(slot)
          ? fillSlot(draft, slot, pairedFamilyKey, groundwork, input.minutesPerSession)
          : null
        if (drill) recordPick(draft, drill, index)
      }
    }
  }
  // What is extra comes last, so that it takes no exercise from a later session's own slots.
  fillSlots((slot) => !isExtraSlot(slot))
  fillSlots(isExtraSlot)
  for (const draft of drafts) {
    const elsewhere = drafts.flatMap(({ exercises }) => (exercises === draft.exercises ? [] : exercises))
    draft.exercises = fitToMinutes(draft, elsewhere, input.minutesPerSession)
  }
  return drafts.map((draft) => toSession(draft, input.minutesPerSession))
}

function emptySessionDraft(
  template: ProgramSessionTemplate,
  shared: Pick<SessionDraft, 'familyUseCounts' | 'securedMuscleIds' | 'sharedIsolationCounts'>,
): SessionDraft {
  return {
    ...shared,
    template,
    exercises: [],
    usedDrillIds: new Set(),
    familyKeyBySlot: new Map(),
    muscleHits: new Map(),
    isolationCounts: new Map(),
    ...(template.categoryId === upperBodyCategoryId && { sharedIsolationCounts: new Map() }),
    protectedDrillIds: new Set(),
  }
}

/** Adds the slot's exercise to the draft. The pick is not yet recorded, so its alternatives compete on its terms. */
function fillSlot(
  draft: SessionDraft,
  slot: ProgramSlotTemplate,
  pairedFamilyKey: string | null,
  groundwork: ProgramGroundwork,
  minutesPerSession: number,
): ProgramDrill | null {
  const { run, sharedPicks, objective, reloadMuscleIds } = groundwork
  const session: SessionSoFar = {
    allowedCategoryIds: sessionDrillCategories(draft.template),
    muscleHits: draft.muscleHits,
    isolationCounts: draft.isolationCounts,
    sharedIsolationCounts: draft.sharedIsolationCounts,
    usedDrillIds: draft.usedDrillIds,
    usedFamilyKeys: new Set(draft.familyKeyBySlot.values()),
    familyUseCounts: draft.familyUseCounts,
    securedMuscleIds: draft.securedMuscleIds,
  }
  const drill = pickSlotDrill(slot, session, sharedPicks.get(slot.coreRole) ?? null, pairedFamilyKey, run)
  if (!drill) return null

  const contractSlot = contractSlotOf(slot, drill)
  const toExercise = (choice: ProgramDrill) =>
    buildProgramSessionExercise(contractSlot, choice, objective, reloadMuscleIds)
  const exercise = toExercise(drill)
  // Counted and then trimmed, it would leave its muscle without any.
  if (isExtraSlot(slot) && estimateProgramSessionMinutes([...draft.exercises, exercise]) > minutesPerSession)
    return null
  const alternatives = pickSlotAlternatives(drill, contractSlot, session, run)
  draft.exercises.push({ ...exercise, alternatives: alternatives.map(toExercise) })
  const isPrioritized = slot.allowsMuscleChoice && prioritizedMainMuscles(drill, run.profile).length > 0
  const isProtected = isPrioritized || slot.label === focusMuscleSlotLabel
  if (isProtected) draft.protectedDrillIds.add(drill.id)
  if (isProtected || slot.priority === 1) {
    for (const muscle of drill.muscleGroups.filter(isMainSlotMuscle)) draft.securedMuscleIds.add(muscle.muscleGroupId)
  }
  return drill
}

/** The slot narrowed to the muscles that its exercise will answer for. */
function contractSlotOf(slot: ProgramSlotTemplate, drill: ProgramDrill): ProgramSlotTemplate {
  if (slot.allowsMuscleChoice) return slot
  return { ...slot, muscleGroupIds: slotMainMuscles(drill, slot).map(({ muscleGroupId }) => muscleGroupId) }
}

function recordPick(draft: SessionDraft, drill: ProgramDrill, slotIndex: number): void {
  draft.usedDrillIds.add(drill.id)
  for (const { muscleGroupId } of drill.muscleGroups) addCount(draft.muscleHits, muscleGroupId)
  if (drill.movementPattern === 'isolation')
    for (const { muscleGroupId } of drill.muscleGroups.filter(isMainSlotMuscle)) {
      addCount(draft.isolationCounts, muscleGroupId)
      addCount(draft.sharedIsolationCounts, muscleGroupId)
    }
  const familyKey = drillFamilyKey(drill)
  if (familyKey === null) return
  draft.familyKeyBySlot.set(slotIndex, familyKey)
  addCount(draft.familyUseCounts, familyKey)
}

const isIsolation = ({ movementPattern }: ProgramSessionExercise) => movementPattern === 'isolation'

/** What a focus or a prioritised muscle adds may be a lift, and nobody squats after the calf raises. */
const byOrderOfWork = (first: ProgramSessionExercise, second: ProgramSessionExercise) =>
  Number(isIsolation(first)) - Number(isIsolation(second))

function fitToMinutes(
  { exercises, protectedDrillIds }: SessionDraft,
  elsewhere: readonly ProgramSessionExercise[],
  minutesPerSession: number,
): ProgramSessionExercise[] {
  const trimmed = trimSessionToMinutes(exercises.toSorted(byOrderOfWork), {
    minutesPerSession,
    protectedDrillIds,
    elsewhere,
  })
  return expandSessionToMinutes(trimmed, minutesPerSession)
}

function toSession({ template, exercises }: SessionDraft, minutesPerSession: number): GeneratedProgramSession {
  const estimatedMinutes = estimateProgramSessionMinutes(exercises)
  return {
    sessionKey: template.key,
    label: template.label,
    categoryId: template.categoryId,
    estimatedMinutes,
    feasibility: sessionFeasibility(estimatedMinutes, minutesPerSession),
    exercises,
  }
}
