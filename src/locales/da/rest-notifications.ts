/*
 * Provides the Danish text for countdown alarms: the settings panel, the alarm modes, permission
 * problems, and the notifications shown while a rest runs and when it ends. Running and finished
 * rests each have one wording that names a drill and one that does not, so a missing name never
 * has to leave a gap in a sentence. The object only stores templates; filling in the brace tokens
 * is left to whoever reads them.
 */
import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

/**
 * Tokens such as `{time}` and `{drill}` must keep their exact spelling, since they are names and
 * not words to translate. With drill "Squat" and time "1:30", `drillReadyIn` reads "Squat om
 * 1:30". `permissionError` quotes the panel title “Alarmer ved nedtælling” word for word, so it
 * has to change together with `settingsTitle`, or the user is told to close something that carries
 * another name.
 */
export const restNotifications = {
  settingsTitle: 'Alarmer ved nedtælling',
  settingsBody:
    'Gælder nedtælling i pauser og øvelser. Pausealarmer virker også, når skærmen er låst; alarmer i øvelser kræver, at logningen er åben.',
  modeSound: 'Lyd og vibration',
  modeVibration: 'Kun vibration',
  modeOff: 'Fra',
  permissionBlocked: 'Notifikationer er blokeret i telefonens indstillinger.',
  permissionError:
    'Status for notifikationer kunne ikke læses. Luk “Alarmer ved nedtælling”, og åbn igen for at prøve på ny.',
  openSettings: 'Åbn indstillinger for notifikationer',
  channelName: 'Pausealarmer',
  channelDescription: 'Notifikationer, når din pause er slut.',
  progressTitle: 'Pausetimer',
  nextSetIn: 'Næste sæt om {time}',
  drillReadyIn: '{drill} om {time}',
  finishedTitle: 'Pausen er slut',
  finishedBody: 'Klar til næste sæt.',
  finishedBodyWithDrill: 'Klar til næste sæt: {drill}',
} as const satisfies Translation<typeof english>
