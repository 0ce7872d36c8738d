import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Avisos del temporizador',
  settingsBody:
    'Se aplica a los descansos y a las cuentas atrás de los ejercicios. Los avisos de descanso funcionan también con la pantalla bloqueada; los de las cuentas atrás solo con el registro abierto.',
  modeSound: 'Sonido y vibración',
  modeVibration: 'Solo vibración',
  modeOff: 'Desactivados',
  permissionBlocked: 'Las notificaciones están bloqueadas en los ajustes de tu teléfono.',
  permissionError:
    'No se pudo leer el estado de las notificaciones. Cierra «Avisos del temporizador» y ábrelo de nuevo.',
  openSettings: 'Abrir los ajustes de notificaciones',
  channelName: 'Avisos de descanso',
  channelDescription: 'Notificaciones cuando termina tu descanso.',
  progressTitle: 'Temporizador de descanso',
  nextSetIn: 'Próxima serie en {time}',
  drillReadyIn: '{drill} en {time}',
  finishedTitle: 'Fin del descanso',
  finishedBody: 'Todo listo para la próxima serie.',
  finishedBodyWithDrill: 'Todo listo para la próxima serie: {drill}',
} as const satisfies Translation<typeof english>
