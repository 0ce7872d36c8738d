export const settings = {
  deleteAccount: 'Delete account',
  logout: 'Sign out',
  resetOnboarding: 'Reset onboarding (dev)',
  appLanguage: 'App language',
  appLanguageCurrent: 'App language: {language}',
  exerciseLanguage: 'Exercise name language',
  followAppLanguage: 'Follow app language',
  appearance: 'Appearance',
  themeSystem: 'Use device setting',
  themeDark: 'Dark',
  themeLight: 'Light',
  saveError: 'Could not save changes.',
  resetFirstTimeGuidance: 'Show first-time guidance again',
  resetFirstTimeGuidanceBody:
    'Resets the explanation for skipping RIR and the workout draft help on this device. Your profile, equipment and training data are kept.',
  resetFirstTimeGuidanceDone: 'Reset. Guidance will appear again when relevant.',
  resetFirstTimeGuidanceError: 'Could not reset the guidance. Try again.',
} as const
