/*
 * Supplies the Dutch texts for signing out, resetting the profile and deleting the account,
 * including the confirmations and the warnings about changes that have not reached the server.
 * Three of the warnings choose between a singular and a plural sentence by count.
 */
import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

/**
 * In `pendingLogoutDescription` a count of 1 selects the half with «die wordt», and 2 the half
 * with «worden ze», so verbs and pronouns must agree within each half. The curly quotes around
 * `{phrase}` stand outside the braces and are shown as text; a straight quote inside the braces
 * would make it a literal. `clearConfirm` says that exercises and training history stay, whereas
 * `deleteAccountConfirm` says that they go, so the two are not interchangeable. `clearError`
 * states that nothing local was removed, which fits a failure before the local data is cleared.
 */
export const authActions = {
  loginRequired: 'Je moet aangemeld zijn',
  loggingOut: 'Afmelden...',
  clearing: 'Profiel resetten en afmelden...',
  deletingAccount: 'Je account en al je gegevens verwijderen...',
  deleteAccountConfirmTitle: 'Account definitief verwijderen?',
  deleteAccountConfirm:
    "Hiermee verwijder je je account, trainingsgeschiedenis, lichaamsgegevens, programma's en eigen oefeningen definitief. Je kunt dit niet ongedaan maken.",
  deleteAccountTypeConfirmation: 'Typ ‘{phrase}’ om te bevestigen.',
  deleteAccountRecentLogin: 'Meld je opnieuw aan voordat je je account verwijdert.',
  deleteAccountError: 'Kan je account niet verwijderen. Je bent nog aangemeld. Probeer het opnieuw.',
  clearError:
    'Kan je profiel niet resetten. Er is lokaal niets verwijderd en je bent nog aangemeld. Probeer het opnieuw.',
  clearPendingError:
    'Je kunt het profiel pas resetten als {count} lokale wijziging is gesynchroniseerd. Maak verbinding met internet en probeer het opnieuw. | Je kunt het profiel pas resetten als {count} lokale wijzigingen zijn gesynchroniseerd. Maak verbinding met internet en probeer het opnieuw.',
  clearConfirm:
    "Hiermee worden wachtende wijzigingen gesynchroniseerd en worden de onboarding, je lichaamsgewicht, programma's, opgeslagen trainingen en de cache van de app gewist. Oefeningen en trainingsgeschiedenis blijven bewaard. Je gaat daarna direct naar de onboarding. Doorgaan?",
  pendingLogoutTitle: 'Niet alle wijzigingen zijn gesynchroniseerd',
  pendingLogoutDescription:
    '{count} wijziging is niet opgeslagen op de server. Als je je nu afmeldt, wordt die van dit apparaat verwijderd. | {count} wijzigingen zijn niet opgeslagen op de server. Als je je nu afmeldt, worden ze van dit apparaat verwijderd.',
  discardFormerDescription:
    '{count} wijziging van het vorige account staat alleen op dit apparaat. Die wordt definitief verwijderd. | {count} wijzigingen van het vorige account staan alleen op dit apparaat. Ze worden definitief verwijderd.',
  logoutAnyway: 'Toch afmelden',
  devLoginError: 'Kan niet aanmelden als testgebruiker.',
} as const satisfies Translation<typeof english>
