import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pause',
  mute: 'Slå av lyden',
  unmute: 'Slå på lyden',
} as const satisfies Translation<typeof english>
