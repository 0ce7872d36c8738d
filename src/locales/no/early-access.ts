import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Bli en av de første',
  intro: 'Vi ser etter testere som vil prøve Tovrik tidlig og si hva de synes.',
  platform: 'Hvilken telefon har du?',
  email: 'E-postadresse',
  purpose:
    'Når du melder deg på, ber du om å få e-post om testing av Tovrik. Du kan når som helst melde deg av ved å skrive til {privacyEmail}.',
  submit: 'Jeg vil teste Tovrik',
  pending: 'Melder deg på …',
  success: 'Du står på listen! Vi sender deg en e-post når det er en ledig testplass til deg.',
  error: 'Påmeldingen ble ikke bekreftet. Sjekk tilkoblingen og prøv igjen.',
  rateLimited: 'For mange forsøk akkurat nå. Prøv igjen om en time.',
  platformRequired: 'Velg iPhone eller Android først.',
  noScript: 'Slå på JavaScript i nettleseren for å melde deg på.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Jeg vil bli betatester',
} as const satisfies Translation<typeof english>
