/*
 * Turns planned work into the row that a start preview shows. For a program, remainingWorkOf first
 * cuts the exercise down to the sets that the day has left; toStartPreviewExercise then looks up
 * the drill, words the prescription and adds the work that the time is reckoned from.
 */
import { countText, repetitionsText } from '@/domain/naming/counted-words'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { plannedSetsLeft } from '@/domain/training-days/program-day-completion'
import { formatRange } from '@/domain/units/range-format'
import type { PlannedWork } from '@/planning/time/planned-minutes'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import { currentLocale, currentWording } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import type { StartPreviewExercise } from './start-preview-types'

export type PreviewedExercise = PlannedWork & { drillLabel: string }

/** What is left to do of a program's exercise after the day's sets. */
export function remainingWorkOf(exercise: ActiveProgramExercise, daySets: readonly LoggedSet[]): PreviewedExercise {
  const { drillId, drillLabel, repMin, repMax } = exercise
  return { drillId, drillLabel, sets: plannedSetsLeft(exercise, daySets), repMin, repMax }
}

function prescriptionOf({ sets, repMin, repMax }: PreviewedExercise): string {
  const wording = currentWording()
  const setsText = countText('set', sets, wording)
  // A range needs both ends. With null or 0 at either, the text stops at "3 sets" instead of going
  // on to "3 sets · 6–12 reps".
  if (!repMin || !repMax) return setsText
  return `${setsText} · ${repetitionsText(formatRange(repMin, repMax, wording.locale), wording)}`
}

/**
 * What is displayed comes from exercise, what is timed from work. They are the same unless the
 * caller passes work, which it must when it has blanked or changed the range for display.
 */
export function toStartPreviewExercise(
  sourceId: string,
  exercise: PreviewedExercise,
  available: boolean,
  work: PlannedWork = exercise,
): StartPreviewExercise {
  const { drillId, drillLabel } = exercise
  const { drillLanguage } = useLanguageStore()
  const drill = useCatalogStore().getDrillById(drillId)
  const fallbackTitle = drillDisplayName(drill, drillLanguage, drillLabel)
  const { title, subtitle } = drillTitleParts({ drill, drillLanguage, language: currentLocale.value, fallbackTitle })
  return {
    sourceId,
    drillId,
    name: title,
    subtitle: subtitle || null,
    drill,
    prescription: prescriptionOf(exercise),
    work,
    available,
  }
}
