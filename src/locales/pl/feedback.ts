import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Dźwięki sukcesu',
  settingsBody:
    'Przy rekordach, ukończonych treningach i innych sukcesach na tym urządzeniu. Wibracje działają także przy wyłączonym dźwięku.',
} as const satisfies Translation<typeof english>
