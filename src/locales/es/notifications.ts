import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Posible nuevo récord',
    notRecord: '¡Gran trabajo!',
    badge: 'Nuevo récord',
    reps: 'Reps',
    notRecordDetail: 'Tu récord sigue siendo de una serie anterior.',
  },
  program: {
    badge: 'PROGRAMA COMPLETADO',
    detail: 'Tu semana suave te espera cuando quieras.',
  },
  workoutCompleted: {
    title: '¡Entrenamiento de hoy completado!',
    encouragement: {
      '0': '¡Gran trabajo!',
      '1': '¡Qué fuerza la de hoy!',
      '2': '¡Viniste y cumpliste!',
      '3': '¡Un entrenamiento más en el diario!',
      '4': '¡Choca esos cinco!',
      '5': '¡Muy bien, de la primera serie a la última!',
      '6': '¡Llegaste hasta el final!',
      '7': '¡Otro entrenamiento del que presumir!',
      '8': '¡Gran esfuerzo! ¡Disfruta del descanso!',
      '9': '¡Última serie hecha! ¡Impresionante!',
    },
  },
} as const satisfies Translation<typeof english>
