import { canonicalHash } from '@/domain/basics/canonical-hash'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { readRevisions } from '../../calls/revisions'
import type { UserScope } from '../../calls/user-scope'
import type { Database } from '../../database/database'
import { readOwnDrillGroups, readOwnDrills } from './own-drill-store'
import { systemCatalogue } from './system-catalogue'

/** What the rules read, as the device holds it. */
export interface UserCatalogue {
  drills: readonly DrillRecord[]
  drillsById: ReadonlyMap<number, DrillRecord>
  drillGroups: readonly DrillGroupRecord[]
  muscleGroups: readonly MuscleGroupRecord[]
  equipmentCatalog: EquipmentCatalog
}

type KeptByUser = Map<string, { revision: number; catalogue: UserCatalogue }>

const keptCatalogues = new WeakMap<Database, KeptByUser>()

/** Raise it when the backend tells something else of own drills than before, as how long to rest: phones then fetch them anew. */
const ownDrillsEdition = 2

/** Changes with the source and with the user's own drills. Without any, it is the version that everyone shares. */
export function catalogVersionOf(userId: string, catalogRevision: number): string {
  const { catalogVersion } = systemCatalogue().payload
  if (catalogRevision === 0) return catalogVersion
  return `${catalogVersion}.${canonicalHash([userId, catalogRevision, ownDrillsEdition])}`
}

function loadUserCatalogue(scope: UserScope): UserCatalogue {
  const { describedDrills, payload } = systemCatalogue()
  const drills = [...describedDrills, ...readOwnDrills(scope)]
  return {
    drills,
    drillsById: new Map(drills.map((drill) => [drill.id, drill])),
    drillGroups: [...payload.drill_groups, ...readOwnDrillGroups(scope)],
    muscleGroups: payload.muscle_groups,
    equipmentCatalog: payload.equipmentCatalog,
  }
}

/**
 * The system's drills and the user's own: the same object until those change.
 * A change of own drills asks before it writes, so that nothing is kept that a rollback could take back.
 */
export function readUserCatalogue(scope: UserScope): UserCatalogue {
  const revision = readRevisions(scope).domainRevisions.catalog
  const byUser: KeptByUser = keptCatalogues.get(scope.db) ?? new Map()
  const kept = byUser.get(scope.userId)
  if (kept?.revision === revision) return kept.catalogue
  const catalogue = loadUserCatalogue(scope)
  keptCatalogues.set(scope.db, byUser.set(scope.userId, { revision, catalogue }))
  return catalogue
}
