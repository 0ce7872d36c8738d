/*
 * Draws three films that show how to load and use a gym machine. Each turns the second into a
 * share from 0 to 1, and that one share moves both the lifter and the machine, so the hands and
 * the weights stay in step. The pictures beside the machine show the load, and the diary gets its
 * line once the repetitions are over.
 */
import { oval, type Sketch, sketchAt, slab, stroke, tones, transformed } from '../artwork/pen'
import { tick } from '../artwork/symbol-sketches'
import { sceneOf } from '../exercise-drawing'
import { backrest, seat, stand } from '../figure/furniture'
import { handleBar, levers, roller } from '../figure/machines'
import { palette } from '../figure/palette'
import type { Prop, Scene } from '../figure/scene'
import { ball, disc, frame, line } from '../figure/shapes'
import { atDepth, between, moved, type Place, type Point, rightward } from '../figure/space'
import { bothHands } from '../figure/weights'
import { coachAt, type Film, type Key, shareAt, shot, valueAt } from './film'
import { numeral } from './numerals'
import { stackCloseUp, workingStack } from './weight-stack'

const machineAt = (x: number, scene: Scene, position: number) =>
  coachAt(scene, { x, y: 530, scale: 2, position, isFixed: true })

/** The diary's line for the set. */
function logged(weight: number, isDone: boolean): Sketch {
  const line = isDone ? [numeral(weight, 38, 31, 26), transformed('translate(-38 -27) scale(1.6)', tick(66, 43))] : []
  return [
    slab(4, 14, 92, 58, palette.wood, 7),
    slab(10, 22, 80, 44, palette.paper, 3),
    slab(36, 7, 28, 14, palette.steel, 4),
    ...line,
  ]
}

/**
 * Two repetitions in 3.2 seconds. A start of 0.5 ends at 3.7, just before the cable film logs its
 * set at 4.
 */
const repetitions = (start: number): Key[] => [
  [start, 0],
  [start + 0.8, 1],
  [start + 1.6, 0],
  [start + 2.4, 1],
  [start + 3.2, 0],
]

const pulley: Place = [10, 192]

/**
 * `pinned` counts plates from the top, starting at zero, so 3 is the plate marked 40, the weight
 * that the film logs. The cable is drawn to the hands of the current pose, while the stack rises
 * by up to 50 with the same share.
 */
function cableMachine(pinned: number, share: number): Scene {
  const props: Prop[] = [
    seat,
    stand([34, 64]),
    roller([30, 66]),
    workingStack(72, 198, pinned, 50 * share),
    frame([72, 192], pulley),
    (body) => line(pulley, bothHands(body)),
    { ...ball(pulley, 4, palette.darkSteel), lift: 6 },
    handleBar(58),
  ]
  return { ...sceneOf('cable_lat_pulldown'), props, view: [-24, 6] }
}

const pulls = repetitions(0.5)

export const cableMachineFilm: Film = {
  seconds: 5.4,
  posterAt: 5,
  frameAt(second) {
    const share = valueAt(pulls, second)
    return shot(
      tones.sky,
      machineAt(124, cableMachine(3, share), share),
      sketchAt(stackCloseUp(3, 34 * share), 322, 100, 170),
      sketchAt(logged(40, second >= 4), 318, 365, 170),
    )
  },
}

function chestPress(pinned: number, share: number): Scene {
  const props: Prop[] = [
    seat,
    backrest(-8),
    workingStack(-42, 150, pinned, 26 * share),
    frame([-42, 150], [20, 156]),
    levers([20, 156, 30]),
  ]
  return { ...sceneOf('lever_chest_press'), props }
}

const presses = repetitions(2.4)

export const pinLoadedMachineFilm: Film = {
  seconds: 7,
  posterAt: 6.5,
  frameAt(second) {
    const share = valueAt(presses, second)
    // Glides from plate 0 to plate 2 between 0.5 and 1.5. The close-up takes the fraction and
    // shows the pin pulled out between plates, but the machine needs a whole plate and gets it
    // rounded. The presses start at 2.4, when the pin has long been in.
    const pin = 2 * shareAt(second, 0.5, 1.5)
    return shot(
      tones.violet,
      machineAt(165, { ...chestPress(Math.round(pin), share), vacant: second < 2 }, share),
      sketchAt(stackCloseUp(pin, 26 * share), 322, 100, 170),
      sketchAt(logged(30, second >= 5.8), 318, 365, 170),
    )
  },
}

/**
 * Its depth of 34 is used for both arms, with the sign of the side.
 */
const pivot: Point = [58, 160, 34]

/** On the arm at that side of the machine, or still `away` from it. */
function plateOn(side: 1 | -1, away: number): Prop {
  return ({ left, right }) => {
    // Lies on the line between the pivot of that side and the hand on that side, so the plate
    // swings with the lever during the press.
    const arm = between(atDepth(pivot, side * pivot[2]), (side > 0 ? right : left).grip, 0.2)
    // The offset points outwards on either side. With 50 still to go the plate is 58 out, and it
    // comes to rest at 8.
    const plate = disc(moved(arm, rightward, side * (8 + away)), rightward, 15, 6, palette.weight, palette.weightRim)
    return { ...plate, lift: 14 * side }
  }
}

const platePress = (plates: readonly Prop[]): Scene => ({
  ...sceneOf('leverage_chest_press'),
  props: [seat, backrest(-8), stand([-34, 160]), frame([-34, 160], [58, 160]), levers(pivot), ...plates],
})

/** When each plate comes into sight, and when it is on its arm. */
const platesOn = [
  { side: -1, from: 0.5, to: 1.2 },
  { side: 1, from: 1.5, to: 2.2 },
] as const

/**
 * Two plates of 20 make the 40 that is logged. A plate that isn't on yet is a dashed outline.
 */
function plateSum(plates: number): Sketch {
  const plate = (x: number, isOn: boolean) =>
    isOn
      ? oval(x, 50, 21, palette.weight) + numeral(20, x, 42, 16)
      : `<g stroke-dasharray="5 5">${oval(x, 50, 21, '#ffffff80')}</g>`
  return [plate(21, plates > 0), stroke('M50 45v10M45 50h10', 3), plate(79, plates > 1)]
}

const platePresses = repetitions(3)

export const plateLoadedMachineFilm: Film = {
  seconds: 7.6,
  posterAt: 7.2,
  frameAt(second) {
    const share = valueAt(platePresses, second)
    // A plate is left out before its `from`, then slides in. The first is still 25 away at 0.85,
    // halfway between 0.5 and 1.2.
    const plates = platesOn
      .filter(({ from }) => second >= from)
      .map(({ side, from, to }) => plateOn(side, 50 - 50 * shareAt(second, from, to)))
    // Counts by `to`, not `from`, so the sum changes when a plate has arrived and not when it
    // appears.
    const sum = plateSum(platesOn.filter(({ to }) => second >= to).length)
    return shot(
      tones.teal,
      machineAt(146, { ...platePress(plates), vacant: second < 2.6 }, share),
      sketchAt(sum, 318, 185, 170),
      sketchAt(logged(40, second >= 6.4), 318, 365, 170),
    )
  },
}
