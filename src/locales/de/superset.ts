import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Trainingsart: {exercise}',
  create: 'Supersatz bilden',
  choose: 'Zwei Übungen wählen',
  description:
    'In einem Supersatz machen Sie zwei Übungen direkt nacheinander: von jeder einen Satz, dann Pause. Aufgewärmt wird für jede Übung einzeln.',
  label: 'Supersatz {label}',
  remove: 'Trennen',
  resume: 'Supersatz fortsetzen',
  next: 'Nächste Runde: {exercise}',
  direct: 'Direkt weiter: {exercise}',
  same: 'Hier noch ein Satz',
  finish: 'Diese Übung beenden',
  finishPair: 'Supersatz beenden',
  switchHint: 'Keine Pause zwischen den Übungen',
  restHint: 'Pause zwischen den Runden',
  error: 'Der Supersatz konnte nicht gespeichert werden. Versuchen Sie es erneut.',
} as const satisfies Translation<typeof english>
