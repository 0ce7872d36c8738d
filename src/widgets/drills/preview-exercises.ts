import type { PreviewExercise, PreviewItem } from '@/planning/start/workout-card-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'

/** The thumbnails of these exercises. A drill that the catalogue lacks is left out. */
export function toPreviewExercises(keyPrefix: string, items: readonly PreviewItem[]): PreviewExercise[] {
  const { getDrillById } = useCatalogStore()
  const { drillLanguage } = useLanguageStore()
  return items.flatMap(({ drillId, drillLabel }, index) => {
    const drill = getDrillById(drillId)
    if (!drill) return []
    const name = drillDisplayName(drill, drillLanguage, drillLabel || translate('common.unknown'))
    return { key: `${keyPrefix}-${drillId}-${index}`, name, drill }
  })
}
