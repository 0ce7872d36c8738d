import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pause',
  mute: 'Son muet',
  unmute: 'Activer le son',
} as const satisfies Translation<typeof english>
