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
import { discPart, pencilParts } from './shared-drawings'

const curvedArrow = [iconPath('M3 11.4c0-4.2 2.6-7 6.6-7h5V1.6l6 4.7-6 4.7V8.2H9.8c-2 0-3 1.1-3 3.2Z', 'accent')]
const circlingArrows = defineIconKind('cyan', [...curvedArrow, ...transformParts(curvedArrow, 'rotate(180 12 12)')])

export const actionIcons = {
  restart: defineIconKind(
    'sky',
    [...outlinedBand('M17.6 7.2A7.7 7.7 0 1 0 19 14.6', 'accent', 2.3), iconPath('M21.4 2.8v7.8h-7.8Z', 'secondary')],
    'teal',
  ),
  repeat: circlingArrows,
  superset: circlingArrows,
  swap: defineIconKind('cyan', [
    iconPath('M5 5.2h10V2l6.4 5-6.4 5V8.8H5Z', 'accent'),
    iconPath('M19 15.2H9V12l-6.4 5L9 22v-3.2h10Z', 'secondary'),
  ]),
  backspace: defineIconKind('coral', [
    iconPath('M8.6 4.6h10.2a2.6 2.6 0 0 1 2.6 2.6v9.6a2.6 2.6 0 0 1-2.6 2.6H8.6L2.4 12Z', 'accent'),
    paperLine('m11.2 9.3 5.4 5.4m0-5.4-5.4 5.4', 2.1),
  ]),
  'clear-input': defineIconKind('coral', [
    iconPath('m8.8 20.4-5.3-5.3a2 2 0 0 1 0-2.8L8 7.8l8.9 8.9-3.7 3.7Z', 'paper'),
    iconPath('m8 7.8 8.9 8.9 3.6-3.6a2 2 0 0 0 0-2.8l-6.1-6.1a2 2 0 0 0-2.8 0Z', 'accent'),
    inkLine('M9 20.4h11.6', 1.9),
  ]),
  play: defineIconKind('teal', [
    iconPath('M5.8 4.9c0-1.9 2-3 3.6-2l10.2 7c1.5 1 1.5 3.2 0 4.2l-10.2 7c-1.6 1-3.6-.1-3.6-2Z', 'accent'),
    paperLine('M9.3 7.3v6.2', 2),
  ]),
  'media-play': defineIconKind('teal', [discPart, iconPath('M9.2 7v10l8.2-5Z', 'paper', 'ink', 1.3)]),
  pause: defineIconKind('amber', [iconRect(4.6, 3.6, 5.6, 16.8, 2), iconRect(13.8, 3.6, 5.6, 16.8, 2)]),
  skip: defineIconKind('teal', [
    iconPath('M3.4 6c0-1.3 1.4-2 2.5-1.3l8.6 6c.9.6.9 2 0 2.6l-8.6 6c-1.1.7-2.5 0-2.5-1.3Z', 'accent'),
    iconRect(16.4, 4.2, 4.4, 15.6, 1.7, 'secondary'),
  ]),
  logout: defineIconKind('coral', [
    iconRect(3.4, 2.8, 11, 18.4, 2.2, 'paper'),
    iconPath('M9 10h6.6V6.8l6.2 5.2-6.2 5.2V14H9Z', 'accent'),
  ]),
  plus: defineIconKind('teal', [discPart, paperLine('M12 7.2v9.6M7.2 12h9.6', 2.4)]),
  close: defineIconKind('rose', [discPart, paperLine('m8.4 8.4 7.2 7.2m0-7.2-7.2 7.2', 2.4)]),
  copy: defineIconKind('violet', [
    iconRect(3.2, 2.6, 12.4, 14.4, 2.4, 'paper'),
    iconRect(8.4, 7, 12.4, 14.4, 2.4),
    paperLine('M12 12.2h5.2M12 16.2h3.4'),
  ]),
  edit: defineIconKind('coral', pencilParts),
  filter: defineIconKind('violet', [
    iconPath('M3.2 3.6h17.6c.7 0 1 .8.6 1.4l-6.6 8v5.4l-5.6 2.9V13L2.6 5c-.4-.6-.1-1.4.6-1.4Z', 'accent'),
    paperLine('M8 6.9h8'),
  ]),
  search: defineIconKind('sky', [
    ...outlinedBand('m15.6 15.6 4.5 4.5', 'secondary'),
    iconCircle(10.2, 10.2, 7.5),
    iconCircle(10.2, 10.2, 4.4, 'paper', 'ink', 1.2),
  ]),
  sliders: defineIconKind('teal', [
    ...outlinedStroke('M3.6 5.2h16.8M3.6 12h16.8M3.6 18.8h16.8'),
    iconCircle(15.6, 5.2, 2.9),
    iconCircle(8, 12, 2.9, 'secondary'),
    iconCircle(14, 18.8, 2.9),
  ]),
  trash: defineIconKind('coral', [
    iconRect(8.8, 2, 6.4, 4, 1.5, 'paper'),
    iconPath('M5.4 7.8h13.2l-1.1 11.9a2.2 2.2 0 0 1-2.2 2H8.7a2.2 2.2 0 0 1-2.2-2Z', 'accent'),
    paperLine('M9.9 11.6l.4 6M14.1 11.6l-.4 6', 1.8),
    iconRect(3.4, 4.8, 17.2, 3.4, 1.4, 'secondary'),
  ]),
}
