import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Möglicher neuer Rekord',
    notRecord: 'Gut gemacht!',
    badge: 'Neuer Rekord',
    reps: 'Wdh.',
    notRecordDetail: 'Ihren Rekord hält weiterhin ein früherer Satz.',
  },
  program: {
    badge: 'PROGRAMM GESCHAFFT',
    detail: 'Ihre leichte Woche kann beginnen, wann Sie möchten.',
  },
  workoutCompleted: {
    title: 'Training für heute geschafft!',
    encouragement: {
      '0': 'Gut gemacht!',
      '1': 'Starke Leistung heute!',
      '2': 'Hingegangen und durchgezogen!',
      '3': 'Das Training ist in der Tasche!',
      '4': 'Klopfen Sie sich ruhig auf die Schulter!',
      '5': 'Stark vom ersten bis zum letzten Satz!',
      '6': 'Bis zum Schluss durchgehalten!',
      '7': 'Wieder ein Training, auf das Sie stolz sein können!',
      '8': 'Super Einsatz – gute Erholung!',
      '9': 'Letzter Satz erledigt. Klasse Leistung!',
    },
  },
} as const satisfies Translation<typeof english>
