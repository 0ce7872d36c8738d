import type { AppLocale } from '@/locales/manifest'
import type { LabelledDrill } from '@/planning/day-plans/day-plan'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { translate } from '@/services/i18n/translate'
import { localizedDrillName } from '../rest/rest-alert-label'

/** `locale` is the language of the stand-in for a drill without a name. */
export function labelledDrill(id: number, locale?: AppLocale): LabelledDrill {
  const drill = useCatalogStore().getDrillById(id)
  const label = localizedDrillName(drill) ?? translate('drill.unknownExerciseWithId', { id }, { locale })
  return { id, drill, label }
}
