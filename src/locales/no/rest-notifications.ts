import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Timervarsler',
  settingsBody:
    'Gjelder nedtelling i pauser og øvelser. Pausevarsler virker også når skjermen er låst, mens varsler i øvelser krever at loggingen er åpen.',
  modeSound: 'Lyd og vibrasjon',
  modeVibration: 'Bare vibrasjon',
  modeOff: 'Av',
  permissionBlocked: 'Varsler er blokkert i telefonens innstillinger.',
  permissionError: 'Kunne ikke lese varselstatusen. Lukk Timervarsler og åpne på nytt for å prøve igjen.',
  openSettings: 'Åpne varselinnstillinger',
  channelName: 'Pausevarsler',
  channelDescription: 'Varsler når pausen er over.',
  progressTitle: 'Pausetimer',
  nextSetIn: 'Neste sett om {time}',
  drillReadyIn: '{drill} om {time}',
  finishedTitle: 'Pausen er over',
  finishedBody: 'Klar for neste sett.',
  finishedBodyWithDrill: 'Klar for neste sett: {drill}',
} as const satisfies Translation<typeof english>
