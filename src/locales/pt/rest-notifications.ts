import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Alertas do cronômetro',
  settingsBody:
    'Valem para a contagem regressiva do descanso e dos exercícios. Os alertas de descanso também funcionam com a tela bloqueada; os alertas de exercício só aparecem com o exercício aberto.',
  modeSound: 'Som e vibração',
  modeVibration: 'Somente vibração',
  modeOff: 'Desativados',
  permissionBlocked: 'As notificações estão bloqueadas nas configurações do celular.',
  permissionError:
    'Não foi possível ler o estado das notificações. Feche e abra de novo “Alertas do cronômetro” para tentar outra vez.',
  openSettings: 'Abrir configurações de notificação',
  channelName: 'Alertas de descanso',
  channelDescription: 'Notificações quando seu tempo de descanso termina.',
  progressTitle: 'Tempo de descanso',
  nextSetIn: 'Próxima série em {time}',
  drillReadyIn: '{drill} em {time}',
  finishedTitle: 'O descanso acabou',
  finishedBody: 'Tudo pronto para a próxima série.',
  finishedBodyWithDrill: 'Tudo pronto para a próxima série: {drill}',
} as const satisfies Translation<typeof english>
