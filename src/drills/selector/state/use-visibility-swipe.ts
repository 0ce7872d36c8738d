/*
 * Turns a horizontal drag into a switch between the grouped and the favorites view. start records
 * a point, move keeps the latest one, and end classifies the distance between the two; the shared
 * track is null while no swipe is followed.
 */
import type { DrillVisibilityMode } from '@/services/drill-selector/stored-browse-state'

const shortestSwipePx = 56
const largestDriftPx = 36

interface Point {
  x: number
  y: number
}

/** "All" lies to the right of "Favorites". Null for a move that is too short, or is really a scroll. */
export function swipedVisibility(dx: number, dy: number): DrillVisibilityMode | null {
  if (Math.abs(dx) < shortestSwipePx || Math.abs(dy) > largestDriftPx) return null
  return dx < 0 ? 'grouped' : 'favorites'
}

function pointOf({ touches }: TouchEvent): Point | null {
  return touches[0] ? { x: touches[0].clientX, y: touches[0].clientY } : null
}

export function useVisibilitySwipe(isAllowed: () => boolean, setVisibility: (mode: DrillVisibilityMode) => void) {
  let track: { start: Point; last: Point } | null = null

  function cancel() {
    track = null
  }

  function start(event: TouchEvent) {
    const point = isAllowed() ? pointOf(event) : null
    track = point && { start: point, last: point }
  }

  function move(event: TouchEvent) {
    // A touch event without touches keeps the last known point.
    if (track) track.last = pointOf(event) ?? track.last
  }

  function end() {
    // Works from the stored point, since touchend no longer lists the lifted finger in touches.
    const mode = track && swipedVisibility(track.last.x - track.start.x, track.last.y - track.start.y)
    cancel()
    if (mode) setVisibility(mode)
  }

  return { start, move, end, cancel }
}
