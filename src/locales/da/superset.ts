/*
 * Carries the Danish text for supersets, from pairing two exercises, through the rounds, to
 * splitting or finishing them. The description sets the rule that the hints repeat: one set of
 * each exercise back to back, then a rest, with warm-up done separately.
 */
import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

/**
 * Three endings must stay distinguishable: `remove` splits the pair, `finish` ends just the
 * current exercise, and `finishPair` ends both. In `label`, the token `{label}` happens to share
 * its name with the key; it is still a token to be filled in, as `{exercise}` is elsewhere.
 */
export const superset = {
  modeForExercise: 'Træningsform for {exercise}',
  create: 'Opret supersæt',
  choose: 'Vælg to øvelser',
  description:
    'I et supersæt tager du to øvelser lige efter hinanden: ét sæt af hver og så pause. Opvarmningen tager du for sig.',
  label: 'Supersæt {label}',
  remove: 'Del op',
  resume: 'Fortsæt supersættet',
  next: 'Næste runde: {exercise}',
  direct: 'Gå direkte til {exercise}',
  same: 'Et sæt mere her',
  finish: 'Afslut denne øvelse',
  finishPair: 'Afslut supersættet',
  switchHint: 'Ingen pause mellem øvelserne',
  restHint: 'Pause mellem runderne',
  error: 'Supersættet kunne ikke gemmes. Prøv igen.',
} as const satisfies Translation<typeof english>
