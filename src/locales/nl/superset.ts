import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Trainingsmodus voor {exercise}',
  create: 'Superset maken',
  choose: 'Kies twee oefeningen',
  description:
    'In een superset doe je twee oefeningen direct na elkaar: van elk één set, dan rust. De warming-up doe je apart.',
  label: 'Superset {label}',
  remove: 'Loskoppelen',
  resume: 'Superset hervatten',
  next: 'Volgende ronde: {exercise}',
  direct: 'Direct naar {exercise}',
  same: 'Hier nog één set',
  finish: 'Deze oefening afronden',
  finishPair: 'Superset afronden',
  switchHint: 'Geen rust tussen de oefeningen',
  restHint: 'Rust tussen de rondes',
  error: 'Kan de superset niet opslaan. Probeer het opnieuw.',
} as const satisfies Translation<typeof english>
