import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { TemplateCreateWizardState } from '@/domain/plans/template-draft-types'
import { uiMediaUrl } from '@/services/catalog/media-url'

type WorkoutKind = NonNullable<TemplateCreateWizardState['selectedKind']>

function pictureUrl(name: string, isDark: boolean): string {
  return uiMediaUrl(`${name.replaceAll('_', '-')}-${isDark ? 'dark' : 'light'}.webp`)
}

// Each picture has the theme's own ground, with nothing on its left 64 %: show it whole in width, without a shade.

/** A wide card is flatter than its picture, whose figures would lose their heads. So there it fills only the right side. */
const rightSide = 'left-auto w-auto max-w-full mask-l-from-50% large-text:object-left'
export const planPictureClass = `${rightSide} aspect-12/5`
/** For the narrower picture of a card that shares its row. */
export const halfPlanPictureClass = `${rightSide} aspect-4/3`

export const programTypePicture = (type: ProgramSplit, isDark: boolean) => pictureUrl(`program-type-${type}`, isDark)

export const workoutKindPicture = (kind: WorkoutKind, isDark: boolean) => pictureUrl(`workout-kind-${kind}`, isDark)
