import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Möjligt nytt rekord',
    notRecord: 'Bra jobbat!',
    badge: 'Nytt rekord',
    reps: 'Reps',
    notRecordDetail: 'Ett tidigare set har fortfarande rekordet.',
  },
  program: { badge: 'PROGRAMMET ÄR KLART', detail: 'Din enklare vecka är redo när du är det.' },
  workoutCompleted: {
    title: 'Dagens träningspass är klart!',
    encouragement: {
      '0': 'Bra jobbat!',
      '1': 'Stark insats i dag!',
      '2': 'Du tog dig i väg och gjorde jobbet!',
      '3': 'Ännu ett träningspass i loggen!',
      '4': 'Ge dig själv en high five!',
      '5': 'Starkt från första till sista setet!',
      '6': 'Du gick hela vägen!',
      '7': 'Ännu ett träningspass att vara stolt över!',
      '8': 'Grym insats – njut av vilan!',
      '9': 'Sista setet klart. Snyggt jobbat!',
    },
  },
} as const satisfies Translation<typeof english>
