import { countText, repetitionsText } from '@/domain/naming/counted-words'
import type { ActiveProgramExercise } from '@/domain/plans/planned-exercise-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { formatRange } from '@/domain/units/range-format'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import { currentLocale, currentWording } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import type { StartPreviewExercise } from './start-preview-types'

export type PreviewedExercise = Pick<SessionTemplateExercise, 'drillId' | 'drillLabel' | 'sets' | 'repMin' | 'repMax'> &
  Partial<Pick<SessionTemplateExercise, 'suggestedRepetitions'>>

/** What is left to do of a program's exercise, in today's range. */
export function remainingWorkOf(exercise: ActiveProgramExercise): PreviewedExercise {
  const { drillId, drillLabel, sets, carriedCompletedWorkSetCount, nextRepMin, nextRepMax } = exercise
  return { drillId, drillLabel, sets: sets - carriedCompletedWorkSetCount, repMin: nextRepMin, repMax: nextRepMax }
}

function prescriptionOf({ sets, repMin, repMax }: PreviewedExercise): string {
  const wording = currentWording()
  const setsText = countText('set', sets, wording)
  if (!repMin || !repMax) return setsText
  return `${setsText} · ${repetitionsText(formatRange(repMin, repMax, wording.locale), wording)}`
}

export function toStartPreviewExercise(
  sourceId: string,
  exercise: PreviewedExercise,
  available: boolean,
): StartPreviewExercise {
  const { drillId, drillLabel, sets, repMin, repMax, suggestedRepetitions } = exercise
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
    timeEstimateInput: {
      sets,
      targetReps: repMin ?? repMax ?? suggestedRepetitions ?? null,
      movementPattern: drill?.movementPattern ?? null,
      warmupProfileKey: drill?.warmupProfileKey ?? null,
      timeEstimateProfile: drill?.timeEstimateProfile ?? null,
    },
    available,
  }
}
