import { dottedGround, floorFrom, type Sketch, sheet, sketchAt, slab, tones } from '../artwork/pen'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import { barbell, onBack } from '../figure/weights'
import { coachAt, type Film, shareAt } from './film'

interface Day {
  start: number
  tone: string
  /** When the lifter goes down, stands at the lowest point and is up again. */
  squat: readonly [number, number, number]
  lifted: number
}

const firstDay: Day = { start: 0, tone: tones.sky, squat: [0.7, 1.4, 2.1], lifted: 40 }
/** The second day is lighter than planned, and the plan goes on from there. */
const days = [
  firstDay,
  { start: 2.6, tone: tones.violet, squat: [3.1, 4, 4.9], lifted: 24 },
  { start: 6, tone: tones.amber, squat: [6.5, 7.2, 7.9], lifted: 38 },
] as const satisfies Day[]

const planned = [40, 54, 68, 82]
const adapted = [40, 54, 38, 52]

function planChart(second: number): Sketch {
  const column = (day: number, height: number, fill: string) => slab(12 + day * 20, 116 - height, 16, height, fill, 3)
  const share = shareAt(second, 5.1, 5.7)
  const plan = planned.map((height, day) => column(day, height + ((adapted[day] ?? 0) - height) * share, '#fff'))
  const done = days.map(({ squat: [, lowest, end], lifted }, day) =>
    second > lowest ? column(day, lifted * shareAt(second, lowest, end), tones.emerald) : '',
  )
  return [slab(4, 20, 92, 104, palette.paper, 6), `<g stroke-dasharray="4 4">${plan.join('')}</g>`, ...done]
}

export const philosophy: Film = {
  seconds: 8.6,
  posterAt: 5.8,
  frameAt(second) {
    const { tone, squat, lifted } = days.findLast(({ start }) => start <= second) ?? firstDay
    const [start, lowest, end] = squat
    const scene = { ...sceneOf('barbell_squat'), props: [barbell(10 + lifted / 4, onBack)] }
    const position = shareAt(second, start, lowest) - shareAt(second, lowest, end)
    // A wide screen shows the middle of this film, so it stands lower than the others.
    return sheet(
      540,
      960,
      dottedGround(tone, 30),
      floorFrom(590),
      coachAt(scene, { x: 182, y: 630, scale: 2, position }),
      sketchAt(planChart(second), 318, 240, 172),
    )
  },
}
