import { sentenceWith } from '@/domain/naming/letter-case'
import type { Translate, Wording } from '@/locales/message-types'
import { formatRirLabel, formatRirRangeLabel } from '@/widgets/sets/rir-labels'
import type { ActiveGuidance, GuidanceRirAssessment } from './guidance-state'
import type { NextGuidance } from './next-guidance'

export interface InSessionGuidanceCard {
  exerciseId: string
  title: string | null
  thresholdMilestone: string | null
  next: string | null
  priority: string | null
  iconClass: string
}

const celebrationVariants = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const
const toneByDeviation = { slight: 'near', moderate: 'off', large: 'far' } as const

const looksByAlignment = {
  harder_than_target: { toneClass: 'text-family-rose', adjustedKey: 'drill.inSessionGuidanceNextAdjustedHarder' },
  easier_than_target: { toneClass: 'text-family-amber', adjustedKey: 'drill.inSessionGuidanceNextAdjustedEasier' },
  on_target: { toneClass: 'text-family-green', adjustedKey: 'drill.inSessionGuidanceNextAdjustedOnTarget' },
} as const

/** The same set always gets the same cheer. */
export function celebrationVariantIndex(id: string): (typeof celebrationVariants)[number] {
  let hash = 0
  for (const character of id) hash = (hash * 31 + character.charCodeAt(0)) >>> 0
  return celebrationVariants[hash % celebrationVariants.length] ?? 0
}

function celebrationTone({ alignment, deviationLevel }: GuidanceRirAssessment) {
  return alignment === 'on_target' ? 'hit' : toneByDeviation[deviationLevel ?? 'slight']
}

function assessmentGuidanceText({ alignment, deviationLevel }: GuidanceRirAssessment, translate: Translate): string {
  if (alignment === 'on_target') return translate('drill.inSessionGuidanceOnTarget')
  const side = alignment === 'harder_than_target' ? 'Harder' : 'Easier'
  return translate(`drill.inSessionGuidance${side}.${deviationLevel ?? 'slight'}`)
}

function titleOf({ assessment, phase, exerciseId }: ActiveGuidance, translate: Translate): string | null {
  if (!assessment) return null
  if (phase === 'assessment') return assessmentGuidanceText(assessment, translate)
  return translate(
    `drill.inSessionGuidanceCelebration.${celebrationTone(assessment)}.${celebrationVariantIndex(exerciseId)}`,
  )
}

function nextAdjustedGuidanceText(
  target: string,
  assessment: GuidanceRirAssessment | null,
  translate: Translate,
): string {
  if (!assessment) return translate('drill.inSessionGuidanceNextAdjusted', { target })
  return translate(looksByAlignment[assessment.alignment].adjustedKey, {
    target,
    actualRir: formatRirLabel(assessment.actualRir),
    targetRir: formatRirRangeLabel(assessment.targetRirMin, assessment.targetRirMax),
  })
}

function nextLineOf(
  { target, userEntered, adjusted }: NextGuidance,
  assessment: GuidanceRirAssessment | null,
  translate: Translate,
): string | null {
  if (!target) return null
  if (userEntered) return translate('drill.inSessionGuidanceNextEntered', { target })
  return adjusted
    ? nextAdjustedGuidanceText(target, assessment, translate)
    : translate('drill.inSessionGuidanceNext', { target })
}

function priorityOf({ kind, targetRir, adjusted }: NextGuidance, translate: Translate): string | null {
  if (kind === 'warmup') return translate('drill.inSessionGuidancePriorityWarmup')
  if (targetRir === null) return null
  const key = adjusted ? 'drill.inSessionGuidancePriorityRirAdjusted' : 'drill.inSessionGuidancePriorityRir'
  return translate(key, { rir: formatRirLabel(targetRir) })
}

const guidanceToneClass = (assessment: GuidanceRirAssessment | null) =>
  assessment ? looksByAlignment[assessment.alignment].toneClass : 'text-primary'

export function buildInSessionGuidanceCard(
  active: ActiveGuidance | null,
  nextGuidance: NextGuidance | null,
  dismissedExerciseId: string | null,
  { locale, translate }: Wording,
): InSessionGuidanceCard | null {
  const exerciseId = active?.exerciseId ?? nextGuidance?.exerciseId
  if (!exerciseId || exerciseId === dismissedExerciseId) return null

  const assessment = active?.assessment ?? null
  const muscle = active?.thresholdMuscleName
  const lines = {
    title: active && titleOf(active, translate),
    thresholdMilestone: muscle
      ? sentenceWith(muscle, locale, (name) => translate('drill.inSessionGuidanceThresholdReached', { muscle: name }))
      : null,
    next: nextGuidance && nextLineOf(nextGuidance, assessment, translate),
    priority: nextGuidance && priorityOf(nextGuidance, translate),
  }
  return Object.values(lines).some(Boolean) ? { exerciseId, ...lines, iconClass: guidanceToneClass(assessment) } : null
}
