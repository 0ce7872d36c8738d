import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pauzeren',
  mute: 'Geluid dempen',
  unmute: 'Zet geluid aan',
} as const satisfies Translation<typeof english>
