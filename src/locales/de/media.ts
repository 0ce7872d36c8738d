import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pause',
  mute: 'Ton ausschalten',
  unmute: 'Ton einschalten',
} as const satisfies Translation<typeof english>
