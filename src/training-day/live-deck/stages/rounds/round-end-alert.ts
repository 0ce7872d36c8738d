import type { RestAlertMode } from '@/services/native/rest-timer-plugin'

/** A countdown found over later than this ended while the app was away, and an alert would only startle. */
export const alertToleranceMs = 1500
const vibrationMs = 400
const beep = { pitchesHz: [880, 880, 1175], seconds: 0.16, gapSeconds: 0.06, volume: 0.4 }

/** Made as a countdown starts, and asleep until it ends. */
let preparedAudio: AudioContext | null = null

async function prepareAudio() {
  preparedAudio ??= new AudioContext()
  await preparedAudio.suspend()
}

/** To be called in the touch that starts a countdown: Safari keeps silent whatever no touch has made. */
export function prepareRoundEndAlert(mode: RestAlertMode): void {
  if (mode === 'sound') prepareAudio().catch(() => {})
}

async function playBeeps() {
  const audio = preparedAudio ?? new AudioContext()
  preparedAudio = null
  const periodSeconds = beep.seconds + beep.gapSeconds
  beep.pitchesHz.forEach((frequency, index) => {
    const start = audio.currentTime + index * periodSeconds
    const tone = new OscillatorNode(audio, { type: 'triangle', frequency })
    const level = new GainNode(audio, { gain: 0 })
    level.gain.setValueAtTime(beep.volume, start).linearRampToValueAtTime(0, start + beep.seconds)
    tone.connect(level).connect(audio.destination)
    tone.start(start)
  })
  // After the tones: they keep their distances only by a clock that stands still. This never settles where no touch has
  // been, as after a reload, and fails as the audio closes.
  audio.resume().catch(() => {})
  await new Promise((resolve) => setTimeout(resolve, (beep.pitchesHz.length + 1) * periodSeconds * 1000))
  await audio.close()
}

async function vibrate() {
  const { Haptics } = await import('@capacitor/haptics')
  await Haptics.vibrate({ duration: vibrationMs })
}

let toldAtMs = 0

/**
 * Tells the lifter that a countdown is over, once: the deck may be opened just after another page has told of it.
 * A device that can do neither has not failed: the time is stored.
 */
export function playRoundEndAlert(mode: RestAlertMode): void {
  const sinceToldMs = Math.abs(Date.now() - toldAtMs)
  if (sinceToldMs <= alertToleranceMs) return
  toldAtMs = Date.now()
  if (mode !== 'off') void Promise.allSettled([mode === 'sound' && playBeeps(), vibrate()])
}
