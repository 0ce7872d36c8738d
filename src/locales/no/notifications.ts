import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Mulig ny rekord',
    notRecord: 'Bra jobba!',
    badge: 'Ny rekord',
    reps: 'Reps',
    notRecordDetail: 'Et tidligere sett er fortsatt rekorden din.',
  },
  program: {
    badge: 'PROGRAM GJENNOMFØRT',
    detail: 'Den lettere uken er klar når du er det.',
  },
  workoutCompleted: {
    title: 'Dagens økt er fullført!',
    encouragement: {
      '0': 'Bra jobba!',
      '1': 'Sterk innsats i dag!',
      '2': 'Du møtte opp og gjorde jobben!',
      '3': 'Da er økten i boks!',
      '4': 'Gi deg selv en klapp på skulderen!',
      '5': 'Solid fra første til siste sett!',
      '6': 'Du kom helt i mål!',
      '7': 'Enda en økt å være stolt av!',
      '8': 'God innsats – nyt hvilen!',
      '9': 'Siste sett er unnagjort. Rått!',
    },
  },
} as const satisfies Translation<typeof english>
