/*
 * Supplies the Portuguese texts for login, logout, resetting a profile and deleting an account.
 * Each destructive action names what is lost, and the failure messages for reset and deletion say
 * that the login stays active.
 */
import type { authActions as english } from '../en/auth-actions'
import type { Translation } from '../message-types'

/**
 * Reset and deletion have different reach: `clearConfirm` says exercises and workout history are
 * kept, while `deleteAccountConfirm` lists them as lost. Texts with `{count}` hold a singular and
 * a plural sentence split by a pipe, because verb and pronoun change too: 1 gives "1 alteração
 * ainda não foi salva", 3 gives "3 alterações ainda não foram salvas". Neither form is worded for
 * zero. Keep `{phrase}` intact, since it shows the user what to type.
 */
export const authActions = {
  loginRequired: 'É preciso fazer login',
  loggingOut: 'Saindo...',
  clearing: 'Redefinindo o perfil e saindo...',
  deletingAccount: 'Excluindo sua conta e todos os dados...',
  deleteAccountConfirmTitle: 'Excluir a conta para sempre?',
  deleteAccountConfirm:
    'Isso exclui para sempre sua conta, seu histórico de treinos, seus dados corporais, programas e exercícios personalizados. Não é possível desfazer.',
  deleteAccountTypeConfirmation: 'Digite “{phrase}” para confirmar.',
  deleteAccountRecentLogin: 'Faça login de novo antes de excluir sua conta.',
  deleteAccountError: 'Não foi possível excluir sua conta. Seu login continua ativo. Tente novamente.',
  clearError:
    'Não foi possível redefinir seu perfil. Nada foi excluído neste dispositivo, e seu login continua ativo. Tente novamente.',
  clearPendingError:
    'O perfil não pode ser redefinido até que {count} alteração local seja sincronizada. Conecte-se à Internet e tente novamente. | O perfil não pode ser redefinido até que {count} alterações locais sejam sincronizadas. Conecte-se à Internet e tente novamente.',
  clearConfirm:
    'Isso sincroniza as alterações pendentes e redefine a introdução, o peso corporal, os programas, os treinos salvos e o cache do app. Os exercícios e o histórico de treinos são mantidos. Você vai direto para a introdução. Continuar?',
  pendingLogoutTitle: 'Há alterações não sincronizadas',
  pendingLogoutDescription:
    '{count} alteração ainda não foi salva no servidor. Se você sair agora, ela será excluída deste dispositivo. | {count} alterações ainda não foram salvas no servidor. Se você sair agora, elas serão excluídas deste dispositivo.',
  discardFormerDescription:
    '{count} alteração da conta anterior está só neste dispositivo. Ela será excluída para sempre. | {count} alterações da conta anterior estão só neste dispositivo. Elas serão excluídas para sempre.',
  logoutAnyway: 'Sair mesmo assim',
  devLoginError: 'Não foi possível fazer login como usuário de teste.',
} as const satisfies Translation<typeof english>
