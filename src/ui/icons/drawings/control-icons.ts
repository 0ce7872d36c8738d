import {
  controlIcon,
  defineIconKind,
  type IconKindDefinition,
  iconCircle,
  iconPath,
  transformParts,
} from '../icon-parts'

const arrow = [iconPath('M3 10h11V5l7 7-7 7v-5H3Z', 'accent')]

const emptyRing: IconKindDefinition = {
  ...defineIconKind('primary', [iconCircle(12, 12, 9.5, 'none', 'accent', 2)]),
  control: true,
}

export const controlIcons = {
  'arrow-right': defineIconKind('teal', arrow),
  'arrow-left': defineIconKind('teal', transformParts(arrow, 'rotate(180 12 12)')),
  'arrow-up': defineIconKind('teal', transformParts(arrow, 'rotate(-90 12 12)')),
  'arrow-down': defineIconKind('teal', transformParts(arrow, 'rotate(90 12 12)')),
  'chevron-right': controlIcon('m9 5 7 7-7 7'),
  'chevron-left': controlIcon('m15 5-7 7 7 7'),
  'chevron-up': controlIcon('m5 15 7-7 7 7'),
  'chevron-down': controlIcon('m5 9 7 7 7-7'),
  add: controlIcon('M12 4.5v15M4.5 12h15'),
  minus: controlIcon('M4.5 12h15'),
  tick: controlIcon('m4.5 12.8 5 5L19.5 7'),
  dismiss: controlIcon('m5.5 5.5 13 13m0-13-13 13'),
  'check-double': controlIcon('m2 12.8 4.6 4.7L15.5 7.6m-3.4 8.9 1 1L22 7.6'),
  more: defineIconKind(
    'primary',
    [5, 12, 19].map((cy) => iconCircle(12, cy, 1.8, 'accent', 'none')),
  ),
  dot: defineIconKind('primary', [iconCircle(12, 12, 5, 'accent', 'none')]),
  'circle-empty': emptyRing,
  spinner: defineIconKind('primary', [
    iconCircle(12, 12, 9, 'none', 'paper', 2.5),
    iconPath('M12 3a9 9 0 0 1 9 9', 'none', 'accent', 3),
  ]),
  'trend-up': controlIcon('m3.5 17 6-6 4 4 7-8m-5.2 0h5.2v5.2'),
  'trend-down': controlIcon('m3.5 7 6 6 4-4 7 8m-5.2 0h5.2v-5.2'),
  move: controlIcon(
    'M12 2.5v19M2.5 12h19M9.3 5.2 12 2.5l2.7 2.7M9.3 18.8l2.7 2.7 2.7-2.7M5.2 9.3 2.5 12l2.7 2.7M18.8 9.3l2.7 2.7-2.7 2.7',
  ),
}
