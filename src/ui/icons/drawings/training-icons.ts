/*
 * Draws the icons for training gear, effort and achievement, each a tone and a list of parts
 * painted from back to front. One dumbbell serves three kinds, told apart by tone or by a
 * rotation. Handles, ribbons and bars come early in their lists, so that the body painted after
 * them hides their ends.
 */
import {
  defineIconKind,
  iconCircle,
  iconPath,
  iconRect,
  inkLine,
  outlinedBand,
  outlinedStroke,
  paperLine,
  transformParts,
} from '../icon-parts'
import { starPart } from './shared-drawings'

/**
 * Mirrored about x 12 (the outer plates span 1.6 to 5.4 and 18.6 to 22.4), and each part is
 * centred on y 12. That is why `strength` can rotate it about (12, 12) without shifting it.
 */
const dumbbell = [
  iconRect(6.6, 10.4, 10.8, 3.2, 0.8, 'paper'),
  iconRect(1.6, 8.6, 3.8, 6.8, 1.3, 'secondary'),
  iconRect(18.6, 8.6, 3.8, 6.8, 1.3, 'secondary'),
  iconRect(4.8, 5.6, 4.2, 12.8, 1.5),
  iconRect(15, 5.6, 4.2, 12.8, 1.5),
]

/**
 * `dumbbell` and `equipment` share the very same parts, so their tones have to differ: a test
 * rejects two kinds with equal definitions. `strength` may be coral as well, because its transform
 * sets it apart. The star in `training-experience` is scaled by .56 and shifted by 5.28, which
 * puts its middle at 12 × .56 + 5.28 = 12, the medal's own axis.
 */
export const trainingIcons = {
  dumbbell: defineIconKind('coral', dumbbell),
  equipment: defineIconKind('violet', dumbbell),
  strength: defineIconKind('coral', transformParts(dumbbell, 'rotate(-24 12 12)')),
  'weight-plate': defineIconKind('violet', [
    iconCircle(12, 12, 9.6),
    inkLine('M9.6 6.4a6.1 6.1 0 0 1 4.8 0M18.05 12.7a6.1 6.1 0 0 1-2.4 4.2M8.35 16.9a6.1 6.1 0 0 1-2.4-4.2', 2.2),
    iconCircle(12, 12, 2.7, 'paper'),
  ]),
  weight: defineIconKind('amber', [
    ...outlinedBand('M8.4 10.4 7.2 6.6c-.5-1.7.6-3.2 2.3-3.2h5c1.7 0 2.8 1.5 2.3 3.2l-1.2 3.8', 'paper', 1.6),
    iconPath('M7.6 21.4a7.4 7.4 0 1 1 8.8 0Z', 'accent'),
    paperLine('M8 15.4a4 4 0 0 1 2.4-3.6'),
  ]),
  effort: defineIconKind('amber', [iconPath('M14 2 4.4 13.6h6.2L9.6 22l10-12h-6.4Z', 'accent')]),
  energy: defineIconKind('amber', [
    iconRect(9, 1.8, 6, 4, 1.2, 'paper'),
    iconRect(5.2, 4.6, 13.6, 17.4, 2.8),
    iconPath('m13.2 7.6-5 6.6h3.2l-.6 5 5-6.8h-3.2Z', 'paper', 'ink', 1.15),
  ]),
  'muscle-score': defineIconKind('orange', [
    iconPath(
      'M12.2 1.9c.4 3.2-1.2 4.9-3 6.9-1.8 2-4.4 3.6-4.4 6.9 0 3.6 3.1 6.2 7.2 6.2s7.2-2.6 7.2-6.3c0-2.7-1.4-4.7-2.7-6.1-.5 1.4-1.3 2.2-2.4 2.5 1.1-3.7.1-7.6-1.9-10.1Z',
      'accent',
    ),
    iconPath(
      'M11.7 13.4c0 1.7-2.4 2.5-2.4 4.5 0 1.4 1.2 2.3 2.6 2.3s2.6-.9 2.6-2.3c0-1.8-2-2.6-2.8-4.5Z',
      'paper',
      'none',
    ),
  ]),
  'training-experience': defineIconKind('violet', [
    iconPath('m7 13-2 8.8 3.6-1.2 2.4 1.8L12 15ZM17 13l2 8.8-3.6-1.2-2.4 1.8L12 15Z', 'paper', 'ink', 1.3),
    iconCircle(12, 9.6, 7.6),
    ...transformParts([starPart('secondary')], 'translate(5.28 2.7) scale(.56)'),
  ]),
  record: defineIconKind('amber', [
    ...outlinedStroke('M6 5.6H3.2c0 3.6 1.4 5.6 4.4 6.2M18 5.6h2.8c0 3.6-1.4 5.6-4.4 6.2'),
    iconRect(10.2, 14, 3.6, 5, 0, 'secondary'),
    iconPath('M6.4 2.8h11.2v6.8c0 3.5-2.3 6-5.6 6s-5.6-2.5-5.6-6Z', 'accent'),
    iconRect(7, 18.2, 10, 3.4, 1.2, 'paper'),
    paperLine('M9.5 5.8v3.8'),
  ]),
}
