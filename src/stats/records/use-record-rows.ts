import { computed } from 'vue'
import { isPresent } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { RecordRow } from '@/domain/drill-insights/record-runtime'
import { type DrillSearchDocument, scoreDrillNameMatch } from '@/domain/drill-matching/drill-name-search'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { type RecordBucket, recordBucketOf } from '@/domain/statistics/record-buckets'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useLanguageStore } from '@/services/language/language-store'
import { useDrillRecords } from '@/training-log/records/use-drill-records'

/** One drill's best lifts. */
export interface DrillRecordsRow {
  drill: DrillRecord
  name: string
  bucket: RecordBucket
  totalSets: number
  /** At least one and at most three, best first. */
  topLifts: readonly RecordRow[]
}

const shownLifts = 3

/** Every drill that has records and a list to stand in, strongest first. */
export function useRecordRows() {
  const { runtimes } = useDrillRecords()
  const catalog = useCatalogStore()
  const languages = useLanguageStore()

  return computed(() => {
    const rows = runtimes.value.map((runtime): DrillRecordsRow | null => {
      const drill = catalog.getDrillById(runtime.drillId)
      const bucket = drill && recordBucketOf(drill, catalog.muscleGroups)
      if (!bucket || runtime.topOneRm.length === 0) return null
      const name = drillDisplayName(drill, languages.drillLanguage)
      return {
        drill,
        name,
        bucket,
        totalSets: runtime.historySetCount,
        topLifts: runtime.topOneRm.slice(0, shownLifts),
      }
    })
    const bestOf = ({ topLifts }: DrillRecordsRow) => topLifts[0]?.oneRm ?? 0
    return rows
      .filter(isPresent)
      .sort(
        (first, second) =>
          bestOf(second) - bestOf(first) || compareLocaleText(first.name, second.name, languages.drillLanguage),
      )
  })
}

/** The rows of one list that the search finds, by a name in either of the catalogue's languages or by an alias. */
export function useFoundRecordRows(
  rows: () => readonly DrillRecordsRow[],
  choice: Readonly<{ bucket: RecordBucket; search: string }>,
) {
  // Kept between keys, since a document is folded at its first search.
  const documents = computed(
    () =>
      new Map(
        rows().map(({ drill, name }): [number, DrillSearchDocument] => [
          drill.id,
          {
            localizedName: name,
            norwegianName: drillDisplayName(drill, 'no'),
            englishName: drillDisplayName(drill, 'en'),
            aliases: drill.searchAliases,
          },
        ]),
      ),
  )
  return computed(() => {
    const query = choice.search.trim()
    const isFound = ({ drill }: DrillRecordsRow) => {
      const document = documents.value.get(drill.id)
      return document !== undefined && scoreDrillNameMatch(document, query) >= 0
    }
    return rows().filter((row) => row.bucket === choice.bucket && (!query || isFound(row)))
  })
}
