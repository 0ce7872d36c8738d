/*
 * Supplies the Polish texts for pairing two exercises into a superset, moving between them and
 * ending the pair.
 */
import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

/**
 * The wording fixes the order of a round: one set of each exercise, then rest. `switchHint` and
 * `restHint` must keep that split. Placing `{exercise}` after a colon lets the name stay in its
 * basic form, without Polish case endings.
 */
export const superset = {
  modeForExercise: 'Tryb treningu dla ćwiczenia {exercise}',
  create: 'Utwórz superserię',
  choose: 'Wybierz dwa ćwiczenia',
  description:
    'Superseria to dwa ćwiczenia jedno po drugim: po jednej serii każdego, a potem przerwa. Rozgrzewkę robisz osobno.',
  label: 'Superseria {label}',
  remove: 'Rozdziel',
  resume: 'Wznów superserię',
  next: 'Następna runda: {exercise}',
  direct: 'Przejdź od razu do: {exercise}',
  same: 'Jeszcze jedna seria tutaj',
  finish: 'Zakończ to ćwiczenie',
  finishPair: 'Zakończ superserię',
  switchHint: 'Bez przerwy między ćwiczeniami',
  restHint: 'Przerwa między rundami',
  error: 'Nie udało się zapisać superserii. Spróbuj ponownie.',
} as const satisfies Translation<typeof english>
