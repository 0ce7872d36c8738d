/*
 * Builds people who face the viewer as flat SVG markup. A person brings the shirt colour, a trunk
 * path and a head; a pose brings two angles and a kind of hand. Each pose becomes two bones that
 * start from one fixed shoulder point, and the result is layered with legs, clothes and head
 * inside a group that sets the outline width. Both arms come from the same code, the second one
 * mirrored.
 */
import { bareHead, coachHead, face, faceColours, neckAndCollar } from '../../brand/coach-portrait'
import { palette } from '../figure/palette'
import { type Sketch, shape, stroke, tones, transformed } from './pen'

/** How an arm is held, in degrees: 0 hangs, 90 points sideways, 180 up. */
export interface ArmPose {
  upper: number
  /**
   * Measured from the vertical as well, not from the upper arm, so changing `upper` moves the
   * elbow but does not turn the forearm.
   */
  lower: number
  hand: 'open' | 'fist'
}

export interface Person {
  shirt: string
  trunk: string
  head: Sketch
  hairBehind?: string
}

const { skin } = faceColours
const outline = 2.1

type Line = readonly [path: string, width: number, transform?: string]

/** Thick lines that melt into one form with one outline. */
function melted(fill: string, ...lines: readonly Line[]): string {
  // The ink of the whole set goes down before any fill. A line of width 11 gets ink 15.2 wide, so
  // 2.1 shows on either side, while the fills hide the ink where lines meet. Inking and filling
  // line by line would leave an edge across the elbow.
  const drawn = (extraWidth: number, colour: string) =>
    lines.map(([path, width, transform = '']) => transformed(transform, stroke(path, width + extraWidth, colour)))
  return [...drawn(2 * outline, palette.ink), ...drawn(0, fill)].join('')
}

/** They stand on their wrists. */
const hands: Record<ArmPose['hand'], { lines: readonly Line[]; fingers: string }> = {
  open: {
    lines: [
      ['M0 1v-7', 10],
      ['M-3.5-8L-8.5-16.5', 4],
      ['M-1.2-8L-3-20', 4],
      ['M1.5-8L3.2-19.6', 4],
      ['M3.8-8L9-16', 4],
      ['M3-1L11.5-5.5', 4.2],
    ],
    fingers: '',
  },
  fist: {
    lines: [['M-2.5-3h5v-4h-5Z', 9]],
    fingers: stroke('M-3.2-11.5v3.6M.4-11.5v3.6M4-11.5v3.6M7-4.8h-6.6q-2.4 1.6 0 3.2h3', 1.7),
  },
}

function arm({ upper, lower, hand }: ArmPose, shirt: string): string {
  const bone = (angle: number, length: number) => {
    const radians = (angle * Math.PI) / 180
    return [-Math.sin(radians) * length, Math.cos(radians) * length] as const
  }
  const [x, y] = bone(upper, 24)
  // With `onHip`, 28 and -55, the elbow lands near (15.7, 102.2) and the wrist near (32.1, 113.7):
  // the negative angle brings the forearm back towards the body.
  const [handX, handY] = bone(lower, 20)
  // Hands are drawn upright above their wrist, so a forearm at 0, which hangs, needs the half turn
  // to point the fingers down.
  const wrist = `translate(${27 + x + handX} ${81 + y + handY}) rotate(${lower + 180})`
  const { lines, fingers } = hands[hand]
  return [
    melted(
      skin,
      [`M27 81l${x} ${y}`, 11],
      [`M${27 + x} ${81 + y}l${handX} ${handY}`, 9],
      ...lines.map(([path, width]): Line => [path, width, wrist]),
    ),
    transformed(wrist, fingers),
    melted(shirt, [`M27 81l${x / 2} ${y / 2}`, 14]),
  ].join('')
}

export const waving = (lower: number): ArmPose => ({ upper: 119, lower, hand: 'open' })
export const onHip: ArmPose = { upper: 28, lower: -55, hand: 'fist' }
export const flexed = (lower: number): ArmPose => ({ upper: 100, lower, hand: 'fist' })

/**
 * Somebody who faces us, drawn as the coach's portrait is and in its measures: the middle is at 48, the top of the hair
 * at 8 and the belt at 138. The legs go on below any edge.
 */
export function personSketch({ shirt, trunk, head, hairBehind = '' }: Person, left: ArmPose, right = left): Sketch {
  // The order is the painting order. The trunk follows the arms to cover their inner ends, and the
  // mirror maps x to 96 - x, which puts the second shoulder at 69.
  const person = [
    hairBehind,
    melted(skin, ['M35 160v200M61 160v200', 15]),
    shape('M25 136h46l3 40H51l-3-14-3 14H22Z', palette.shorts),
    arm(left, shirt),
    transformed('matrix(-1 0 0 1 96 0)', arm(right, shirt)),
    shape(trunk, shirt),
    ...neckAndCollar,
    ...head,
  ]
  return [`<g stroke-width="${outline}">${person.join('')}</g>`]
}

const straightTrunk = 'M37 67c-9 2-16 5-17 15 1 12 5 22 5 32v24h46v-24c0-10 4-20 5-32-1-10-8-13-17-15Z'
const waistedTrunk =
  'M38 67c-8 2-15 5-16 14 1 10 6 20 7 30 0 9-3 15-4 27h46c-1-12-4-18-4-27 1-10 6-20 7-30-1-9-8-12-16-14Z'
const forehead = shape('M29 40V22h38v18', faceColours.skin)

export const tovi: Person = { shirt: tones.teal, trunk: straightTrunk, head: coachHead }

export const man: Person = {
  shirt: tones.coral,
  trunk: straightTrunk,
  head: [
    ...bareHead,
    forehead,
    shape(
      'M28 35c-5-15 2-25 13-24 8-5 26-2 28 10 1 5 0 10-1 14-2-4-3-7-4-10-9 3-21 2-28-2-4 3-6 7-8 12Z',
      palette.hair,
    ),
    ...face,
  ],
}

export const woman: Person = {
  shirt: tones.teal,
  trunk: waistedTrunk,
  hairBehind: shape('M62 16c16-8 26 4 22 20-2 9 0 14 4 18-12 3-20-4-19-16Z', palette.hair),
  head: [
    ...bareHead,
    forehead,
    shape('M28 37c-5-18 5-29 20-29s25 11 20 29c-3-6-6-10-12-13-6 4-15 6-22 5-3 2-4 4-6 8Z', palette.hair),
    ...face,
  ],
}
