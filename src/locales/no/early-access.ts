import type { earlyAccess as english } from '../en/early-access'
import type { Translation } from '../message-types'

export const earlyAccess = {
  title: 'Be one of the first',
  intro: 'We’re looking for early testers to try Tovrik and share feedback.',
  platform: 'Which phone do you use?',
  email: 'Email address',
  submit: 'I want to test Tovrik',
  pending: 'Signing you up …',
  success: 'You’re on the list! We’ll email you when a testing spot is available for you.',
  error: 'Your signup was not confirmed. Check your connection and try again.',
  rateLimited: 'Too many attempts right now. Please try again in an hour.',
  platformRequired: 'Choose iPhone or Android first.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'I want to be a beta tester',
  purpose: 'UNWRITTEN purpose',
  noScript: 'UNWRITTEN noScript',
} as const satisfies Translation<typeof english>
