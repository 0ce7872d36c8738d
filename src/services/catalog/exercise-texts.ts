import type { ExerciseTexts } from '@/domain/catalog/exercise-texts'
import type { CatalogLocale } from '@/locales/manifest'

type TextFiles = Partial<Record<CatalogLocale, () => Promise<{ default: string }>>>

/** The built-in texts in a language; null when the exercises aren't written in it. */
export async function loadExerciseTexts(language: CatalogLocale): Promise<ExerciseTexts | null> {
  // Apart, because no start with a cached catalogue needs the names of a dozen files.
  const { exerciseTextFiles }: { exerciseTextFiles: TextFiles } = await import('@/locales/exercise-texts/registry')
  const file = await exerciseTextFiles[language]?.()
  return file ? JSON.parse(file.default) : null
}
