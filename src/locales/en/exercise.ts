export const exercise = {
  exercise: 'Exercise',
  note: {
    open: 'Show note',
    setTitle: 'Set note',
    exerciseLabel: 'Exercise note',
  },
  stopReason: {
    interrupted: 'Interrupted',
  },
} as const
