import { createHash } from 'node:crypto'
import type {
  CatalogMetadataLocales,
  CatalogPayload,
  SuperCategory,
  SystemDrillDetail,
} from '@/domain/catalog/catalog-payload'
import type { DrillGroupRecord } from '@/domain/catalog/drill-group-record'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ExerciseTexts } from '@/domain/catalog/exercise-texts'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { superCategories } from './categories'
import { type SystemDrill, systemDrillsOf } from './derive/drill-records'
import { equipmentCatalog } from './derive/equipment-catalog'
import { equipmentLabels } from './derive/equipment-labels'
import { groupRecord } from './derive/group-records'
import { languagesOf } from './derive/language-texts'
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
  /** Its drills without their texts, and its groups and labels in English and Norwegian only. */
  payload: SystemCatalogPayload
  /** The same in every language, with the drills' texts, for a client whose built-in texts have another hash. */
  translatedPayload: SystemCatalogPayload & { systemDrillDetails: SystemDrillDetail[] }
  /** The drills with their texts, as the app holds them and "/fetch_drill" answers. */
  describedDrills: DrillRecord[]
  /** What the app ships, by locale. */
  texts: Record<string, ExerciseTexts>
  /** SHA-256 of the source. */
  hash: string
  /** Changes with the source, and with what is derived from it. */
  version: string
}

const sha256 = (value: unknown) => createHash('sha256').update(JSON.stringify(value)).digest('hex')

function metadataLocales(source: CatalogueSource): CatalogMetadataLocales {
  const { categories, muscles, equipment, languages } = source
  const labelsIn = (language: 0 | 1) => {
    const byId = (entries: { id: number; name: Wording }[]) =>
      Object.fromEntries(entries.map(({ id, name }) => [id, name[language]]))
    return {
      categories: byId(Object.values(categories)),
      muscleGroups: byId(Object.values(muscles)),
      equipment: mapTable(equipment, ({ name }) => name[language]),
    }
  }
  return { en: labelsIn(0), no: labelsIn(1), ...mapTable(languages, (language) => equipmentLabels(source, language)) }
}

/** The families and labels in all languages of the source. */
function groupsAndLabels(source: CatalogueSource) {
  const languages = languagesOf(source)
  return {
    drill_groups: source.groups.map((group) => groupRecord(source, group, languages)),
    metadataLocales: metadataLocales(source),
  }
}

function textsIn(locale: string, translatedPayload: Catalogue['translatedPayload']) {
  const { systemDrillDetails, drill_groups, metadataLocales } = translatedPayload
  const ofDrills = systemDrillDetails.map(({ id, data }) => [id, data.translations?.[locale] ?? {}] as const)
  const ofGroups = drill_groups.map(({ id, translations }) => [id, translations?.[locale] ?? {}] as const)
  return {
    labels: metadataLocales?.[locale] ?? {},
    groups: Object.fromEntries(ofGroups),
    drills: Object.fromEntries(ofDrills),
  }
}

function describedDrill({ record, detail }: SystemDrill): DrillRecord {
  const { desc = null, instructions = null, techniqueCue = null, translations } = detail.data
  return { ...record, fulldesc: desc, instructions, techniqueCue, translations }
}

/** The same source always gives the same catalogue. Throws, naming each faulty record, when the source is unsound. */
export function buildCatalogue(source: CatalogueSource = catalogueSource): Catalogue {
  const faults = sourceFaults(source)
  if (faults.length > 0) throw new Error(['The catalogue source is faulty:', ...faults].join('\n  '))

  const languages = languagesOf(source)
  const drills = source.groups.flatMap((group) => systemDrillsOf(source, group, languages))
  const hash = sha256(source)
  const content = {
    ...groupsAndLabels({ ...source, languages: {} }),
    drills: drills.map((drill) => drill.record),
    super_categories: superCategories,
    muscle_groups: muscleRecords(source),
    equipmentCatalog: equipmentCatalog(source),
    plyoMovementPresets: [],
    catalogSourceHash: hash,
  }
  const version = sha256(content).slice(0, 16)
  // A copy, so that no caller can change the source through it.
  const payload = structuredClone({ ...content, catalogVersion: version })
  const systemDrillDetails = drills.map((drill) => drill.detail)
  const translatedPayload = { ...payload, ...groupsAndLabels(source), systemDrillDetails }
  return {
    payload,
    translatedPayload,
    describedDrills: drills.map(describedDrill),
    texts: mapTable(languages, (_texts, locale) => textsIn(locale, translatedPayload)),
    hash,
    version,
  }
}
