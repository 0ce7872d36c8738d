import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Mulig ny rekord',
    notRecord: 'Flot klaret!',
    badge: 'Ny rekord',
    reps: 'Reps',
    notRecordDetail: 'Et tidligere sæt er stadig din rekord.',
  },
  program: {
    badge: 'PROGRAM GENNEMFØRT',
    detail: 'Din lettere uge er klar, når du er.',
  },
  workoutCompleted: {
    title: 'Dagens træning er gennemført!',
    encouragement: {
      '0': 'Flot klaret!',
      '1': 'Stærk indsats i dag!',
      '2': 'Du mødte op og fik det gjort!',
      '3': 'Den træning er i hus!',
      '4': 'Giv dig selv en highfive!',
      '5': 'Godt gået fra første til sidste sæt!',
      '6': 'Du kom hele vejen!',
      '7': 'Endnu en træning at være stolt af!',
      '8': 'Flot indsats – nyd hvilen!',
      '9': 'Sidste sæt er taget. Fedt arbejde!',
    },
  },
} as const satisfies Translation<typeof english>
