/*
 * Supplies the Polish texts for timer alerts: the settings choices, the permission problems, and
 * the countdown and end-of-rest notifications.
 */
import type { restNotifications as english } from '../en/rest-notifications'
import type { Translation } from '../message-types'

/**
 * `permissionError` quotes the value of `settingsTitle`, so the two must change together. Names in
 * braces are slots and stay untranslated: with time 0:45, `nextSetIn` reads "Następna seria za
 * 0:45". The finished text has a variant with `{drill}` and one without, so a missing exercise
 * name leaves no dangling colon.
 */
export const restNotifications = {
  settingsTitle: 'Alerty minutnika',
  settingsBody:
    'Dotyczy odliczania odpoczynku i ćwiczeń na czas. Alerty odpoczynku działają także przy zablokowanym ekranie, a alerty ćwiczeń tylko przy otwartym ekranie serii.',
  modeSound: 'Dźwięk i wibracje',
  modeVibration: 'Tylko wibracje',
  modeOff: 'Wyłączone',
  permissionBlocked: 'Powiadomienia są zablokowane w ustawieniach telefonu.',
  permissionError:
    'Nie udało się odczytać stanu powiadomień. Zamknij „Alerty minutnika” i otwórz je ponownie, aby spróbować jeszcze raz.',
  openSettings: 'Otwórz ustawienia powiadomień',
  channelName: 'Alerty odpoczynku',
  channelDescription: 'Powiadomienia o końcu odpoczynku.',
  progressTitle: 'Licznik czasu odpoczynku',
  nextSetIn: 'Następna seria za {time}',
  drillReadyIn: '{drill} za {time}',
  finishedTitle: 'Koniec odpoczynku',
  finishedBody: 'Czas na następną serię.',
  finishedBodyWithDrill: 'Czas na następną serię: {drill}',
} as const satisfies Translation<typeof english>
