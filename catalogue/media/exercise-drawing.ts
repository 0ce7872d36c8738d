import { cropAround, drawScene } from './figure/draw-scene'
import { type Scene, stillPosition } from './figure/scene'
import { exerciseScenes } from './poses/exercise-scenes'

export function sceneOf(exerciseKey: string): Scene {
  const scene = exerciseScenes[exerciseKey]
  if (!scene) throw new Error(`The exercise ${exerciseKey} has no poses in catalogue/media/poses.`)
  return scene
}

/** The most telling pose, as large as it fits and in heavy ink, for lists. */
export function stillDrawing(scene: Scene, size: number, isRound = false): string {
  const position = stillPosition(scene)
  const { trace, closeUp: above } = scene
  const crop = cropAround(scene, trace === undefined ? [position] : [trace, position], { above, isRound })
  return drawScene(scene, position, { size, crop, outline: 0.0115, trace })
}

/** Draws any position of the movement, all in one crop so that the room stands still. */
export function movementDrawer(scene: Scene, size: number): (position: number) => string {
  const last = scene.poses.length - 1
  const crop = cropAround(
    scene,
    Array.from({ length: 2 * last + 1 }, (_, i) => i / 2),
  )
  return (position) => drawScene(scene, position, { size, crop, outline: 0.0068 })
}
