import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pausar',
  mute: 'Silenciar',
  unmute: 'Activar sonido',
} as const satisfies Translation<typeof english>
