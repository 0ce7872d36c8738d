import { readonly, ref } from 'vue'
import { readDeviceSetting } from '@/services/cache/device-settings'

declare global {
  interface Navigator {
    /** Safari's alone, from iOS 16.4 on. */
    audioSession?: { type: 'auto' | 'transient' }
  }
}

export type CelebrationKind = 'record' | 'workout'

const storageKey = 'tovrik-celebration-sounds'
const pulseMs = 70
const pulseIntervalMs = 160

const cues = {
  record: { sound: '/sounds/celebration-record.wav', pulses: 2 },
  workout: { sound: '/sounds/celebration-workout.wav', pulses: 3 },
} as const

const soundsEnabled = ref(readDeviceSetting(storageKey) !== '0')

/** The device's choice: celebrations sound and vibrate, or only vibrate. */
export const celebrationSoundsEnabled = readonly(soundsEnabled)

/** Throws, and changes nothing, when the device can't keep the choice. */
export function setCelebrationSoundsEnabled(isEnabled: boolean): void {
  localStorage.setItem(storageKey, isEnabled ? '1' : '0')
  soundsEnabled.value = isEnabled
}

/** Returns at once; sound and vibration stop early when `isStillShown` turns false. */
export function playCelebrationCue(kind: CelebrationKind = 'record', isStillShown: () => boolean = () => true): void {
  const { sound, pulses } = cues[kind]
  // A device that refuses to sound (no touch yet) or can't vibrate has not failed: the card still shows.
  void Promise.allSettled([soundsEnabled.value && playSound(sound, isStillShown), vibrate(pulses, isStillShown)])
}

async function playSound(path: string, isStillShown: () => boolean) {
  // Else an iPhone stops the lifter's music for it.
  if (navigator.audioSession) navigator.audioSession.type = 'transient'
  const audio = new Audio(path)
  audio.ontimeupdate = () => {
    if (!isStillShown()) audio.pause()
  }
  await audio.play()
}

async function vibrate(pulses: number, isStillShown: () => boolean) {
  const { Haptics } = await import('@capacitor/haptics')
  for (let pulse = 0; pulse < pulses && isStillShown(); pulse += 1) {
    await Haptics.vibrate({ duration: pulseMs })
    await new Promise((resolve) => setTimeout(resolve, pulseIntervalMs))
  }
}
