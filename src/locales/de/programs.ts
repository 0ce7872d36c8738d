import type { programs as english } from '../en/programs'
import type { Translation } from '../message-types'

export const programs = {
  loadProgramError: 'Das Programm konnte nicht geladen werden',
  eachSessionNeedsExercise: 'Jedes Training braucht mindestens eine Übung',
  previewFailed: 'Der Programmentwurf konnte nicht erstellt werden',
  saveFailed: 'Das Programm konnte nicht gespeichert werden',
  deleteFailed: 'Das Programm konnte nicht gelöscht werden',
  restartFailed: 'Das Programm konnte nicht neu gestartet werden',
  withoutSessions: 'Das Programm enthält keine Trainings.',
  deloadChoiceRequired:
    'Entscheiden Sie vor dem nächsten Training, ob Sie die leichte Woche beginnen oder überspringen.',
  completed: 'Das Programm ist abgeschlossen',
  allMusclesResting: 'Dieses Programmtraining trifft nur Muskelgruppen, die Sie ganz schonen.',
} as const satisfies Translation<typeof english>
