import type { CatalogMetadataKind } from './catalog-payload'
import type { DrillGroupTranslation } from './drill-group-record'
import type { DrillTranslation } from './drill-record'

/** All that the catalogue says in one language, as the app ships it. */
export interface ExerciseTexts {
  /** By drill id. */
  drills: Record<string, DrillTranslation>
  /** By group id. */
  groups: Record<string, DrillGroupTranslation>
  /** By kind and id. The English and the Norwegian ones come with the catalogue itself. */
  labels: Partial<Record<CatalogMetadataKind, Record<string, string>>>
}
