import type { settings as english } from '../en/settings'
import type { Translation } from '../message-types'

export const settings = {
  deleteAccount: 'Konto löschen',
  logout: 'Abmelden',
  resetOnboarding: 'Einführung zurücksetzen (dev)',
  appLanguage: 'App-Sprache',
  appLanguageCurrent: 'App-Sprache: {language}',
  exerciseLanguage: 'Sprache der Übungsnamen',
  followAppLanguage: 'Wie die App',
  appearance: 'Darstellung',
  themeSystem: 'Wie auf dem Gerät',
  themeDark: 'Dunkel',
  themeLight: 'Hell',
  saveError: 'Die Änderungen konnten nicht gespeichert werden.',
  resetFirstTimeGuidance: 'Einstiegstipps wieder anzeigen',
  resetFirstTimeGuidanceBody:
    'Auf diesem Gerät erscheinen die Erklärung zum Überspringen der RIR und die Hilfe zum Trainingsentwurf noch einmal. Ihr Profil, Ihre Ausrüstung und Ihre Trainingsdaten bleiben erhalten.',
  resetFirstTimeGuidanceDone: 'Zurückgesetzt. Die Tipps erscheinen wieder, wenn sie passen.',
  resetFirstTimeGuidanceError: 'Die Tipps konnten nicht zurückgesetzt werden. Versuchen Sie es erneut.',
} as const satisfies Translation<typeof english>
