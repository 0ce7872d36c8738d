import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pauza',
  mute: 'Wycisz dźwięk',
  unmute: 'Włącz dźwięk',
} as const satisfies Translation<typeof english>
