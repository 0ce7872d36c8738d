// Explains an offline or slow start inside the loader. No language has arrived yet, so it speaks English.
const slowStartMs = 5000

function tell(text: string): void {
  const notice = document.getElementById('tovrik-bootstrap-connection')
  if (!notice) return
  notice.textContent = text
  notice.hidden = false
}

if (navigator.onLine === false) tell("You're offline. Tovrik is trying to start in offline mode using saved data …")
else
  setTimeout(
    () => tell('Startup is taking longer than usual. Check your connection, or wait while Tovrik tries offline mode.'),
    slowStartMs,
  )

export {}
