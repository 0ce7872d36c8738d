import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Mogelijk nieuw record',
    notRecord: 'Goed gedaan!',
    badge: 'Nieuw record',
    reps: 'Herhalingen',
    notRecordDetail: 'Je record staat nog op een eerdere set.',
  },
  program: {
    badge: 'PROGRAMMA VOLTOOID',
    detail: 'Je lichtere week wacht tot jij er klaar voor bent.',
  },
  workoutCompleted: {
    title: 'Training van vandaag voltooid!',
    encouragement: {
      0: 'Goed gedaan!',
      1: 'Sterk gewerkt vandaag!',
      2: 'Je was er en je hebt het geflikt!',
      3: 'Die training is binnen!',
      4: 'Geef jezelf een high five!',
      5: 'Goed werk, van de eerste tot de laatste set!',
      6: 'Je hebt het helemaal afgemaakt!',
      7: 'Weer een training om trots op te zijn!',
      8: 'Mooie inspanning – geniet van je rust!',
      9: 'De laatste set zit erop. Geweldig!',
    },
  },
} as const satisfies Translation<typeof english>
