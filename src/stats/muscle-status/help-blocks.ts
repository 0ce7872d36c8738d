/**
 * Names the title and the blocks of two help texts by their text keys, each block pairing a
 * heading with its body. The keys are kept as literal types, so a misspelt one can be caught where
 * they are used.
 */
export const muscleLoadHelp = {
  helpTitle: 'hypertrophy.muscleLoadHelpTitle',
  helpBlocks: [
    { title: 'hypertrophy.muscleLoadHelpSplitTitle', text: 'hypertrophy.muscleLoadHelpSplitBody' },
    { title: 'hypertrophy.muscleLoadHelpPersonTitle', text: 'hypertrophy.muscleLoadHelpPersonBody' },
    { title: 'hypertrophy.muscleLoadHelpDailyTitle', text: 'hypertrophy.muscleLoadHelpDailyBody' },
    { title: 'hypertrophy.muscleLoadHelpSetEquivalentTitle', text: 'hypertrophy.muscleLoadHelpSetEquivalentBody' },
  ],
} as const

/**
 * Built like the help on muscle load, so one view can show either.
 */
export const recoveryHelp = {
  helpTitle: 'hypertrophy.recoveryHelpTitle',
  helpBlocks: [
    { title: 'hypertrophy.recoveryHelpFigureTitle', text: 'hypertrophy.recoveryHelpFigureBody' },
    { title: 'hypertrophy.recoveryHelpReadyTitle', text: 'hypertrophy.recoveryHelpReadyBody' },
    { title: 'hypertrophy.recoveryHelpStatusTitle', text: 'hypertrophy.recoveryHelpStatusBody' },
    { title: 'hypertrophy.recoveryHelpHoursTitle', text: 'hypertrophy.recoveryHelpHoursBody' },
  ],
} as const
