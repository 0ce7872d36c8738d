import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Suoni di celebrazione',
  settingsBody:
    'Per i record, gli allenamenti completati e gli altri traguardi su questo dispositivo. La vibrazione resta attiva anche senza suono.',
} as const satisfies Translation<typeof english>
