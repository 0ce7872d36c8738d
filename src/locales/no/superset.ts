import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Treningsmodus for {exercise}',
  create: 'Lag supersett',
  choose: 'Velg to øvelser',
  description:
    'I et supersett tar du to øvelser rett etter hverandre: ett sett av hver, så pause. Oppvarmingen tar du for seg.',
  label: 'Supersett {label}',
  remove: 'Del opp',
  resume: 'Fortsett supersettet',
  next: 'Neste runde: {exercise}',
  direct: 'Gå rett til {exercise}',
  same: 'Ett sett til her',
  finish: 'Fullfør denne øvelsen',
  finishPair: 'Fullfør supersettet',
  switchHint: 'Ingen pause mellom øvelsene',
  restHint: 'Pause mellom rundene',
  error: 'Kunne ikke lagre supersettet. Prøv igjen.',
} as const satisfies Translation<typeof english>
