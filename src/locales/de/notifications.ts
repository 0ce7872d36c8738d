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
      '2': 'Du bist hingegangen und hast es durchgezogen!',
      '3': 'Das Training hast du in der Tasche!',
      '4': 'Klopf dir ruhig auf die Schulter!',
      '5': 'Du warst stark vom ersten bis zum letzten Satz!',
      '6': 'Du hast bis zum Schluss durchgehalten!',
      '7': 'Wieder ein Training, auf das du stolz sein kannst!',
      '8': 'Super Einsatz – genieß deine Erholung!',
      '9': 'Letzter Satz erledigt. Du bist spitze!',
    },
  },
} as const satisfies Translation<typeof english>
