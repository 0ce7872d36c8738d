import {
  defineIconKind,
  iconCircle,
  iconPath,
  iconRect,
  inkLine,
  outlinedBand,
  paperLine,
  transformParts,
} from '../icon-parts'
import { calendarParts, starPart } from './shared-drawings'

const flexedArm = [
  iconPath(
    'M2.6 19c-.5-4.4.8-9.4 3.2-13.2C6.8 4.2 9 2.6 11 2.8c1.7.2 2.6 2 2 3.4-.5 1.2-1.9 1.6-3.4 1.4l.3 5c1.7-2.5 4.7-3.6 7.3-2.8 3.1 1 4.9 4 4.2 7-.6 2.7-3.5 4.1-7 4.3-3.9.2-8.2-.2-11.8-2.1Z',
    'accent',
  ),
  inkLine('M9.9 12.6c.1 1-.2 2-.8 2.8'),
]

export const bodyIcons = {
  person: defineIconKind('violet', [
    iconPath('M3.6 20.8c.3-4.8 3.7-7.4 8.4-7.4s8.1 2.6 8.4 7.4Z', 'accent'),
    iconCircle(12, 7.4, 4.7, 'paper'),
  ]),
  anonymous: defineIconKind('violet', [
    iconPath('M5.8 10 7.4 4c.3-1 1.2-1.4 2.2-1.1 1.6.5 3.2.5 4.8 0 1-.3 1.9.1 2.2 1.1l1.6 6Z', 'accent'),
    iconRect(2, 9, 20, 3.2, 1.6),
    inkLine('M10 17.4q2-1.2 4 0'),
    iconCircle(7, 18, 3.3, 'paper'),
    iconCircle(17, 18, 3.3, 'paper'),
  ]),
  bodyweight: defineIconKind('teal', [
    iconRect(2.9, 3.2, 18.2, 17.8, 4),
    iconPath('M6.4 12.2a5.6 5.6 0 0 1 11.2 0Z', 'paper'),
    inkLine('m12 11.8 1.7-2.5', 1.6),
    paperLine('M8.6 16.6h6.8', 2),
  ]),
  measurements: defineIconKind('rose', [
    iconPath('M9.4 11.6H22v7.6H9.4Z', 'paper'),
    inkLine('M13.4 19v-2.6M16.2 19v-3.6M19 19v-2.6', 1.2),
    iconPath('M2 8v7.2c0 2.4 3.4 4 7.4 4h1.2v-7.4Z', 'accent'),
    iconPath('M2 8c0-5.4 15.4-5.4 15.4 0S2 13.4 2 8Z', 'accent'),
    iconPath('M6.8 8c0-2 5.8-2 5.8 0s-5.8 2-5.8 0Z', 'paper', 'ink', 1.2),
  ]),
  'birth-year': defineIconKind('coral', [
    ...calendarParts,
    ...transformParts([starPart('secondary')], 'translate(3.9 6.9) scale(.68)'),
  ]),
  injuries: defineIconKind(
    'amber',
    transformParts(
      [
        iconRect(0.8, 7.4, 22.4, 9.2, 4.6),
        iconRect(7.8, 7.4, 8.4, 9.2, 0, 'paper'),
        inkLine('M10.6 10.6h.01m2.8 0h.01m0 2.8h.01m-2.8 0h.01', 1.4),
      ],
      'rotate(-45 12 12)',
    ),
  ),
  cardio: defineIconKind(
    'teal',
    [
      iconPath(
        'M12 20.6C5.3 16.4 2.6 12.7 2.6 8.9a4.9 4.9 0 0 1 9.4-2 4.9 4.9 0 0 1 9.4 2c0 3.8-2.7 7.5-9.4 11.7Z',
        'accent',
      ),
      paperLine('M5.6 11.8h3l1.7-3 2.7 5.8 1.5-2.8h3.2'),
      iconCircle(19, 11.8, 2.2, 'secondary', 'ink', 1.2),
    ],
    'coral',
  ),
  'free-workout': defineIconKind('coral', [...flexedArm, paperLine('M14.4 13.2c1.4-.6 2.9 0 3.6 1.2', 1.7)]),
  'muscle-recovery': defineIconKind('coral', [
    ...flexedArm,
    iconPath('m12.6 10.2 5.4-.4 1.2 10.2-5.4 1.2Z', 'paper'),
    inkLine('m13.2 14.4 5-1.4', 1.2),
    inkLine('m13.6 17.8 5-1.4', 1.2),
  ]),
  'muscle-focus': defineIconKind('coral', [
    ...outlinedBand('M2.4 6.4v-4h4M17.6 2.4h4v4M21.6 17.6v4h-4M6.4 21.6h-4v-4', 'secondary', 1.5),
    ...transformParts(flexedArm, 'translate(3.9 3.6) scale(.69)'),
  ]),
  'muscle-map-lab': defineIconKind('violet', [
    iconPath('M9.2 4h5.6v5.2l5.7 9a2.1 2.1 0 0 1-1.8 3.2H5.3a2.1 2.1 0 0 1-1.8-3.2l5.7-9Z', 'paper'),
    iconPath('M6.4 13.6h11.2l2.9 4.6a2.1 2.1 0 0 1-1.8 3.2H5.3a2.1 2.1 0 0 1-1.8-3.2Z', 'accent'),
    iconRect(7.6, 2.2, 8.8, 3, 1.3, 'secondary'),
    paperLine('M10 18h.01M14 17h.01', 2.2),
  ]),
  'muscle-mask-editor': defineIconKind(
    'violet',
    [
      iconPath('m5 7.4 12.4-2.8 2 13.4-13 1.2Z', 'accent'),
      iconRect(2.6, 5, 4.8, 4.8, 1, 'paper'),
      iconRect(4, 16.8, 4.8, 4.8, 1, 'paper'),
      iconRect(17, 15.6, 4.8, 4.8, 1, 'paper'),
      iconCircle(17.4, 5, 3, 'secondary'),
    ],
    'coral',
  ),
}
