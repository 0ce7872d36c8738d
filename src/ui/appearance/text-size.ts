/** From here on the layouts make room for the text: 1.25 times the usual size. */
const largeTextPx = 20

/**
 * Tells the styles when the device writes large. Browsers let the root's font size grow, and all lengths with it; phones
 * enlarge the text alone, which no style can ask for, but its computed size tells. `--text-zoom` is how much of it.
 */
export function followTextSize(): void {
  const root = document.documentElement
  const probe = document.createElement('span')
  probe.textContent = 'M'
  probe.style.cssText = 'position:fixed;width:1rem;font-size:1rem;visibility:hidden'
  // Beside the body: what lies in it and measures itself too, such as an open keypad, follows in the same frame. Else the
  // browser reports an error.
  root.append(probe)
  new ResizeObserver(() => {
    const textPx = Number.parseFloat(getComputedStyle(probe).fontSize)
    root.toggleAttribute('data-large-text', textPx >= largeTextPx)
    root.style.setProperty('--text-zoom', String(textPx / probe.offsetWidth))
  }).observe(probe)
}
