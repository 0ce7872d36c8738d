import type { media as english } from '../en/media'
import type { Translation } from '../message-types'

export const media = {
  pause: 'Pause',
  mute: 'Mute sound',
  unmute: 'Turn sound on',
} as const satisfies Translation<typeof english>
