/** Listeners for a backdrop. A press that began on the panel and slid off it is no tap on the backdrop. */
export function useBackdropTap(onTap: () => void) {
  let beganOnPanel = false
  return {
    onPointerdownCapture(event: PointerEvent) {
      beganOnPanel = event.target !== event.currentTarget
    },
    onClick(event: MouseEvent) {
      const isTap = event.target === event.currentTarget && !beganOnPanel
      beganOnPanel = false
      if (isTap) onTap()
    },
  }
}
