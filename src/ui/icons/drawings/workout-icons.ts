/*
 * Draws the icons for running, planning and saving workouts. Two building blocks carry much of the
 * table: a tilted sheet that takes a badge at its lower right, and a stopwatch whose dial depends
 * on the variant. Both are made of plain parts, so a kind simply lists them in painting order.
 */
import {
  defineIconKind,
  type IconPart,
  iconCircle,
  iconPath,
  iconRect,
  inkLine,
  outlinedStroke,
  paperLine,
  transformParts,
} from '../icon-parts'
import { calendarParts, pencilParts } from './shared-drawings'

/**
 * Both parts get the same rotation about the same point, so the lines stay fixed to the sheet.
 */
const tiltedSheet = transformParts(
  [iconRect(3.4, 2.9, 12.4, 17.6, 2.2, 'paper'), inkLine('M6.6 7.2h6M6.6 10.7h6M6.6 14.2h2.6')],
  'rotate(-7 9.7 12)',
)

/**
 * Four marks around the dial's centre (12, 13.65), each half a unit long and pointing inwards.
 * Move the dial and these, `hands` and `tick` must move too.
 */
const hourMarks = 'M12 8.8v.5M16.9 13.65h-.5M7.1 13.65h.5M12 18.45v-.5'
/**
 * One stroke through the centre: 3.2 straight up, then a shorter hand to the lower right.
 */
const hands = 'M12 10.45v3.2l2.35 1.4'
const tick = 'm8.7 13.8 2.1 2.15 4.5-4.7'
const colouredDial = iconCircle(12, 13.65, 6.15, 'accent', 'paper', 1.1)

/**
 * On the coloured dial, `hands` and `tick` are drawn twice, ink first and narrower paper over it:
 * 3 under 1.65 leaves a rim of .675 on either side.
 */
const dials = {
  rest: [colouredDial, paperLine(hourMarks, 1.1), inkLine(hands, 3), paperLine(hands, 1.65)],
  duration: [iconCircle(12, 13.65, 6.15, 'paper', 'ink', 1.1), inkLine(hourMarks, 1.1), inkLine(hands, 1.65)],
  complete: [colouredDial, inkLine(tick, 3.2), paperLine(tick, 2)],
}

/**
 * The case comes after the stem and hides its lower end: the stem reaches y 7.1, but the case
 * begins at 14 - 8.25 = 5.75. The dial has to come last, or the case would cover it.
 */
function stopwatchParts(variant: keyof typeof dials): IconPart[] {
  return [
    iconPath('m17.3 6.3 1.5-1.5 2 2-1.5 1.5M10.25 4.1h3.5v3h-3.5Z', 'secondary'),
    iconRect(8.25, 1.7, 7.5, 3, 1.1, 'secondary'),
    iconCircle(12, 14, 8.25),
    ...dials[variant],
  ]
}

/**
 * `exercise-add` and `workout-later` place the same disc at (16.8, 16.6), and the plus is centred
 * on it: 13.9 + 5.4 / 2 = 16.6.
 */
export const workoutIcons = {
  'rest-timer': defineIconKind('red', stopwatchParts('rest')),
  'rest-complete': defineIconKind('primary', stopwatchParts('complete')),
  'workout-duration': defineIconKind('primary', stopwatchParts('duration')),
  'exercise-add': defineIconKind(
    'teal',
    [...tiltedSheet, iconCircle(16.8, 16.6, 5.4), paperLine('M16.8 13.9v5.4M14.1 16.6h5.4', 2)],
    'teal',
  ),
  'workout-continue': defineIconKind(
    'teal',
    [
      ...tiltedSheet,
      iconPath('M12.8 11.8c0-1 1-1.5 1.8-1l7.2 4.7c.8.5.8 1.6 0 2.1l-7.2 4.7c-.8.5-1.8 0-1.8-1Z', 'accent'),
    ],
    'teal',
  ),
  'workout-later': defineIconKind(
    'amber',
    [...tiltedSheet, iconCircle(16.8, 16.6, 5.4), inkLine('M16.8 13.9v2.9l1.9 1.2', 1.6)],
    'teal',
  ),
  'workout-customize': defineIconKind(
    'coral',
    [
      iconRect(2.6, 5.4, 15.4, 16, 2.4, 'paper'),
      inkLine('M5.8 17.4h9M5.8 10h2.6'),
      iconCircle(11.6, 17.4, 2, 'secondary', 'ink', 1.2),
      ...transformParts(pencilParts, 'translate(7 -1) scale(.75)'),
    ],
    'teal',
  ),
  'workout-finish': defineIconKind('emerald', [
    iconPath('M5.6 3.6c5-2 8.2 2 15 .2v10.4c-6.8 1.8-10-2.2-15-.2Z', 'accent'),
    ...outlinedStroke('M4.8 3v18.2'),
    paperLine('m9.7 8.8 2.4 2.3 4.4-4.2', 2.1),
  ]),
  'previous-workout': defineIconKind('coral', [
    ...calendarParts,
    iconPath('m6.2 15.4 4.6-3.8v2.4h6.6v2.8h-6.6v2.4Z', 'secondary', 'ink', 1.15),
  ]),
  program: defineIconKind('emerald', [
    iconRect(3.4, 3.4, 17.2, 18.2, 2.8),
    iconPath('M6.2 6.4h11.6v12.4H6.2Z', 'paper', 'ink', 1.1),
    iconRect(8.4, 1.9, 7.2, 4, 1.3, 'secondary'),
    inkLine('m8.2 10.4 1 1 1.7-2M8.2 15.1l1 1 1.7-2M13 10.6h2.6M13 15.3h2.6', 1.3),
  ]),
  'saved-workout': defineIconKind('cyan', [
    iconRect(3.6, 3, 14.6, 18, 2.6, 'paper'),
    inkLine('M6.6 8.4h3.2M6.6 12.2h3.2M6.6 16.4h7.6'),
    iconPath('M12.9 2.4h7.4v11.4l-3.7-2.7-3.7 2.7Z', 'accent'),
  ]),
}
