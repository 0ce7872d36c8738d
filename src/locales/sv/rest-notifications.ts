import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Timeraviseringar',
  settingsBody:
    'Gäller nedräkning för vila och övningar. Aviseringar om vila fungerar även när skärmen är låst. För övningar måste loggningen vara öppen.',
  modeSound: 'Ljud och vibration',
  modeVibration: 'Bara vibration',
  modeOff: 'Av',
  permissionBlocked: 'Aviseringar är blockerade i telefonens inställningar.',
  permissionError:
    'Kunde inte läsa av aviseringsstatusen. Stäng Timeraviseringar och öppna igen för att försöka på nytt.',
  openSettings: 'Öppna aviseringsinställningar',
  channelName: 'Viloaviseringar',
  channelDescription: 'Aviseringar när din vilotid är slut.',
  progressTitle: 'Vilotimer',
  nextSetIn: 'Nästa set om {time}',
  drillReadyIn: '{drill} om {time}',
  finishedTitle: 'Vilotiden är slut',
  finishedBody: 'Redo för nästa set.',
  finishedBodyWithDrill: 'Redo för nästa set: {drill}',
} as const satisfies Translation<typeof english>
