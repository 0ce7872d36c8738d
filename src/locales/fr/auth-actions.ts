import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Connectez-vous pour continuer',
  loggingOut: 'Déconnexion...',
  clearing: 'Réinitialisation du profil et déconnexion...',
  deletingAccount: 'Suppression de votre compte et de toutes vos données...',
  deleteAccountConfirmTitle: 'Supprimer le compte ?',
  deleteAccountConfirm:
    'Cette action supprime définitivement votre compte, votre historique d’entraînement, vos données corporelles, vos programmes et vos exercices personnalisés. Elle est irréversible.',
  deleteAccountTypeConfirmation: 'Saisissez « {phrase} » pour confirmer.',
  deleteAccountRecentLogin: 'Reconnectez-vous avant de supprimer votre compte.',
  deleteAccountError: 'Impossible de supprimer votre compte. Votre session reste ouverte. Réessayez.',
  clearError:
    'Impossible de réinitialiser votre profil. Rien n’a été supprimé sur cet appareil et votre session reste ouverte. Réessayez.',
  clearPendingError:
    'Le profil ne peut pas être réinitialisé tant que {count} modification locale n’est pas synchronisée. Connectez-vous à Internet et réessayez. | Le profil ne peut pas être réinitialisé tant que {count} modifications locales ne sont pas synchronisées. Connectez-vous à Internet et réessayez.',
  clearConfirm:
    'Les modifications en attente seront synchronisées, puis l’introduction, le poids corporel, les programmes, les séances types et les données temporaires de l’application seront réinitialisés. Les exercices et l’historique d’entraînement sont conservés. Vous reviendrez directement à l’introduction. Voulez-vous continuer ?',
  pendingLogoutTitle: 'Modifications non synchronisées',
  pendingLogoutDescription:
    '{count} modification n’a pas été enregistrée sur le serveur. Si vous vous déconnectez maintenant, elle sera supprimée de cet appareil. | {count} modifications n’ont pas été enregistrées sur le serveur. Si vous vous déconnectez maintenant, elles seront supprimées de cet appareil.',
  discardFormerDescription:
    '{count} modification du compte précédent n’existe que sur cet appareil. Elle sera supprimée définitivement. | {count} modifications du compte précédent n’existent que sur cet appareil. Elles seront supprimées définitivement.',
  logoutAnyway: 'Se déconnecter quand même',
  devLoginError: 'Impossible de se connecter avec l’utilisateur de test.',
} as const satisfies Translation<typeof english>
