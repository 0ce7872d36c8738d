/*
 * Turns the drill id and the label kept in a program's exercise into a name, a subtitle and the
 * drill itself. The stores are taken once, when the composable is called, but the drill and both
 * languages are read at each call of the returned function, so a computed text that uses it
 * follows a change of language.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { ProgramSessionExercise } from '@/domain/plans/program-types'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'

interface ExerciseTitle {
  /**
   * Null when the catalogue finds no drill for the id.
   */
  drill: DrillRecord | null
  name: string
  /** The variant and the equipment; may be empty. */
  subtitle: string
}

/** Gives the function that names a program's exercises, also one whose drill the catalogue has lost. */
export function useExerciseTitles() {
  const catalog = useCatalogStore()
  const languages = useLanguageStore()
  return ({ drillId, drillLabel }: Pick<ProgramSessionExercise, 'drillId' | 'drillLabel'>): ExerciseTitle => {
    const drill = catalog.getDrillById(drillId) ?? null
    const { drillLanguage } = languages
    // An empty label counts as missing too, and then the id is shown in its place.
    const ownName = drillLabel || translate('drill.unknownExerciseWithId', { id: drillId })
    const fallbackTitle = drillDisplayName(drill, drillLanguage, ownName)
    const { title, subtitle } = drillTitleParts({ drill, drillLanguage, language: currentLocale.value, fallbackTitle })
    return { drill, name: title, subtitle }
  }
}
