import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { TemplateCreateWizardState } from '@/domain/plans/template-draft-types'
import { uiMediaUrl } from '@/services/catalog/media-url'

type WorkoutKind = NonNullable<TemplateCreateWizardState['selectedKind']>

function pictureUrl(name: string, isDark: boolean): string {
  return uiMediaUrl(`${name.replaceAll('_', '-')}-${isDark ? 'dark' : 'light'}.webp`)
}

// Each picture has the theme's own ground, with nothing on its left 64 %: show it whole in width, without a shade.

/** On a wide screen a card is flatter than its picture, whose figures would lose their heads. */
export const planPictureClass = 'sm:object-contain sm:object-right'

export const programTypePicture = (type: ProgramSplit, isDark: boolean) => pictureUrl(`program-type-${type}`, isDark)

export const workoutKindPicture = (kind: WorkoutKind, isDark: boolean) => pictureUrl(`workout-kind-${kind}`, isDark)
