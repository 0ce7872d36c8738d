/*
 * Supplies the Italian wording for the rest timer's settings, its notification channel and its
 * alerts. The English module is imported as a type alone, so its texts serve as the pattern for
 * the check on the object and add nothing at run time.
 */
import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

/**
 * `formatMessage` leaves a placeholder without a value in the text, so `{time}` can pass through
 * for the native rest timer to fill, and its name must stay exactly as it is. In `drillReadyIn`
 * the two placeholders may stand in either order, since the type asks for each one separately.
 * `permissionError` quotes «Avvisi del timer», the text of `settingsTitle`, so a new title has to
 * be changed in both places.
 */
export const restNotifications = {
  settingsTitle: 'Avvisi del timer',
  settingsBody:
    'Valgono per il riposo e per i conti alla rovescia degli esercizi. Gli avvisi di riposo funzionano anche a schermo bloccato; quelli degli esercizi solo con la schermata della serie aperta.',
  modeSound: 'Suono e vibrazione',
  modeVibration: 'Solo vibrazione',
  modeOff: 'Disattivati',
  permissionBlocked: 'Le notifiche sono bloccate nelle impostazioni del telefono.',
  permissionError: 'Impossibile leggere lo stato delle notifiche. Chiudi e riapri «Avvisi del timer» per riprovare.',
  openSettings: 'Apri le impostazioni delle notifiche',
  channelName: 'Avvisi di riposo',
  channelDescription: 'Notifiche quando il tempo di riposo è finito.',
  progressTitle: 'Timer di riposo',
  nextSetIn: 'Prossima serie tra {time}',
  drillReadyIn: '{drill} tra {time}',
  finishedTitle: 'Il tempo di riposo è finito',
  finishedBody: 'È ora della prossima serie.',
  finishedBodyWithDrill: 'È ora della prossima serie: {drill}',
} as const satisfies Translation<typeof english>
