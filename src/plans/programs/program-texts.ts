/*
 * Holds the message keys for the types and goals of programs and builds the names made from them.
 * Type and schedule form the automatic name, and the list compares a saved name with the older
 * form of it to leave out the goal.
 */
import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { ProgramObjective, ProgramRecord } from '@/domain/plans/program-types'
import type { MessageKey } from '@/locales/message-types'
import { translate } from '@/services/i18n/translate'

interface ChoiceTexts {
  label: MessageKey
  description: MessageKey
}

/**
 * Being a record over the split type, it fails to compile when a split has no texts.
 */
export const programTypeTexts: Readonly<Record<ProgramSplit, ChoiceTexts>> = {
  full_body: { label: 'session.programTypeFullBody', description: 'session.programTypeFullBodyDescription' },
  upper_lower: { label: 'session.programTypeUpperLower', description: 'session.programTypeUpperLowerDescription' },
  push_pull_legs: {
    label: 'session.programTypePushPullLegs',
    description: 'session.programTypePushPullLegsDescription',
  },
}

export const programObjectiveTexts: Readonly<Record<ProgramObjective, ChoiceTexts>> = {
  balanced: { label: 'session.programObjectiveBalanced', description: 'session.programObjectiveBalancedDescription' },
  hypertrophy: {
    label: 'session.programObjectiveHypertrophy',
    description: 'session.programObjectiveHypertrophyDescription',
  },
  muscle_focus: {
    label: 'session.programObjectiveMuscleFocus',
    description: 'session.programObjectiveMuscleFocusDescription',
  },
}

/** "Full body 3x/week": the name of a program whose maker gives it none. */
export function automaticProgramName({ type, daysPerWeek }: Pick<ProgramRecord, 'type' | 'daysPerWeek'>): string {
  // Only this split has a shorter label for names, while the others use the label of the choice
  // itself.
  const typeKey = type === 'push_pull_legs' ? 'session.programTypePushPullLegsShort' : programTypeTexts[type].label
  return `${translate(typeKey)} ${translate('session.programNameScheduleShort', { days: daysPerWeek })}`
}

/** Older automatic names began with the goal, which the list shows anyway. */
export function programListDisplayName(
  program: Pick<ProgramRecord, 'name' | 'type' | 'daysPerWeek' | 'objective'>,
): string {
  // The older form is rebuilt in the current language from the program's present settings. With a
  // goal labelled "Balanced", "Balanced - Full body 3x/week" is shown as "Full body 3x/week". A
  // name that differs in anything but outer blanks is shown as it was saved.
  const shortName = automaticProgramName(program)
  const olderName = `${translate(programObjectiveTexts[program.objective].label)} - ${shortName}`
  return program.name.trim() === olderName ? shortName : program.name
}
