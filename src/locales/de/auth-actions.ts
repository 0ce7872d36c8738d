/*
 * Holds the German text for signing out, resetting a profile and deleting an account, addressing
 * the user formally with "Sie". The three actions differ in what they destroy, and the
 * confirmations spell this out. Deletion removes everything, including history and the user's own
 * exercises; a reset keeps exercises and history and leads back to the introduction; signing out
 * with unsent changes drops those changes from the device. Error texts also tell the user what
 * state they are left in, such as still being signed in.
 */
import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

/**
 * Texts with `{count}` hold a singular and a plural form, split by a bar with the singular first.
 * Each half is a complete sentence because German changes verb and pronoun too: 1 gives "1
 * Änderung ist … wird sie", 3 gives "3 Änderungen sind … werden sie". `{phrase}` is the text the
 * user has to type, so it must appear exactly as it will be compared. `clearPendingError` makes
 * syncing a condition for the reset, whereas `logoutAnyway` lets the user go ahead and lose the
 * changes.
 */
export const authActions = {
  loginRequired: 'Sie müssen angemeldet sein',
  loggingOut: 'Sie werden abgemeldet...',
  clearing: 'Profil wird zurückgesetzt, Sie werden abgemeldet...',
  deletingAccount: 'Ihr Konto und alle Daten werden gelöscht...',
  deleteAccountConfirmTitle: 'Konto endgültig löschen?',
  deleteAccountConfirm:
    'Damit werden Ihr Konto, Ihr Trainingsverlauf, Ihre Körperdaten, Ihre Programme und Ihre eigenen Übungen endgültig gelöscht. Das lässt sich nicht rückgängig machen.',
  deleteAccountTypeConfirmation: 'Geben Sie zur Bestätigung „{phrase}“ ein.',
  deleteAccountRecentLogin: 'Melden Sie sich neu an, bevor Sie Ihr Konto löschen.',
  deleteAccountError: 'Ihr Konto konnte nicht gelöscht werden. Sie sind weiterhin angemeldet. Versuchen Sie es erneut.',
  clearError:
    'Ihr Profil konnte nicht zurückgesetzt werden. Auf dem Gerät wurde nichts gelöscht, und Sie sind weiterhin angemeldet. Versuchen Sie es erneut.',
  clearPendingError:
    'Das Profil lässt sich erst zurücksetzen, wenn {count} Änderung auf diesem Gerät synchronisiert ist. Stellen Sie eine Internetverbindung her und versuchen Sie es erneut. | Das Profil lässt sich erst zurücksetzen, wenn {count} Änderungen auf diesem Gerät synchronisiert sind. Stellen Sie eine Internetverbindung her und versuchen Sie es erneut.',
  clearConfirm:
    'Damit werden offene Änderungen synchronisiert und Einführung, Körpergewicht, Programme, gespeicherte Trainings und der Zwischenspeicher der App zurückgesetzt. Übungen und Trainingsverlauf bleiben erhalten. Danach beginnt gleich die Einführung. Fortfahren?',
  pendingLogoutTitle: 'Änderungen sind nicht synchronisiert',
  pendingLogoutDescription:
    '{count} Änderung ist nicht auf dem Server gespeichert. Wenn Sie sich jetzt abmelden, wird sie von diesem Gerät gelöscht. | {count} Änderungen sind nicht auf dem Server gespeichert. Wenn Sie sich jetzt abmelden, werden sie von diesem Gerät gelöscht.',
  discardFormerDescription:
    '{count} Änderung des vorherigen Kontos gibt es nur auf diesem Gerät. Sie wird endgültig gelöscht. | {count} Änderungen des vorherigen Kontos gibt es nur auf diesem Gerät. Sie werden endgültig gelöscht.',
  logoutAnyway: 'Trotzdem abmelden',
  devLoginError: 'Die Anmeldung als Testnutzer ist fehlgeschlagen.',
} as const satisfies Translation<typeof english>
