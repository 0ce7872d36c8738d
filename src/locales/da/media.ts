import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pause',
  mute: 'Slå lyden fra',
  unmute: 'Slå lyden til',
} as const satisfies Translation<typeof english>
