import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

export const authActions = {
  loginRequired: 'Tienes que iniciar sesión',
  loggingOut: 'Cerrando sesión...',
  clearing: 'Restableciendo el perfil y cerrando sesión...',
  deletingAccount: 'Eliminando tu cuenta y todos los datos...',
  deleteAccountConfirmTitle: '¿Eliminar tu cuenta?',
  deleteAccountConfirm:
    'Se eliminarán para siempre tu cuenta, tu historial de entrenamientos, tus datos corporales, tus programas y tus ejercicios propios. No se puede deshacer.',
  deleteAccountTypeConfirmation: 'Escribe «{phrase}» para confirmar.',
  deleteAccountRecentLogin: 'Inicia sesión de nuevo antes de eliminar tu cuenta.',
  deleteAccountError: 'No se pudo eliminar tu cuenta. Tu sesión sigue abierta. Inténtalo de nuevo.',
  clearError:
    'No se pudo restablecer tu perfil. No se borró nada en este dispositivo y tu sesión sigue abierta. Inténtalo de nuevo.',
  clearPendingError:
    'El perfil no se puede restablecer hasta que se sincronice {count} cambio local. Conéctate a internet e inténtalo de nuevo. | El perfil no se puede restablecer hasta que se sincronicen {count} cambios locales. Conéctate a internet e inténtalo de nuevo.',
  clearConfirm:
    'Se sincronizan los cambios pendientes y se restablecen la configuración inicial, el peso corporal, los programas, los entrenamientos guardados y la caché de la app. Los ejercicios y el historial de entrenamientos se conservan. Después irás directamente a la configuración inicial. ¿Continuar?',
  pendingLogoutTitle: 'Hay cambios sin sincronizar',
  pendingLogoutDescription:
    '{count} cambio no se ha guardado en el servidor. Si cierras sesión ahora, se borrará de este dispositivo. | {count} cambios no se han guardado en el servidor. Si cierras sesión ahora, se borrarán de este dispositivo.',
  discardFormerDescription:
    '{count} cambio de la cuenta anterior solo está en este dispositivo. Se borrará para siempre. | {count} cambios de la cuenta anterior solo están en este dispositivo. Se borrarán para siempre.',
  logoutAnyway: 'Cerrar sesión igualmente',
  devLoginError: 'No se pudo iniciar sesión con el usuario de prueba.',
} as const satisfies Translation<typeof english>
