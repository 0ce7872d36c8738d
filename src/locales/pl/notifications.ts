import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Możliwy nowy rekord',
    notRecord: 'Świetna robota!',
    badge: 'Nowy rekord',
    reps: 'Powtórzenia',
    notRecordDetail: 'Rekord nadal należy do jednej z Twoich wcześniejszych serii.',
  },
  program: {
    badge: 'PROGRAM UKOŃCZONY',
    detail: 'Łatwiejszy tydzień już na Ciebie czeka.',
  },
  workoutCompleted: {
    title: 'Dzisiejszy trening ukończony!',
    encouragement: {
      '0': 'Świetna robota!',
      '1': 'To był mocny trening!',
      '2': 'Bez wymówek i do przodu!',
      '3': 'Trening zaliczony!',
      '4': 'Przybij sobie piątkę!',
      '5': 'Klasa od pierwszej do ostatniej serii!',
      '6': 'Siła do samego końca!',
      '7': 'Kolejny trening, kolejny powód do dumy!',
      '8': 'Solidny wysiłek – teraz zasłużony odpoczynek!',
      '9': 'Ostatnia seria za Tobą. Rewelacja!',
    },
  },
} as const satisfies Translation<typeof english>
