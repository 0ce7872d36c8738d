/*
 * Finds the programs and saved workouts that would suffer if a location were left with less
 * equipment. findRemovalImpacts ends early when no key goes away, then goes through the plans tied
 * to the location. losesEquipment compares the gaps before and after the removal for each workout.
 * A plan whose exercises cannot be read is reported as well, so that doubt leads to a question and
 * not to silence.
 */
import { distinct } from '@/domain/basics/lists'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { AvailableEquipment, EquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import type { SessionTemplateSummary } from '@/domain/plans/template-types'
import { equipmentRequirementKey, missingEquipmentByProfile } from '@/planning/locations/missing-equipment'
import { programSessionName } from '@/planning/programs/program-day'
import type { DrillLookup } from '@/planning/records/program-labels'
import { translate } from '@/services/i18n/translate'

/** A program or saved workout that a removal of equipment may make impossible. */
export interface RemovalImpact {
  id: string
  name: string
  kind: 'program' | 'template'
  /**
   * Names the affected sessions of a program or says that the plan could not be checked; null for
   * a saved workout that does lose something.
   */
  detail: string | null
}

interface Workout {
  exercises: readonly { drillId: number }[]
}

export interface SavedPlans {
  programs: readonly Pick<ProgramRecord, 'id' | 'name' | 'status' | 'equipmentProfileIds'>[]
  /** Throws when the device lacks the program's sessions. */
  sessionsOf(programId: string): readonly (Workout & Pick<ProgramSessionRecord, 'label' | 'categoryId'>)[]
  templates: readonly Pick<SessionTemplateSummary, 'id' | 'name' | 'archivedAt' | 'equipmentProfileIds'>[]
  templateOf(templateId: string): Workout | null
}

interface Removal {
  location: EquipmentProfile
  /** What the location would be left with. */
  remaining: AvailableEquipment
  findDrill: DrillLookup
  catalog: EquipmentCatalog | null
}

/** A drill that lacked the same thing before is no news. */
function losesEquipment({ exercises }: Workout, { location, remaining, findDrill, catalog }: Removal): boolean {
  const drillIds = exercises.map(({ drillId }) => drillId)
  // Requirements cannot be looked up without a catalog, so a workout with at least one exercise
  // counts as affected.
  if (!catalog) return drillIds.length > 0
  // A gap is a pair of requirement and drill. If drill 1 already lacked a bench and now lacks a
  // barbell too, the barbell pair is new and the workout counts as affected.
  const gapsAt = (place: EquipmentProfile) =>
    missingEquipmentByProfile(drillIds, [place], findDrill, catalog)
      .flatMap(({ requirements }) => requirements)
      .flatMap((requirement) => requirement.drillIds.map((id) => `${equipmentRequirementKey(requirement)}:${id}`))
  const knownGaps = new Set(gapsAt(location))
  return gapsAt({ ...location, ...remaining }).some((gap) => !knownGaps.has(gap))
}

function programImpacts(removal: Removal, plans: SavedPlans): RemovalImpact[] {
  return plans.programs.flatMap(({ id, name, status, equipmentProfileIds }): RemovalImpact[] => {
    if (status === 'completed' || !equipmentProfileIds.includes(removal.location.id)) return []
    try {
      // Sessions that share a name are listed once: affected sessions A, C and A give "A · C".
      const names = plans
        .sessionsOf(id)
        .flatMap((session) => (losesEquipment(session, removal) ? programSessionName(session, translate) : []))
      return names.length > 0 ? [{ id, name, kind: 'program', detail: distinct(names).join(' · ') }] : []
    } catch (error) {
      // The failure is caught for one program at a time, so the remaining programs are still
      // checked.
      console.warn('[DrillSelector2] Unable to inspect a saved program before equipment removal', error)
      return [{ id, name, kind: 'program', detail: translate('drill.equipmentRemovalNeedsReview') }]
    }
  })
}

function templateImpacts(removal: Removal, plans: SavedPlans): RemovalImpact[] {
  return plans.templates.flatMap(({ id, name, archivedAt, equipmentProfileIds }): RemovalImpact[] => {
    if (archivedAt || !equipmentProfileIds.includes(removal.location.id)) return []
    const template = plans.templateOf(id)
    if (!template) return [{ id, name, kind: 'template', detail: translate('drill.equipmentRemovalNeedsReview') }]
    return losesEquipment(template, removal) ? [{ id, name, kind: 'template', detail: null }] : []
  })
}

/** Adding equipment never has any. */
export function findRemovalImpacts(removal: Removal, plans: SavedPlans): RemovalImpact[] {
  const { location, remaining } = removal
  // Only the equipment keys are compared. Going from band to band and cable returns here, as does
  // a change of variant families alone.
  if (location.selectedEquipmentKeys.every((key) => remaining.selectedEquipmentKeys.includes(key))) return []
  return [...programImpacts(removal, plans), ...templateImpacts(removal, plans)]
}
