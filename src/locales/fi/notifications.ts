import type { notifications as english } from '../en/notifications'
import type { Translation } from '../message-types'

export const notifications = {
  record: {
    possible: 'Mahdollinen uusi ennätys',
    notRecord: 'Hienoa työtä!',
    badge: 'Uusi ennätys',
    reps: 'Toistot',
    notRecordDetail: 'Aiempi sarja on yhä ennätyksesi.',
  },
  program: {
    badge: 'OHJELMA SUORITETTU',
    detail: 'Helpompi viikko odottaa, kun olet valmis.',
  },
  workoutCompleted: {
    title: 'Päivän harjoitus tehty!',
    encouragement: {
      '0': 'Hienoa työtä!',
      '1': 'Kova suoritus tänään!',
      '2': 'Tulit paikalle ja hoidit homman!',
      '3': 'Se treeni on taputeltu!',
      '4': 'Anna itsellesi ylävitonen!',
      '5': 'Hyvin vedetty ensimmäisestä sarjasta viimeiseen!',
      '6': 'Veit sen loppuun asti!',
      '7': 'Taas yksi treeni, josta voi olla ylpeä!',
      '8': 'Kova työ tehty – nauti levosta!',
      '9': 'Viimeinen sarja tehty. Mahtavaa!',
    },
  },
} as const satisfies Translation<typeof english>
