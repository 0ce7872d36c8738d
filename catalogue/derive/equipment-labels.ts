import type { CatalogMetadataLocales } from '@/domain/catalog/catalog-payload'
import type { LanguageSource } from '../languages/language-source'
import type { CatalogueSource } from '../source'
import { mapTable } from './source-tables'

/** What a further language calls the equipment. English and Norwegian stand in the catalogue's own records. */
export function equipmentLabels(
  { options }: Pick<CatalogueSource, 'options'>,
  { words, equipment }: LanguageSource,
): CatalogMetadataLocales[string] {
  const equipmentNames: Record<string, string> = {
    ...words.equipment,
    ...equipment.names,
    ...mapTable(equipment.sections, ({ name }) => name),
  }
  const optionNames: Readonly<Record<string, string>> = equipment.options
  return {
    equipment: words.equipment,
    equipmentPairs: words.pairs,
    equipmentNames,
    equipmentSections: mapTable(equipment.sections, ({ about }) => about),
    onboardingOptions: mapTable(options, ({ keys }, key) => optionNames[key] ?? equipmentNames[keys[0] ?? '']),
    loadPresets: equipment.loadPresets,
  }
}
