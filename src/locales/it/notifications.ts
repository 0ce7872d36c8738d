import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Possibile nuovo record',
    notRecord: 'Ottimo lavoro!',
    badge: 'Nuovo record',
    reps: 'Ripetizioni',
    notRecordDetail: 'Il tuo record resta quello di una serie precedente.',
  },
  program: {
    badge: 'PROGRAMMA COMPLETATO',
    detail: 'La tua settimana più facile ti aspetta, quando vuoi.',
  },
  workoutCompleted: {
    title: 'Allenamento di oggi completato!',
    encouragement: {
      '0': 'Ottimo lavoro!',
      '1': "Gran bell'impegno, oggi!",
      '2': "C'eri, e l'hai portato a termine!",
      '3': 'Anche questo allenamento è nel diario!',
      '4': 'Datti il cinque!',
      '5': "Alla grande, dalla prima all'ultima serie!",
      '6': 'Hai tenuto duro fino in fondo!',
      '7': 'Un altro allenamento di cui vantarsi!',
      '8': 'Gran lavoro – ora goditi il riposo!',
      '9': 'Ultima serie fatta. Che forza!',
    },
  },
} as const satisfies Translation<typeof english>
