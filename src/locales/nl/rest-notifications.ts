import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Timermeldingen',
  settingsBody:
    'Geldt voor het aftellen van rust en oefeningen. Rustmeldingen werken ook als je scherm vergrendeld is; meldingen tijdens een oefening krijg je alleen als je de oefening open hebt.',
  modeSound: 'Geluid en trilling',
  modeVibration: 'Alleen trilling',
  modeOff: 'Uit',
  permissionBlocked: 'Meldingen zijn geblokkeerd in de instellingen van je telefoon.',
  permissionError:
    'Kan de status van de meldingen niet lezen. Sluit Timermeldingen en open het opnieuw om het nog eens te proberen.',
  openSettings: 'Meldingsinstellingen openen',
  channelName: 'Rustmeldingen',
  channelDescription: 'Meldingen als je rusttijd om is.',
  progressTitle: 'Rusttimer',
  nextSetIn: 'Volgende set over {time}',
  drillReadyIn: '{drill} over {time}',
  finishedTitle: 'Je rusttijd is om',
  finishedBody: 'Klaar voor de volgende set.',
  finishedBodyWithDrill: 'Klaar voor de volgende set: {drill}',
} as const satisfies Translation<typeof english>
