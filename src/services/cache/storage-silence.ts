const tickMs = 500
/** A large write is answered piece by piece; the longest pause in one is far shorter. */
const toleratedTicks = 5

/**
 * Calls `onSilence` once the storage has answered nothing for two and a half seconds: some browsers leave requests
 * open for ever. Ticks are counted, and not time, since a phone that slept gets only one of them.
 */
export function watchForSilence(onSilence: () => void) {
  let silentTicks = 0
  const timer = setInterval(() => {
    silentTicks += 1
    if (silentTicks < toleratedTicks) return
    clearInterval(timer)
    onSilence()
  }, tickMs)
  return {
    noteAnswer(): void {
      silentTicks = 0
    },
    end: (): void => clearInterval(timer),
  }
}
