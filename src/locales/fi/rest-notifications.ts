import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Ajastimen hälytykset',
  settingsBody:
    'Koskee lepoajan ja liikkeiden ajastimia. Lepoajan hälytys toimii myös näytön ollessa lukittuna. Liikkeen ajastin hälyttää vain, kun kirjausnäyttö on auki.',
  modeSound: 'Ääni ja värinä',
  modeVibration: 'Vain värinä',
  modeOff: 'Pois',
  permissionBlocked: 'Ilmoitukset on estetty puhelimesi asetuksissa.',
  permissionError: 'Ilmoitusten tilaa ei voitu lukea. Sulje ”Ajastimen hälytykset” ja avaa se uudelleen.',
  openSettings: 'Avaa ilmoitusasetukset',
  channelName: 'Lepoajan hälytykset',
  channelDescription: 'Ilmoitus, kun lepoaikasi on ohi.',
  progressTitle: 'Lepoajastin',
  nextSetIn: 'Seuraavaan sarjaan {time}',
  drillReadyIn: '{drill}: lepoa jäljellä {time}',
  finishedTitle: 'Lepoaika on ohi',
  finishedBody: 'Valmiina seuraavaan sarjaan.',
  finishedBodyWithDrill: 'Valmiina seuraavaan sarjaan: {drill}',
} as const satisfies Translation<typeof english>
