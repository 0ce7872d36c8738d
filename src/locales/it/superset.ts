/*
 * Supplies the Italian texts for pairing two exercises into a superset, moving between them and
 * ending the pair.
 */
import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

/**
 * `{exercise}` is filled with a name that can have any gender or number, so the sentences around
 * it avoid articles and agreement. In `label` the key and its placeholder share a name but are
 * unrelated: `{label}` is looked up among the values passed by the caller.
 */
export const superset = {
  modeForExercise: 'Modalità di allenamento per {exercise}',
  create: 'Crea superset',
  choose: 'Scegli due esercizi',
  description:
    'In un superset fai due esercizi di seguito: una serie di ciascuno, poi riposi. Il riscaldamento si fa a parte.',
  label: 'Superset {label}',
  remove: 'Separa',
  resume: 'Riprendi superset',
  next: 'Prossimo giro: {exercise}',
  direct: 'Passa subito a {exercise}',
  same: 'Ancora una serie qui',
  finish: 'Termina questo esercizio',
  finishPair: 'Completa il superset',
  switchHint: 'Senza riposo tra gli esercizi',
  restHint: 'Riposo tra i giri',
  error: 'Impossibile salvare il superset. Riprova.',
} as const satisfies Translation<typeof english>
