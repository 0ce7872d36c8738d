import { roundTo } from '@/domain/basics/numbers'
import type { AppNotification } from '@/services/notifications/app-notification'

function seededFraction(id: number, slot: number): number {
  const noise = Math.sin(id * 12.9898 + slot * 78.233) * 43758.5453
  return noise - Math.floor(noise)
}

/** A card's own tilt and drift, as style variables. They follow from its id, so an updated card doesn't jump. */
export function celebrationMotion({ id, duration }: Pick<AppNotification, 'id' | 'duration'>) {
  const between = (slot: number, from: number, to: number) => from + (to - from) * seededFraction(id, slot)
  const written = (value: number, unit = '') => `${roundTo(value, 2)}${unit}`
  const direction = seededFraction(id, 1) > 0.5 ? 1 : -1

  return {
    '--card-duration': written(duration > 0 ? Math.max(0.8, duration / 1000) : between(2, 4.25, 4.85), 's'),
    '--start-rotation': written(direction * between(3, 3.5, 8), 'deg'),
    '--peak-rotation': written(-direction * between(4, 1.5, 4.5), 'deg'),
    '--sideways-offset': written(direction * between(6, 0.05, 0.45), 'rem'),
    '--float-height': written(between(7, -0.7, -0.3), 'rem'),
    '--spark-scale': written(between(8, 0.9, 1.2)),
    '--trophy-rotation': written(direction * between(9, 8, 14), 'deg'),
    '--title-rotation': written(-direction * between(10, 1.2, 2.4), 'deg'),
  }
}
