import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Wees er als eerste bij',
  intro: 'We zoeken testers die Tovrik nu al willen proberen en ons vertellen wat ze ervan vinden.',
  platform: 'Welke telefoon gebruik je?',
  email: 'E-mailadres',
  purpose:
    'Als je je inschrijft, vraag je ons om je te mailen over het testen van Tovrik. Je kunt je altijd van de lijst laten halen door te schrijven naar {privacyEmail}.',
  submit: 'Ik wil Tovrik testen',
  pending: 'Je wordt ingeschreven …',
  success: 'Je staat op de lijst! We mailen je zodra er een testplek voor je is.',
  error: 'Je inschrijving is niet bevestigd. Controleer je verbinding en probeer het opnieuw.',
  rateLimited: 'Te veel pogingen op dit moment. Probeer het over een uur opnieuw.',
  platformRequired: 'Kies eerst iPhone of Android.',
  noScript: 'Zet JavaScript aan in je browser om je in te schrijven.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Ik wil bètatester worden',
} as const satisfies Translation<typeof english>
