/*
 * Ties each kind of workout to the message keys of its title and description. The kinds come from
 * the wizard's state, and the record must cover them all, so a kind added there fails type
 * checking here until it has its texts.
 */
import type { TemplateCreateWizardState } from '@/domain/plans/template-draft-types'
import type { MessageKey } from '@/locales/message-types'

/**
 * Null, the state before a choice, is left out.
 */
export type WorkoutKind = NonNullable<TemplateCreateWizardState['selectedKind']>

/** The title also names a workout that the lifter gives no name. */
export const workoutKindTexts: Readonly<Record<WorkoutKind, { title: MessageKey; description: MessageKey }>> = {
  custom: { title: 'session.templateWizardCustomTitle', description: 'session.templateWizardCustomBody' },
  full_body: { title: 'session.templateKindFullBody', description: 'session.templateKindFullBodyBody' },
  upper: { title: 'session.templateKindUpper', description: 'session.templateKindUpperBody' },
  lower: { title: 'session.templateKindLower', description: 'session.templateKindLowerBody' },
  push: { title: 'session.templateKindPush', description: 'session.templateKindPushBody' },
  pull: { title: 'session.templateKindPull', description: 'session.templateKindPullBody' },
  legs: { title: 'session.templateKindLegs', description: 'session.templateKindLegsBody' },
}
