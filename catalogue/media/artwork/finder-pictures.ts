import { sceneOf } from '../exercise-drawing'
import { type MediaSource, svgPicture } from '../media-source'
import { dottedGround, floorFrom, sheet, tones } from './pen'
import { staged } from './staging'

/** Each answer by an exercise that is typical of it: its key, the ground, and how large it is drawn. */
const answers = {
  'equipment-machine': ['lever_leg_extension', tones.sky, 2.3],
  'equipment-free-weights': ['dumbbell_biceps_curl', tones.amber, 2.1],
  'equipment-cable': ['cable_triceps_pushdown', tones.violet, 1.75],
  'equipment-bodyweight': ['bodyweight_push_up', tones.rose, 2.8],
  'area-upper-body': ['dumbbell_seated_overhead_press', tones.sky, 2.2],
  'area-lower-body': ['barbell_squat', tones.amber, 2.1],
  'area-core': ['bodyweight_sit_up', tones.violet, 2.8],
  'area-whole-body-cardio': ['bodyweight_running', tones.rose, 2.1],
  'exercise-guide-body-position-upright': ['dumbbell_biceps_curl', tones.sky, 2.1],
  'exercise-guide-body-position-floor': ['bodyweight_bird_dog', tones.amber, 2.1],
  'exercise-guide-body-position-bench': ['barbell_bench_press', tones.violet, 2.1],
  'exercise-guide-body-position-hanging': ['bodyweight_pull_up', tones.rose, 1.55],
} as const

/** The finder's cards are 4:3. The guide shows the body positions as squares, so those keep to the middle. */
export function finderPictures(): MediaSource[] {
  return Object.entries(answers).map(([name, [exerciseKey, tone, scale]]) => {
    const scene = staged(sceneOf(exerciseKey), { x: 320, y: 435, scale })
    return svgPicture(
      `/app-media/ui/${name}-popart-v1.webp`,
      sheet(640, 480, dottedGround(tone), floorFrom(405), scene),
    )
  })
}
