import { defineIconKind, type IconPart, iconCircle, iconPath, inkLine } from '../icon-parts'
import { discPart } from './shared-drawings'

const dotEye = (cx: number, cy = 9.5) => iconCircle(cx, cy, 0.9, 'ink', 'none')
const dotEyes = [dotEye(8), dotEye(16)]
const openSmile = iconPath('M7 14h10c-1 5.5-9 5.5-10 0Z', 'paper')

const expressions = {
  happy: [inkLine('M6.8 9.5q1.6-2.5 3.2 0m4 0q1.6-2.5 3.2 0'), openSmile],
  wink: [dotEye(8), inkLine('m14 10 1.5-1 1.5 1'), openSmile],
  neutral: [...dotEyes, inkLine('M8 16h8')],
  strained: [...dotEyes, iconPath('M7.5 17c0-5.5 9-5.5 9 0Z', 'paper')],
  blank: dotEyes,
}

function faceParts(expression: keyof typeof expressions): IconPart[] {
  return [discPart, ...expressions[expression]]
}

export const faceIcons = {
  'face-happy': defineIconKind('primary', faceParts('happy')),
  'face-neutral': defineIconKind('amber', faceParts('neutral')),
  'face-strained': defineIconKind('coral', faceParts('strained')),
  'face-blank': defineIconKind('sky', faceParts('blank')),
  'face-wink': defineIconKind('amber', faceParts('wink')),
  'face-thinking': defineIconKind('coral', [
    iconCircle(12.4, 11, 9),
    dotEye(9.4, 9.2),
    dotEye(16, 9.6),
    inkLine('M7.8 6.4q1.5-1.4 3.2-.4M14.6 7h2.8M11.4 13.4l4 .8', 1.3),
    iconPath(
      'M4.6 15.4c0-1.8 2.6-1.8 2.7 0l.1 1.8 6.2-.3c1.8 0 1.9 2.4.1 2.5l-2.3.2c.4 1.9-.8 2.9-3 2.9-3.8 0-3.8-3.2-3.8-7.1Z',
      'paper',
      'ink',
      1.3,
    ),
  ]),
}
