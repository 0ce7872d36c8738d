import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pausa',
  mute: 'Stäng av ljudet',
  unmute: 'Slå på ljudet',
} as const satisfies Translation<typeof english>
