import { onMounted, type Ref, ref, watch } from 'vue'

interface PlaybackSettings {
  videoSrc?: string | null
  autoplay: boolean
  initialMuted: boolean
}

/** Plays a coach page's video. The element's play, pause and ended events set `playing`. */
export function useVideoPlayback(video: Readonly<Ref<HTMLVideoElement | null>>, settings: PlaybackSettings) {
  const playing = ref(false)
  const muted = ref(settings.initialMuted)

  function setMuted(isMuted: boolean) {
    if (!video.value) return
    video.value.muted = isMuted
    muted.value = isMuted
  }

  function startPlayback({ restart = true, isMuted = false } = {}) {
    if (!video.value) return
    if (restart) video.value.currentTime = 0
    setMuted(isMuted)
    // A browser may refuse; the play buttons then simply stay.
    video.value.play().catch(() => {
      playing.value = false
    })
  }

  function togglePlayback() {
    if (!video.value) return
    if (playing.value) return video.value.pause()
    const { currentTime, duration } = video.value
    startPlayback({ restart: Number.isFinite(duration) && currentTime >= duration })
  }

  function playIfAutomatic() {
    if (settings.autoplay) startPlayback({ restart: false, isMuted: true })
  }

  onMounted(playIfAutomatic)

  // Each source gets an element of its own, so the new one is already loading, paused and at its start.
  watch(
    () => settings.videoSrc,
    () => {
      playing.value = false
      muted.value = settings.initialMuted
      setMuted(settings.initialMuted)
      playIfAutomatic()
    },
    { flush: 'post' },
  )

  watch(
    () => settings.initialMuted,
    // While it plays, this undoes what the element's own `muted` binding has just written.
    (initialMuted) => setMuted(playing.value ? muted.value : initialMuted),
    { flush: 'post' },
  )

  return { playing, muted, startPlayback, togglePlayback, toggleMuted: () => setMuted(!muted.value) }
}
