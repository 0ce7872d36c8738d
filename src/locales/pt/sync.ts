import type { sync as english } from '../en/sync'
import type { Translation } from '../message-types'

export const sync = {
  dayUpdatedLocally:
    'O treino foi atualizado neste dispositivo, e o app tentará de novo sozinho quando a conexão estiver estável.',
  retryingSave: 'Tentando salvar de novo...',
  retryingInSeconds: 'Nova tentativa em {seconds} s',
  saveSetFailed: 'Não foi possível enviar a série ao servidor. Ela está salva neste dispositivo.',
  saveChangeFailed: 'Não foi possível enviar a alteração ao servidor. Ela está salva neste dispositivo.',
  dayCompletedLocally: 'O treino foi marcado como concluído neste dispositivo.',
  offlineMode: 'Modo off-line',
  changesWaiting: 'Alterações aguardando sincronização',
  updatingLocalData: 'Atualizando dados',
  dataUpToDate: 'Seus dados estão atualizados',
  localDataUpdateFailed: 'Não foi possível atualizar seus dados.',
  serverUnreachable: 'Não foi possível acessar o servidor. Suas alterações estão salvas neste dispositivo.',
  pendingChangesBlocked:
    '{count} alteração não pôde ser sincronizada. Os dados e as sugestões podem estar desatualizados. | {count} alterações não puderam ser sincronizadas. Os dados e as sugestões podem estar desatualizados.',
  syncFailed: 'Não foi possível sincronizar',
  retryNow: 'Tentar novamente',
  syncingWorkout: 'Sincronizando treino',
  workoutUpToDate: 'O treino está atualizado',
  workoutSyncedSuggestionPending: 'Dados sincronizados – atualizando sugestões',
  pullToRefresh: 'Puxe para baixo para atualizar',
  releaseToRefresh: 'Solte para atualizar',
  offlineCachedData: 'Off-line – mostrando dados salvos',
  accountSwitchBlocked:
    'Antes de trocar de conta, é preciso fazer login na conta anterior e sincronizar ou descartar as alterações locais.',
  formerAccountDeleted:
    'A conta anterior foi excluída, então as últimas alterações dela não podem mais ser salvas. Descarte-as para entrar.',
  discardLocalChanges: 'Descartar',
  unreadableChanges:
    'Não foi possível ler algumas alterações que ainda não tinham sido sincronizadas. Confira seus últimos registros.',
  unstoredChanges:
    'Este dispositivo não conseguiu salvar suas últimas alterações. Se o app for fechado antes da sincronização, elas serão perdidas.',
  preparingOffline:
    'Salvando para uso off-line · Falta {count} treino | Salvando para uso off-line · Faltam {count} treinos',
  offlineIncomplete: 'Off-line · Parte do histórico ainda não foi baixada',
  offlineSmart: 'Off-line · Treino e sugestões funcionam neste dispositivo',
  offlinePreparationFailed:
    'Os dados não foram baixados por completo. Os dados já salvos continuam disponíveis. Tente novamente.',
} as const satisfies Translation<typeof english>
