import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Keskeytä',
  mute: 'Kytke ääni pois päältä',
  unmute: 'Kytke ääni päälle',
} as const satisfies Translation<typeof english>
