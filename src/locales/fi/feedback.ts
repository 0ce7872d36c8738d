import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Juhlaäänet',
  settingsBody:
    'Ennätyksille, valmiille harjoituksille ja muille juhlan hetkille tällä laitteella. Värinä pysyy päällä, vaikka ääni on pois.',
} as const satisfies Translation<typeof english>
