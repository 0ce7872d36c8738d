import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Bliv en af de første',
  intro: 'Vi leder efter testere, der vil prøve Tovrik tidligt og fortælle, hvad de synes.',
  platform: 'Hvilken telefon bruger du?',
  email: 'E-mailadresse',
  purpose:
    'Når du skriver dig op, beder du os om at sende dig e-mails om test af Tovrik. Du kan til enhver tid komme af listen ved at skrive til {privacyEmail}.',
  submit: 'Jeg vil teste Tovrik',
  pending: 'Skriver dig op…',
  success: 'Du er på listen! Vi sender dig en e-mail, når der er en testplads til dig.',
  error: 'Din tilmelding blev ikke bekræftet. Tjek forbindelsen, og prøv igen.',
  rateLimited: 'For mange forsøg lige nu. Prøv igen om en time.',
  platformRequired: 'Vælg iPhone eller Android først.',
  noScript: 'Slå JavaScript til i din browser for at skrive dig op.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Jeg vil være betatester',
} as const satisfies Translation<typeof english>
