import { groupBy } from '@/domain/basics/lists'
import { sharedOwnEquipmentName } from '@/domain/catalog/drill-equipment'
import { compareLocaleText } from '@/domain/naming/localized-text'
import type { VariantEquipmentSection } from '@/drills/variants/variant-list-types'
import type { AppLocale } from '@/locales/manifest'
import { equipmentMetadataLabel } from '@/services/catalog/presentation/classification-labels'
import { translate } from '@/services/i18n/translate'
import type { ListedDrill } from '../selector-types'
import { inPlainFirstOrder, topPriorityDrill } from './drill-orders'
import { drillsOf } from './listed-drills'

function sectionLabelOf({ equipmentKey, tab, drill }: ListedDrill, language: AppLocale): string {
  if (equipmentKey) return equipmentMetadataLabel(equipmentKey, language)
  if (tab === 'cardio') return translate('drill.selectorTabCardio')
  return translate(drill.calisthenics ? 'drill.exerciseFinderEquipmentBodyweight' : 'common.other')
}

/** The variants of one group by equipment. `leadingIds` (the favourites, in their view) come first, as do their sections. */
export function buildVariantSections(
  variants: readonly ListedDrill[],
  leadingIds: ReadonlySet<number>,
  language: AppLocale,
): VariantEquipmentSection[] {
  const leads = ({ id }: ListedDrill) => leadingIds.has(id)
  const blocks = [...groupBy(variants, (item) => item.equipmentKey)].map(([equipmentKey, items]) => {
    const top = topPriorityDrill(items)
    const section: VariantEquipmentSection = {
      id: `${equipmentKey ?? '__other__'}-${top.drill.groupId}`,
      equipmentKey,
      label: sharedOwnEquipmentName(drillsOf(items)) ?? sectionLabelOf(top, language),
      drills: drillsOf(inPlainFirstOrder(items).sort((a, b) => Number(leads(b)) - Number(leads(a)))),
      available: items.some((item) => item.isAvailable),
    }
    return { section, leads: items.some(leads), order: top.equipmentOrder }
  })
  blocks.sort(
    (a, b) =>
      Number(b.leads) - Number(a.leads) ||
      Number(b.section.available) - Number(a.section.available) ||
      a.order - b.order ||
      compareLocaleText(a.section.label, b.section.label, language),
  )
  return blocks.map(({ section }) => section)
}
