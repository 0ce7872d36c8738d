import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Timer-Signale',
  settingsBody:
    'Gilt für Pausen und für Übungen mit Countdown. Das Signal am Pausenende kommt auch bei gesperrtem Bildschirm. Beim Countdown einer Übung muss die Eingabe geöffnet sein.',
  modeSound: 'Ton und Vibration',
  modeVibration: 'Nur Vibration',
  modeOff: 'Aus',
  permissionBlocked: 'Benachrichtigungen sind in den Einstellungen Ihres Telefons gesperrt.',
  permissionError:
    'Es ließ sich nicht feststellen, ob Benachrichtigungen erlaubt sind. Schließen Sie die Timer-Signale und öffnen Sie sie noch einmal.',
  openSettings: 'Benachrichtigungen einstellen',
  channelName: 'Ende der Pause',
  channelDescription: 'Benachrichtigt Sie, wenn Ihre Pause vorbei ist.',
  progressTitle: 'Pausentimer',
  nextSetIn: 'Nächster Satz in {time}',
  drillReadyIn: '{drill} in {time}',
  finishedTitle: 'Die Pause ist vorbei',
  finishedBody: 'Bereit für den nächsten Satz.',
  finishedBodyWithDrill: 'Bereit für den nächsten Satz: {drill}',
} as const satisfies Translation<typeof english>
