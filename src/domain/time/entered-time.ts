export interface EnteredTime {
  minute: number | null
  second: number | null
}

/**
 * The time with its seconds entered anew. A minute or more is the whole time: 90 seconds are 1:30, whatever stood there.
 * Only the step up from 59 leads to the next minute.
 */
export function timeWithSeconds(
  { minute, second }: EnteredTime,
  seconds: number | null,
  maxSeconds: number,
): EnteredTime {
  if (seconds === null || seconds < 60) return { minute, second: seconds }
  const isStep = second === 59 && seconds === 60
  const total = Math.min(isStep ? (minute ?? 0) * 60 + seconds : seconds, maxSeconds)
  return { minute: Math.floor(total / 60), second: total % 60 }
}
