/*
 * Synthesises short tunes and returns them as WAV media. For each entry in the table of tunes, the
 * notes are summed sample by sample, scaled to a common peak and packed behind a header. Synthesis
 * and header read the same sample rate, so pitch and length stay right if it changes.
 */
import type { MediaSource } from '../media-source'

type Note = readonly [hertz: number, startsAt: number, seconds: number]

const sampleRate = 22_050
const peak = 0.89
const attackSeconds = 0.004
/** The first four harmonics. The upper ones carry through a phone's speaker; they die first, so nothing is shrill. */
const harmonics = [1, 0.42, 0.2, 0.07]

const [c5, e5, g5, a5, c6, d6, e6] = [523.25, 659.26, 783.99, 880, 1046.5, 1174.66, 1318.51]

const tunes: Record<string, readonly Note[]> = {
  // Ready, set, go.
  tovrik_timer_done_v1: [
    [a5, 0, 0.3],
    [a5, 0.22, 0.3],
    [d6, 0.44, 0.85],
  ],
  'celebration-record': [
    [g5, 0, 0.25],
    [c6, 0.09, 0.25],
    [e6, 0.18, 0.7],
    [g5, 0.18, 0.7],
  ],
  'celebration-workout': [
    [c5, 0, 0.3],
    [e5, 0.11, 0.3],
    [g5, 0.22, 0.3],
    [c6, 0.33, 0.35],
    [g5, 0.55, 0.2],
    [e5, 0.66, 0.9],
    [c6, 0.66, 0.9],
  ],
}

/** A struck bar, which has faded to nothing when its time is up. */
function levelAt([hertz, startsAt, seconds]: Note, time: number): number {
  const age = time - startsAt
  if (age < 0 || age > seconds) return 0
  const left = 1 - age / seconds
  // The first harmonic fades as left squared, the fourth as left to the fifth: halfway through,
  // they are down to 0.25 and 0.03 of their shares.
  const tone = harmonics.reduce(
    (sum, share, index) => sum + share * left ** (index + 2) * Math.sin(2 * Math.PI * hertz * (index + 1) * age),
    0,
  )
  // The short ramp keeps the onset from clicking.
  return tone * Math.min(1, age / attackSeconds)
}

function samplesOf(tune: readonly Note[]): number[] {
  // Takes the latest end, which need not belong to the last note listed: 0.44 + 0.85 = 1.29
  // seconds gives 28445 samples.
  const duration = Math.max(...tune.map(([, startsAt, seconds]) => startsAt + seconds))
  const samples = Array.from({ length: Math.ceil(duration * sampleRate) }, (_, index) =>
    tune.reduce((sum, note) => sum + levelAt(note, index / sampleRate), 0),
  )
  const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)
  return samples.map((sample) => (sample / loudest) * peak)
}

/** Mono, 16-bit linear PCM: what both phone systems accept as a notification's sound. */
function wavFile(samples: readonly number[]): Buffer {
  const headerSize = 44
  const file = Buffer.alloc(headerSize + samples.length * 2)
  file.write('RIFF', 0)
  file.writeUInt32LE(file.length - 8, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(sampleRate, 24)
  file.writeUInt32LE(sampleRate * 2, 28)
  file.writeUInt16LE(2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36)
  file.writeUInt32LE(samples.length * 2, 40)
  // At a peak of 0.89 the largest value is 29163, inside the 16-bit range; writeInt16LE throws
  // beyond it.
  for (const [index, sample] of samples.entries())
    file.writeInt16LE(Math.round(sample * 0x7fff), headerSize + index * 2)
  return file
}

export function sounds(): MediaSource[] {
  return Object.entries(tunes).map(([name, tune]) => {
    // One buffer serves both fields, so contentKey changes exactly when the rendered bytes do.
    const file = wavFile(samplesOf(tune))
    return { path: `/sounds/${name}.wav`, contentKey: file.toString('base64'), render: () => file }
  })
}
