import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Kunde inte ladda programmet',
  eachSessionNeedsExercise: 'Varje träningspass måste ha minst en övning',
  previewFailed: 'Kunde inte skapa programförslaget',
  saveFailed: 'Kunde inte spara programmet',
  deleteFailed: 'Kunde inte radera programmet',
  restartFailed: 'Kunde inte starta om programmet',
  withoutSessions: 'Programmet har inga träningspass.',
  deloadChoiceRequired: 'Välj om du vill börja den enklare veckan eller hoppa över den innan nästa träningspass.',
  completed: 'Programmet är klart',
  allMusclesResting: 'Programpasset tränar bara muskelgrupper som har full vila.',
} as const satisfies Translation<typeof english>
