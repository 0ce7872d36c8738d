/*
 * Draws pictures of things on a 24 by 24 grid, as lists of filled shapes and lines that name
 * colour slots, never colours. Each entry passes its accent tone and its parts to
 * `defineIconKind`, and `iconKinds` spreads the finished table into the full set. Parts paint in
 * list order, so a body comes before the lid, lines or badge that lie on it. Circles and
 * rectangles fill with the accent unless told otherwise, while a path without a fill is bare
 * outline, which is why the paths here spell out their slot.
 */
import { defineIconKind, iconCircle, iconPath, iconRect, inkLine, outlinedBand, paperLine } from '../icon-parts'
import { calendarParts } from './shared-drawings'

/**
 * The box runs from y 9 down to 21 (9 + 9.8 + a corner of 2.2). The lid that `archive` paints over
 * it spans 3.6 to 9, so the two meet exactly; move one edge and the other has to follow.
 */
const archiveBox = [iconPath('M4.2 9h15.6v9.8a2.2 2.2 0 0 1-2.2 2.2H6.4a2.2 2.2 0 0 1-2.2-2.2Z', 'accent')]

/**
 * The keys become names in `IconKind`, so renaming one breaks its callers. Swapping parts changes
 * what is hidden: `layers` lists its bottom sheet first, and `database` lays its lid over the top
 * edge of the body. In `chart` the bars share a baseline at 21 (12.6 + 8.4, 8 + 13, 3 + 18) with
 * gaps of 1.65 between them. The secondary slot is amber unless a third argument says otherwise,
 * as for `calendar` and `magic-wand`.
 */
export const objectIcons = {
  bookmark: defineIconKind('cyan', [
    iconPath('M7.4 2.6h9.2a2.2 2.2 0 0 1 2.2 2.2v16.6L12 16.6l-6.8 4.8V4.8a2.2 2.2 0 0 1 2.2-2.2Z', 'accent'),
    paperLine('M9.2 7h5.6'),
  ]),
  archive: defineIconKind('primary', [
    ...archiveBox,
    iconRect(2.4, 3.6, 19.2, 5.4, 1.6, 'paper'),
    paperLine('M9.4 13.2h5.2', 2.2),
  ]),
  'archive-open': defineIconKind('primary', [
    iconPath('M4.2 12h15.6v7.4a2.2 2.2 0 0 1-2.2 2.2H6.4a2.2 2.2 0 0 1-2.2-2.2Z', 'accent'),
    iconPath('M4.2 12 1.8 8.2h5l2 3.8ZM19.8 12l2.4-3.8h-5l-2 3.8Z', 'paper', 'ink', 1.3),
    iconPath('M12 1.8 7.4 7h2.7v9.4h3.8V7h2.7Z', 'secondary', 'ink', 1.3),
  ]),
  database: defineIconKind('sky', [
    iconPath('M4 6v12c0 2 3.6 3.5 8 3.5s8-1.5 8-3.5V6Z', 'accent'),
    iconPath('M4 6c0-4.6 16-4.6 16 0S4 10.6 4 6Z', 'paper'),
    inkLine('M4 12c0 4.6 16 4.6 16 0'),
  ]),
  email: defineIconKind('sky', [
    iconRect(2.4, 4.6, 19.2, 14.8, 2.6),
    iconPath('M3.2 5.5 12 13.6l8.8-8.1c-.5-.6-1.1-.9-1.8-.9H5c-.7 0-1.3.3-1.8.9Z', 'paper'),
  ]),
  checklist: defineIconKind('teal', [
    iconRect(3.6, 2.6, 16.8, 18.8, 2.8),
    paperLine('m6.8 8.2 1.6 1.6 2.6-3.2M6.8 15.4 8.4 17l2.6-3.2'),
    inkLine('M13.8 8.4h3.4M13.8 15.6h3.4', 1.9),
  ]),
  balance: defineIconKind('teal', [
    iconPath('M12 11.4 6.4 21h11.2Z', 'accent'),
    iconRect(1.8, 9.6, 20.4, 3.4, 1.5, 'paper'),
    iconCircle(6, 6.2, 3.2),
    iconRect(14.8, 3.2, 6.2, 6.4, 1.4, 'secondary'),
  ]),
  tag: defineIconKind('violet', [
    iconPath(
      'M2.8 5A2.2 2.2 0 0 1 5 2.8h6.6l9.2 9.2a2.2 2.2 0 0 1 0 3.1l-5.7 5.7a2.2 2.2 0 0 1-3.1 0l-9.2-9.2Z',
      'accent',
    ),
    iconCircle(8, 8, 2, 'paper', 'ink', 1.2),
  ]),
  target: defineIconKind('coral', [
    iconCircle(12, 12, 9.5),
    iconCircle(12, 12, 6, 'paper', 'ink', 1.2),
    iconCircle(12, 12, 2.7, 'accent', 'ink', 1.2),
  ]),
  book: defineIconKind('sky', [
    iconPath('M12 6C9.5 4.2 6 3.9 2.4 4.4v14.5c3.6-.5 7.1-.2 9.6 1.6Z', 'accent'),
    iconPath('M12 6c2.5-1.8 6-2.1 9.6-1.6v14.5c-3.6-.5-7.1-.2-9.6 1.6Z', 'paper'),
    paperLine('M5.4 8.6c1.3 0 2.5.2 3.6.6M5.4 12.6c1.3 0 2.5.2 3.6.6', 1.7),
    inkLine('M18.6 8.6c-1.3 0-2.5.2-3.6.6M18.6 12.6c-1.3 0-2.5.2-3.6.6'),
  ]),
  bulb: defineIconKind('amber', [
    iconRect(8.8, 16, 6.4, 5.8, 2, 'paper'),
    iconPath('M8.4 17.2c0-3.2-3.5-3.7-3.5-8a7.1 7.1 0 0 1 14.2 0c0 4.3-3.5 4.8-3.5 8Z', 'accent'),
    paperLine('M8.4 9.2A3.6 3.6 0 0 1 12 5.6'),
  ]),
  calendar: defineIconKind(
    'coral',
    [...calendarParts, iconRect(6, 12, 4.6, 4.6, 1.1, 'secondary'), inkLine('M13.8 13h3.8M13.8 17.4h3.8', 1.7)],
    'sky',
  ),
  chart: defineIconKind('teal', [
    iconRect(3, 12.6, 4.9, 8.4, 1.5, 'paper'),
    iconRect(9.55, 8, 4.9, 13, 1.5, 'secondary'),
    iconRect(16.1, 3, 4.9, 18, 1.5),
  ]),
  comment: defineIconKind('coral', [
    iconPath(
      'M5.4 3.6h13.2a2.6 2.6 0 0 1 2.6 2.6v7.6a2.6 2.6 0 0 1-2.6 2.6h-6.3l-4.8 4.3v-4.3H5.4a2.6 2.6 0 0 1-2.6-2.6V6.2a2.6 2.6 0 0 1 2.6-2.6Z',
      'accent',
    ),
    paperLine('M7.2 8.2h9.6M7.2 11.9h6'),
  ]),
  layers: defineIconKind('violet', [
    iconPath('m12 12.6 9.4 4.5-9.4 4.5-9.4-4.5Z', 'paper'),
    iconPath('m12 7.6 9.4 4.5-9.4 4.5-9.4-4.5Z', 'secondary'),
    iconPath('m12 2.5 9.4 4.5-9.4 4.5L2.6 7Z', 'accent'),
  ]),
  'magic-wand': defineIconKind(
    'violet',
    [
      ...outlinedBand('m4.4 19.6 8-8', 'accent', 2.4),
      iconPath('m15.4 2 2 4.6L22 8.6l-4.6 2-2 4.6-2-4.6-4.6-2 4.6-2Z', 'secondary'),
      iconCircle(5.8, 6, 1.7, 'paper', 'ink', 1.1),
      iconCircle(18.4, 18.4, 1.7, 'paper', 'ink', 1.1),
    ],
    'coral',
  ),
}
