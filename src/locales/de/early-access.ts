import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Seien Sie unter den Ersten',
  intro: 'Wir suchen Leute, die Tovrik früh testen und uns sagen, wie es ihnen gefällt.',
  platform: 'Welches Handy haben Sie?',
  email: 'E-Mail-Adresse',
  purpose:
    'Mit der Anmeldung bitten Sie uns um E-Mails zum Test von Tovrik. Sie können sich jederzeit wieder abmelden: Schreiben Sie einfach an {privacyEmail}.',
  submit: 'Ich möchte Tovrik testen',
  pending: 'Sie werden eingetragen …',
  success: 'Sie stehen auf der Liste! Sobald ein Testplatz für Sie frei ist, schreiben wir Ihnen.',
  error: 'Ihre Anmeldung wurde nicht bestätigt. Prüfen Sie Ihre Verbindung und versuchen Sie es erneut.',
  rateLimited: 'Gerade gibt es zu viele Versuche. Versuchen Sie es in einer Stunde erneut.',
  platformRequired: 'Wählen Sie zuerst iPhone oder Android.',
  noScript: 'Schalten Sie JavaScript in Ihrem Browser ein, um sich anzumelden.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'Ich möchte Betatester werden',
} as const satisfies Translation<typeof english>
