import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Feestgeluiden',
  settingsBody:
    'Voor records, voltooide trainingen en andere mijlpalen op dit apparaat. De trilling blijft aan als het geluid uit staat.',
} as const satisfies Translation<typeof english>
