/*
 * Holds the shapes that several drawing tables reuse, so an edit here shows in each icon built on
 * them. Users spread the lists among their own parts or pass them to `transformParts`, which
 * copies them and leaves these objects as they were.
 */
import type { IconSlot } from '../icon-colours'
import { type IconPart, iconCircle, iconPath, iconRect, inkLine } from '../icon-parts'

export const pencilParts = [
  iconPath('M4.1 19.9l1.2-4.9L16.2 4.1a2.4 2.4 0 0 1 3.4 0l.3.3a2.4 2.4 0 0 1 0 3.4L9 18.7Z', 'accent'),
  iconPath('M5.3 15 9 18.7l-4.9 1.2Z', 'paper'),
  inkLine('m14.4 6 3.6 3.6'),
]

/**
 * The paper page starts at y 9.6 and covers the rest of the body, leaving an accent band from 4.4
 * to 9.6.
 */
export const calendarParts = [
  iconRect(3, 4.4, 18, 16.8, 3),
  iconPath('M3 9.6h18v8.6a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3Z', 'paper'),
  iconRect(6.6, 2.2, 2.8, 4.6, 1.3, 'secondary'),
  iconRect(14.6, 2.2, 2.8, 4.6, 1.3, 'secondary'),
]

export const starOutline = 'm12 2.6 2.9 6 6.5.8-4.8 4.5 1.3 6.5-5.9-3.2-5.9 3.2 1.3-6.5L2.6 9.4l6.5-.8Z'

export function starPart(fill: IconSlot): IconPart {
  return iconPath(starOutline, fill)
}

export const discPart = iconCircle(12, 12, 9.5)
