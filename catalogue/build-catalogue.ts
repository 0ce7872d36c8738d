import { createHash } from 'node:crypto'
import type {
  CatalogMetadataLocales,
  CatalogPayload,
  SuperCategory,
  SystemDrillDetail,
} from '@/domain/catalog/catalog-payload'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { superCategories } from './categories'
import { type SystemDrill, systemDrillsOf } from './derive/drill-records'
import { equipmentCatalog } from './derive/equipment-catalog'
import { groupRecord } from './derive/group-records'
import { muscleRecords } from './derive/muscle-records'
import { mapTable } from './derive/source-tables'
import { type CatalogueSource, catalogueSource } from './source'
import { sourceFaults } from './source-faults'
import type { Wording } from './wording'

/** The system's part of the answer to "/fetch_catalog". Its records are normalised already. */
interface SystemCatalogPayload extends CatalogPayload {
  drills: DrillRecord[]
  super_categories: SuperCategory[]
  muscle_groups: MuscleGroupRecord[]
  drill_groups: DrillGroupRecord[]
  catalogSourceHash: string
}

export interface Catalogue {
  /** Without `systemDrillDetails`, and its drills without their texts. */
  payload: SystemCatalogPayload
  /** The payload's `systemDrillDetails`, for a client whose built-in texts have another hash. */
  details: SystemDrillDetail[]
  /** The drills with their texts, as the app holds them and "/fetch_drill" answers. */
  describedDrills: DrillRecord[]
  /** The content of the app's exercise-texts file. */
  texts: string
  /** SHA-256 of the source. */
  hash: string
  /** Changes with the source, and with what is derived from it. */
  version: string
}

const sha256 = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex')

function metadataLocales({ categories, muscles, equipment }: CatalogueSource): CatalogMetadataLocales {
  const labelsIn = (language: 0 | 1) => {
    const byId = (entries: { id: number; name: Wording }[]) =>
      Object.fromEntries(entries.map(({ id, name }) => [id, name[language]]))
    return {
      categories: byId(Object.values(categories)),
      muscleGroups: byId(Object.values(muscles)),
      equipment: mapTable(equipment, ({ name }) => name[language]),
    }
  }
  return { en: labelsIn(0), no: labelsIn(1) }
}

function describedDrill({ record, detail }: SystemDrill): DrillRecord {
  const { desc = null, instructions = null, techniqueCue = null, translations } = detail.data
  return { ...record, fulldesc: desc, instructions, techniqueCue, translations }
}

/** The same source always gives the same catalogue. Throws, naming each faulty record, when the source is unsound. */
export function buildCatalogue(source: CatalogueSource = catalogueSource): Catalogue {
  const faults = sourceFaults(source)
  if (faults.length > 0) throw new Error(['The catalogue source is faulty:', ...faults].join('\n  '))

  const drills = source.groups.flatMap((group) => systemDrillsOf(source, group))
  const details = drills.map((drill) => drill.detail)
  const hash = sha256(source)
  const content = {
    drills: drills.map((drill) => drill.record),
    super_categories: superCategories,
    muscle_groups: muscleRecords(source),
    drill_groups: source.groups.map((group) => groupRecord(source, group)),
    metadataLocales: metadataLocales(source),
    equipmentCatalog: equipmentCatalog(source),
    plyoMovementPresets: [],
    catalogSourceHash: hash,
  }
  const version = sha256(content).slice(0, 16)
  return {
    // A copy, so that no caller can change the source through it.
    payload: structuredClone({ ...content, catalogVersion: version }),
    details,
    describedDrills: drills.map(describedDrill),
    // One record a line: small to ship, and a change shows as that exercise's line.
    texts: `[\n${details.map((detail) => JSON.stringify(detail)).join(',\n')}\n]\n`,
    hash,
    version,
  }
}
