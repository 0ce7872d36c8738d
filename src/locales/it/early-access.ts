import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Provalo prima di tutti',
  intro: 'Cerchiamo persone che provino Tovrik in anteprima e ci dicano che cosa ne pensano.',
  platform: 'Che telefono usi?',
  email: 'Indirizzo e-mail',
  purpose:
    "Con l'iscrizione ci chiedi di scriverti via e-mail per provare Tovrik. Puoi lasciare la lista in qualsiasi momento scrivendo a {privacyEmail}.",
  submit: 'Voglio provare Tovrik',
  pending: 'Iscrizione in corso …',
  success: 'Sei nella lista! Ti scriveremo quando ci sarà un posto per te.',
  error: "L'iscrizione non è stata confermata. Controlla la connessione e riprova.",
  rateLimited: "Troppi tentativi in questo momento. Riprova tra un'ora.",
  platformRequired: 'Prima scegli iPhone o Android.',
  noScript: 'Attiva JavaScript nel browser per iscriverti.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Voglio diventare beta tester',
} as const satisfies Translation<typeof english>
