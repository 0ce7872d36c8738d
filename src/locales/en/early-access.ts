export const earlyAccess = {
  title: 'Be one of the first',
  intro: 'We’re looking for early testers to try Tovrik and share feedback.',
  platform: 'Which phone do you use?',
  email: 'Email address',
  purpose:
    'By signing up, you request emails about testing Tovrik. You can leave the list at any time by writing to {privacyEmail}.',
  submit: 'I want to test Tovrik',
  pending: 'Signing you up …',
  success: 'You’re on the list! We’ll email you when a testing spot is available for you.',
  error: 'Your signup was not confirmed. Check your connection and try again.',
  rateLimited: 'Too many attempts right now. Please try again in an hour.',
  platformRequired: 'Choose iPhone or Android first.',
  noScript: 'Turn on JavaScript in your browser to sign up.',
  iphone: 'iPhone',
  ios: 'iOS',
  android: 'Android',
  open: 'I want to be a beta tester',
} as const
