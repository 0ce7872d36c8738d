import { drillFamilyKey, type ProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import {
  type ProgramCoreRole,
  type ProgramSessionTemplate,
  type ProgramSlotTemplate,
  programCoreRoles,
  sessionDrillCategories,
} from '../splits/slot-template'
import { drillFitsSlot, isCommonDrill, isOfferedDrill, suitsEquipment, wantsLoadedLifts } from './drill-fit'
import { bestDrillMeeting, drillDemands, rankProgramDrills } from './drill-ranking'
import { scoreProgramCandidate } from './drill-score'
import { drillPreferenceScore } from './drill-usage'
import type { GeneratorRun } from './generator-run'

/** The main lift that every session uses for a role, so that it is trained often enough to progress. */
export interface SharedCorePick {
  role: ProgramCoreRole
  familyKey: string
  drillId: number
}

interface RoleSlot {
  slot: ProgramSlotTemplate
  allowedCategoryIds: ReadonlySet<number>
}

interface CoreJudge {
  profile: LifterFacts | null
  wantsLoad: boolean
  score: (drill: ProgramDrill, roleSlot: RoleSlot) => number
}

/** One drill for each core role of the templates; no two of them are of one family. */
export function pickSharedCoreDrills(
  templates: readonly ProgramSessionTemplate[],
  run: GeneratorRun,
): Map<ProgramCoreRole, SharedCorePick> {
  const { candidates, preferenceContext, profile, now } = run
  const judge: CoreJudge = {
    profile,
    wantsLoad: wantsLoadedLifts(run.exercisePreference, run.selectedEquipmentKeys, run.equipmentCatalog),
    score: (drill, { slot, allowedCategoryIds }) =>
      scoreProgramCandidate(drill, slot, { allowedCategoryIds, muscleHits: new Map() }, run) +
      drillPreferenceScore(drill, preferenceContext, now),
  }
  const slots = templates.flatMap((template) =>
    template.slots.map((slot) => ({ slot, allowedCategoryIds: sessionDrillCategories(template) })),
  )
  const picks = new Map<ProgramCoreRole, SharedCorePick>()
  let free = candidates.filter((drill) => drillFamilyKey(drill) !== null && isOfferedDrill(drill, preferenceContext))
  for (const role of programCoreRoles) {
    // Support slots take more kinds of drill: going by them, a lateral raise could become the shared overhead press.
    const pick = pickCoreRoleDrill(
      free.filter(({ movementPattern }) => movementPattern === role),
      slots.filter(({ slot }) => slot.coreRole === role),
      judge,
    )
    const familyKey = pick && drillFamilyKey(pick)
    if (!pick || !familyKey) continue
    picks.set(role, { role, familyKey, drillId: pick.id })
    free = free.filter((drill) => drillFamilyKey(drill) !== familyKey)
  }
  return picks
}

function pickCoreRoleDrill(
  drills: readonly ProgramDrill[],
  roleSlots: readonly RoleSlot[],
  { profile, wantsLoad, score }: CoreJudge,
): ProgramDrill | null {
  const fittingSlots = (drill: ProgramDrill) => roleSlots.filter(({ slot }) => drillFitsSlot(drill, slot))
  // The best of no slots is minus infinity, which drops the drill.
  const ranked = rankProgramDrills(drills, (drill) =>
    Math.max(...fittingSlots(drill).map((roleSlot) => score(drill, roleSlot))),
  )
  const { fullFit, levelAllowed, nothing } = drillDemands(profile, (drill) =>
    fittingSlots(drill).some(({ slot }) => suitsEquipment(drill, slot, wantsLoad)),
  )
  return bestDrillMeeting(ranked, [fullFit, levelAllowed, isCommonDrill, nothing])
}
