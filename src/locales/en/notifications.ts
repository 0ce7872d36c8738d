export const notifications = {
  record: {
    possible: 'Possible new record',
    notRecord: 'Great job!',
    badge: 'New record',
    reps: 'Reps',
    notRecordDetail: 'An earlier set still holds your record.',
  },
  program: {
    badge: 'PROGRAM COMPLETE',
    detail: 'Your easier week is ready when you are.',
  },
  workoutCompleted: {
    title: "Today's workout complete!",
    encouragement: {
      '0': 'Great job!',
      '1': 'Strong effort today!',
      '2': 'You showed up and got it done!',
      '3': 'That workout is in the books!',
      '4': 'Give yourself a high five!',
      '5': 'Well done from the first set to the last!',
      '6': 'You made it all the way!',
      '7': 'Another workout to be proud of!',
      '8': 'Great effort – enjoy your rest!',
      '9': 'Last set done. Awesome work!',
    },
  },
} as const
