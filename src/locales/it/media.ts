import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pausa',
  mute: 'Disattiva audio',
  unmute: "Attiva l'audio",
} as const satisfies Translation<typeof english>
