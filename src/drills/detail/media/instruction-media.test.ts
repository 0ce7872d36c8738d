/*
 * Covers the playback state of an instruction animation and the fallback for an image id without
 * pictures. Playback runs here without a mounted component, with the drill id in a ref that the
 * test can change.
 */
import { expect, test } from 'vitest'
import { ref } from 'vue'
import { instructionPicturesOf } from './instruction-pictures'
import { useInstructionPlayback } from './use-instruction-playback'

test('a failed animation stays off until the next drill, which starts stopped', () => {
  const drillId = ref(1)
  const playback = useInstructionPlayback(
    () => drillId.value,
    () => '/a.webp',
  )
  const state = () => [playback.canPlay.value, playback.isPlaying.value]

  playback.togglePlayback()
  // Not the current animation's url, so playback must go on.
  playback.markAnimationFailed('/earlier.webp')
  expect(state()).toEqual([true, true])
  playback.markAnimationFailed('/a.webp')
  playback.togglePlayback()
  expect(state()).toEqual([false, false])
  // The animation url stays the same, so the changed context alone has to reset the state. The
  // watcher is synchronous, which is why no tick is awaited.
  drillId.value = 2
  expect(state()).toEqual([true, false])
})

test('an image id without pictures does not break the page', () => {
  expect(instructionPicturesOf('no-such-id')).toEqual({ frameUrls: [], animationUrl: '' })
})
