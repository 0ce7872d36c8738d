import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

export const restNotifications = {
  settingsTitle: 'Timer alerts',
  settingsBody:
    'Applies to rest and exercise countdowns. Rest alerts also work with the screen locked; exercise countdown alerts require the logger to be open.',
  modeSound: 'Sound and vibration',
  modeVibration: 'Vibration only',
  modeOff: 'Off',
  permissionBlocked: 'Notifications are blocked in your phone settings.',
  permissionError: 'Could not read notification status. Close and reopen Timer alerts to try again.',
  openSettings: 'Open notification settings',
  channelName: 'Rest alerts',
  channelDescription: 'Notifications when your rest time is done.',
  progressTitle: 'Rest timer',
  nextSetIn: 'Next set in {time}',
  drillReadyIn: '{drill} in {time}',
  finishedTitle: 'Rest time is over',
  finishedBody: 'Ready for the next set.',
  finishedBodyWithDrill: 'Ready for the next set: {drill}',
} as const satisfies Translation<typeof english>
