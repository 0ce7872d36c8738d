/*
 * Draws signs and states, such as check, warning, sound and help, as parts painted from back to
 * front. Many start from a shared disc, star or pencil and put a glyph on top. Glyphs on the amber
 * discs are ink, while those on the emerald and red ones are paper. Helpers that return several
 * parts are spread into the list, whereas `speaker` and `discPart` are single parts and go in as
 * they are.
 */
import type { IconSlot } from '../icon-colours'
import {
  defineIconKind,
  type IconKindDefinition,
  iconCircle,
  iconPath,
  iconRect,
  inkLine,
  outlinedBand,
  outlinedStroke,
  paperLine,
  transformParts,
} from '../icon-parts'
import { discPart, pencilParts, starOutline, starPart } from './shared-drawings'

/**
 * Its right edge is at x 11.8, which leaves the space from about 15 on for the waves of `sound-on`
 * or the cross of `sound-off`.
 */
const speaker = iconPath('M2.4 9h3.8l5.6-4.8v15.6L6.2 15H2.4Z', 'accent')

/** A disc with a hard shadow, for a glyph to stand on. */
const badgeParts = (face: IconSlot) => [iconCircle(12.5, 13, 9.7, 'ink', 'none'), iconCircle(11.5, 11.5, 9.7, face)]

/** Hollow: filled with paper, it would look chosen in the dark theme. */
const emptyStar: IconKindDefinition = {
  ...defineIconKind('amber', [iconPath(starOutline, 'none', 'accent')]),
  control: true,
}

/**
 * Shared parts are shrunk with a transform that scales first and then shifts. For the pencil in
 * `registration-mode` the grid's centre 12 becomes 12 × .76 + 2.6 = 11.72, close to the badge
 * face's centre at 11.5. The small star of `onboarding-complete` lands around (17.08, 7.08) in the
 * same way. Strokes shrink along with the shape. Lines beside a body, such as the sound waves, go
 * through `outlinedStroke` or `outlinedBand`: the cross of `sound-off` is 1.7 wide over ink of
 * 4.2, a rim of 1.25 on either side.
 */
export const signIcons = {
  check: defineIconKind('emerald', [discPart, paperLine('m7.5 12.3 3 3.1 6.1-6.7', 2.2)]),
  alert: defineIconKind('red', [discPart, paperLine('M12 6v7', 2.5), iconCircle(12, 17, 1.3, 'paper', 'none')]),
  warning: defineIconKind('amber', [
    iconPath(
      'M10.1 3.9 2.4 17.4a2.2 2.2 0 0 0 1.9 3.3h15.4a2.2 2.2 0 0 0 1.9-3.3L13.9 3.9a2.2 2.2 0 0 0-3.8 0Z',
      'accent',
    ),
    inkLine('M12 9v4.6', 2.3),
    iconCircle(12, 17.2, 1.25, 'ink', 'none'),
  ]),
  info: defineIconKind('amber', [discPart, inkLine('M12 11.2V17', 2.4), iconCircle(12, 7.4, 1.35, 'ink', 'none')]),
  help: defineIconKind('amber', [
    discPart,
    inkLine('M9.2 9.4c.1-1.7 1.4-2.7 2.9-2.7 1.7 0 2.9 1 2.9 2.5 0 2-2.8 2.1-2.8 4.2', 2.1),
    iconCircle(12.1, 17, 1.3, 'ink', 'none'),
  ]),
  'live-mode': defineIconKind('amber', [
    ...badgeParts('accent'),
    inkLine('M4.9 12h3l1.8-4.6 3.2 8.4 1.9-3.8h3.3', 1.9),
  ]),
  'registration-mode': defineIconKind('coral', [
    ...badgeParts('secondary'),
    ...transformParts(pencilParts, 'translate(2.6 2.6) scale(.76)'),
  ]),
  star: defineIconKind('amber', [starPart('accent')]),
  'star-empty': emptyStar,
  'sound-on': defineIconKind('sky', [
    speaker,
    ...outlinedStroke('M15.2 9.6c1 1.4 1 3.4 0 4.8M18.8 6c3.2 3.4 3.2 8.6 0 12'),
  ]),
  'sound-off': defineIconKind('sky', [speaker, ...outlinedBand('m16 9.4 5.2 5.2m0-5.2L16 14.6', 'secondary', 1.7)]),
  wifi: defineIconKind('sky', [
    ...outlinedBand('M3 8.4a13.4 13.4 0 0 1 18 0M6.9 13.4a7.6 7.6 0 0 1 10.2 0', 'accent'),
    iconCircle(12, 18.6, 2.5, 'secondary'),
  ]),
  language: defineIconKind(
    'sky',
    [
      discPart,
      iconPath('M12 2.5c-5.8 5-5.8 14 0 19 5.8-5 5.8-14 0-19Z', 'secondary', 'ink', 1.3),
      inkLine('M3.2 8.8h17.6M3.2 15.2h17.6', 1.3),
    ],
    'teal',
  ),
  history: defineIconKind(
    'sky',
    [
      iconCircle(12.8, 12, 9.3),
      iconCircle(12.8, 12, 5.9, 'paper', 'ink', 1.2),
      inkLine('M12.8 8.8V12l2.4 1.6', 1.65),
      iconPath('M1.1 9.4h8L5.1 15Z', 'secondary', 'ink', 1.3),
    ],
    'teal',
  ),
  privacy: defineIconKind('violet', [
    iconPath(
      'M12 2.2c2.4 1.7 5.2 2.6 8.4 2.8v6.4c0 5-3.2 8.5-8.4 10.4-5.2-1.9-8.4-5.4-8.4-10.4V5c3.2-.2 6-1.1 8.4-2.8Z',
      'accent',
    ),
    iconPath('M10.5 12.2a2.9 2.9 0 1 1 3 0l.8 4.4H9.7Z', 'paper', 'ink', 1.2),
  ]),
  'medical-advice': defineIconKind('teal', [
    iconRect(8, 2.8, 8, 6, 1.8, 'secondary'),
    iconRect(2.4, 6.4, 19.2, 14.6, 3),
    paperLine('M12 10.2v7M8.5 13.7h7', 2.8),
  ]),
  'onboarding-complete': defineIconKind('coral', [
    iconPath('M7.8 8.4 2.6 21.4l13-5.2Z', 'accent'),
    paperLine('m7 13.8 3.2 3.2'),
    iconPath('M7.8 8.4c2.2-2 9.8 5.6 7.8 7.8-2.4 1-8.8-5.4-7.8-7.8Z', 'paper'),
    ...transformParts([starPart('secondary')], 'translate(10.6 .6) scale(.54)'),
    iconCircle(8.4, 3.6, 1.7, 'accent', 'ink', 1.1),
    iconCircle(20.4, 15.6, 1.7, 'accent', 'ink', 1.1),
  ]),
}
