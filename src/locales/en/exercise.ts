export const exercise = {
  exercise: 'Exercise',
  note: {
    open: 'Show comment',
    setTitle: 'Set note',
    exerciseLabel: 'Exercise note',
  },
  stopReason: {
    interrupted: 'Interrupted',
  },
} as const
