import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Sei unter den Ersten',
  intro: 'Wir suchen Leute, die Tovrik früh testen und uns sagen, wie es ihnen gefällt.',
  platform: 'Welches Handy hast du?',
  email: 'E-Mail-Adresse',
  purpose:
    'Mit der Anmeldung bittest du uns um E-Mails zum Test von Tovrik. Du kannst dich jederzeit wieder abmelden: Schreib einfach an {privacyEmail}.',
  submit: 'Ich möchte Tovrik testen',
  pending: 'Du wirst eingetragen …',
  success: 'Du stehst auf der Liste! Sobald ein Testplatz für dich frei ist, schreiben wir dir.',
  error: 'Deine Anmeldung wurde nicht bestätigt. Prüfe deine Verbindung und versuche es erneut.',
  rateLimited: 'Gerade gibt es zu viele Versuche. Versuche es in einer Stunde erneut.',
  platformRequired: 'Wähle zuerst iPhone oder Android.',
  noScript: 'Schalte JavaScript in deinem Browser ein, um dich anzumelden.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Ich möchte Betatester werden',
} as const satisfies Translation<typeof english>
