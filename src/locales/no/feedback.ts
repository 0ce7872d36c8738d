import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Feiringslyder',
  settingsBody:
    'For rekorder, fullførte økter og andre feiringer på denne enheten. Vibrasjonen er på selv om lyden er av.',
} as const satisfies Translation<typeof english>
