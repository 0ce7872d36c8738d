import { onScopeDispose, ref } from 'vue'
import { useEventListener } from '@/services/scoped-effects'

/** After a failed load a player refuses every later start, until it begins anew. */
function startPlaying(film: HTMLVideoElement): Promise<void> {
  if (film.error) film.load()
  return film.play()
}

/** The film plays only after a press on the page's own button, whatever else would start it. */
export function useFilmPlayback(film: HTMLVideoElement) {
  const isWanted = ref(false)
  const isMuted = ref(film.muted)
  let latestAttempt = 0
  let hasGone = false

  function giveUp() {
    isWanted.value = false
    latestAttempt++
  }

  async function play() {
    isWanted.value = true
    const attempt = ++latestAttempt
    try {
      await startPlaying(film)
      if (hasGone || !isWanted.value) film.pause()
    } catch {
      if (attempt === latestAttempt) isWanted.value = false
    }
  }

  function pause() {
    giveUp()
    film.pause()
  }

  useEventListener(film, 'play', () => isWanted.value || film.pause())
  useEventListener(film, 'pause', () => film.paused && giveUp())
  useEventListener(film, 'ended', giveUp)
  useEventListener(film, 'error', giveUp)
  useEventListener(film, 'volumechange', () => {
    isMuted.value = film.muted
  })
  onScopeDispose(() => {
    hasGone = true
    pause()
  })

  return {
    isWanted,
    isMuted,
    toggle: () => (isWanted.value ? pause() : void play()),
    toggleSound() {
      film.muted = !film.muted
    },
  }
}

/** In the phone apps a press on the button hands over to the system's own controls, until the film ends. */
export function useNativeFilmPlayback(film: HTMLVideoElement) {
  const awaitsPlay = ref(true)
  let hasGone = false

  function showButton(shows: boolean) {
    awaitsPlay.value = shows
    film.controls = !shows
  }
  showButton(true)

  async function play() {
    showButton(false)
    try {
      await startPlaying(film)
      if (hasGone) film.pause()
    } catch {
      if (!hasGone) showButton(true)
    }
  }

  useEventListener(film, 'ended', () => showButton(true))
  onScopeDispose(() => {
    hasGone = true
    film.pause()
  })

  return { awaitsPlay, play }
}
