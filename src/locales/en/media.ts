export const media = {
  pause: 'Pause',
  mute: 'Mute sound',
  unmute: 'Turn sound on',
} as const
