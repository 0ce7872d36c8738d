import type { ExerciseTexts } from '@/domain/catalog/exercise-texts'
import { withGroupName } from '@/domain/naming/own-variant-name'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import type { CatalogLocale } from '@/locales/manifest'
import type { CatalogContent } from './catalog-state'
import { loadExerciseTexts } from './exercise-texts'

type SpokenContent = Pick<CatalogContent, 'drills' | 'drillGroups' | 'metadataLocales'>

/**
 * English and one other language, whose new texts hold over those at hand. A device keeps no more: with all twelve
 * languages, every start would read twice as much. An empty entry says that the source has no such texts.
 */
function inTwoLanguages<Texts extends object>(
  held: Record<string, Texts> | null | undefined,
  language: CatalogLocale,
  written: Texts | undefined,
): Record<string, Texts | Record<string, never>> {
  return { en: held?.en ?? {}, [language]: written ?? held?.[language] ?? {} }
}

export function translated(
  content: SpokenContent,
  language: CatalogLocale,
  texts: ExerciseTexts | null,
): SpokenContent {
  const { drills, metadataLocales } = content
  // The lifter's own groups have only the name that they were given.
  const drillGroups = content.drillGroups.map((group) =>
    group.translations
      ? { ...group, translations: inTwoLanguages(group.translations, language, texts?.groups[group.id]) }
      : group,
  )
  const groupsById = new Map(drillGroups.map((group) => [group.id, group]))
  return {
    drills: drills.map((drill) =>
      drill.system
        ? { ...drill, translations: inTwoLanguages(drill.translations, language, texts?.drills[drill.id]) }
        : withGroupName(drill, groupsById.get(drill.groupId)),
    ),
    drillGroups,
    metadataLocales: metadataLocales && {
      ...(metadataLocales.no && { no: metadataLocales.no }),
      ...inTwoLanguages(metadataLocales, language, texts?.labels),
    },
  }
}

export const isOfBuiltInSource = (sourceHash: string | null) => sourceHash === builtInCatalogSourceHash

/** A catalogue that has just arrived, as a device keeps it. */
export async function inDrillLanguage(content: CatalogContent, language: CatalogLocale): Promise<CatalogContent> {
  if (!content.catalogSourceHash) return content
  const hasBuiltInTexts = isOfBuiltInSource(content.catalogSourceHash) && language !== 'en'
  return { ...content, ...translated(content, language, hasBuiltInTexts ? await loadExerciseTexts(language) : null) }
}
