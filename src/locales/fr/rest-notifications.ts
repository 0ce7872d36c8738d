/*
 * Gives the French wording for timer alerts: the sound settings, permission problems, the
 * notification channel and the countdown and finished messages.
 */
import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

/**
 * `permissionError` quotes `settingsTitle` literally, so both must change together. `{time}` and
 * `{drill}` are placeholders whose names must survive translation. With a drill of "Squat" and a
 * time of 0:30, `drillReadyIn` reads "Squat dans 0:30"; `nextSetIn` and `finishedBody` are
 * wordings that need no drill name.
 */
export const restNotifications = {
  settingsTitle: 'Alertes du minuteur',
  settingsBody:
    'Concerne le compte à rebours du repos et des exercices. Les alertes de repos fonctionnent aussi quand l’écran est verrouillé ; celles des exercices demandent que l’écran de saisie soit ouvert.',
  modeSound: 'Son et vibration',
  modeVibration: 'Vibration uniquement',
  modeOff: 'Désactivées',
  permissionBlocked: 'Les notifications sont bloquées dans les réglages de votre téléphone.',
  permissionError:
    'Impossible de lire l’état des notifications. Fermez et rouvrez « Alertes du minuteur » pour réessayer.',
  openSettings: 'Ouvrir les réglages de notification',
  channelName: 'Alertes de repos',
  channelDescription: 'Notifications à la fin de votre temps de repos.',
  progressTitle: 'Minuteur de repos',
  nextSetIn: 'Prochaine série dans {time}',
  drillReadyIn: '{drill} dans {time}',
  finishedTitle: 'Le repos est terminé',
  finishedBody: 'Place à la prochaine série.',
  finishedBodyWithDrill: 'Place à la prochaine série : {drill}',
} as const satisfies Translation<typeof english>
