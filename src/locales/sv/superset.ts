import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Träningsläge för {exercise}',
  create: 'Skapa superset',
  choose: 'Välj två övningar',
  description:
    'I ett superset gör du två övningar direkt efter varandra: ett set av varje och sedan vila. Uppvärmningen gör du för sig.',
  label: 'Superset {label}',
  remove: 'Dela upp',
  resume: 'Återuppta supersetet',
  next: 'Nästa varv: {exercise}',
  direct: 'Direkt vidare: {exercise}',
  same: 'Ett set till här',
  finish: 'Avsluta den här övningen',
  finishPair: 'Avsluta supersetet',
  switchHint: 'Ingen vila mellan övningarna',
  restHint: 'Vila mellan varven',
  error: 'Kunde inte spara supersetet. Försök igen.',
} as const satisfies Translation<typeof english>
