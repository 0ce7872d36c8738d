import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Bli en av de första',
  intro: 'Vi söker testare som vill prova Tovrik tidigt och ge feedback.',
  platform: 'Vilken telefon använder du?',
  email: 'E-postadress',
  purpose:
    'När du anmäler dig ber du oss att mejla dig om att testa Tovrik. Du kan lämna listan när som helst genom att skriva till {privacyEmail}.',
  submit: 'Jag vill testa Tovrik',
  pending: 'Anmäler dig …',
  success: 'Du står på listan! Vi mejlar dig när det finns en testplats till dig.',
  error: 'Anmälan kunde inte bekräftas. Kontrollera anslutningen och försök igen.',
  rateLimited: 'För många försök just nu. Försök igen om en timme.',
  platformRequired: 'Välj iPhone eller Android först.',
  noScript: 'Slå på JavaScript i webbläsaren för att anmäla dig.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Jag vill bli betatestare',
} as const satisfies Translation<typeof english>
