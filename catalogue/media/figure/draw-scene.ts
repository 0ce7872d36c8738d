/*
 * Projects a scene's solids through a camera and paints them as SVG text. Both exported functions
 * take the camera from the scene's view, and a crop is measured in that camera's projection, so it
 * belongs to the scene it was made from. A crop taken around several positions serves a drawing at
 * each of them, which keeps the frame and the floor shadow still while the figure moves.
 */
import { type Camera, cameraFor, type Spot, silhouette } from './camera'
import { palette } from './palette'
import { partsAt, type Scene, viewOf } from './scene'
import type { Ball, Part, Solid } from './shapes'
import { ring, upward } from './space'

/** The square of the paper that a picture shows. */
export interface Crop {
  x: number
  y: number
  side: number
  /** The shadow under all that touches the floor. */
  floor: Solid
}

const ballsOf = (parts: readonly Part[]) => parts.flatMap(({ layers }) => layers.flat().flatMap(({ balls }) => balls))

function boundsOf(balls: readonly Ball[], camera: Camera) {
  // The infinities let the first ball set all four bounds; with no balls they stay infinite.
  const bounds = { left: Infinity, right: -Infinity, top: Infinity, bottom: -Infinity }
  for (const [centre, radius] of balls) {
    const [x, y] = camera.project(centre)
    bounds.left = Math.min(bounds.left, x - radius)
    bounds.right = Math.max(bounds.right, x + radius)
    bounds.top = Math.min(bounds.top, y - radius)
    bounds.bottom = Math.max(bounds.bottom, y + radius)
  }
  return bounds
}

/** The smallest one around them all, found by ever shorter steps towards what sticks out. */
function circleAround(balls: readonly Ball[], camera: Camera) {
  const spots = balls.map(([centre, radius]) => ({ spot: camera.project(centre), radius }))
  const circle = { x: 0, y: 0, radius: 0 }
  // With spots at x 10 and 20 of equal radius, the centre goes from 0 to 10, 13.3 and 15. The
  // radius is measured before the last move, which is at most 1/151 of the way to the outermost
  // spot; the 4% margin in cropAround covers that.
  for (let step = 1; step <= 150; step++) {
    circle.radius = 0
    let outermost: Spot = [circle.x, circle.y]
    for (const { spot, radius } of spots) {
      const reach = Math.hypot(spot[0] - circle.x, spot[1] - circle.y) + radius
      if (reach > circle.radius) [circle.radius, outermost] = [reach, spot]
    }
    circle.x += (outermost[0] - circle.x) / (step + 1)
    circle.y += (outermost[1] - circle.y) / (step + 1)
  }
  return circle
}

export interface Framing {
  /** The picture's lower edge cuts the scene at about this height. */
  above?: number
  /** Lists cut the picture's corners off. */
  isRound?: boolean
}

/** Holds the scene at all these positions. */
export function cropAround(scene: Scene, positions: readonly number[], { above, isRound }: Framing = {}): Crop {
  const camera = cameraFor(viewOf(scene))
  const balls = ballsOf(positions.flatMap((position) => partsAt(scene, position)))
  // Only a ball's centre counts here, not how far it sticks out over the cut.
  const shown = above === undefined ? balls : balls.filter(([[, y]]) => y > above)
  const { left, right, top, bottom } = boundsOf(shown, camera)
  // Projected y grows downwards, so a height of 90 lies near -90; with the top at -170 that leaves
  // 80. The camera's pitch is ignored, hence "about".
  const height = (above === undefined ? bottom : -above) - top
  const side = Math.max(right - left, height) * 1.14
  // A whole scene is centred: a height of 100 gives a side of 114 and 7 to spare above and below.
  // A cut one has 8% of the side free above it, and the rest falls at the lower edge.
  const y = above === undefined ? top + (height - side) / 2 : top - side * 0.08
  // Takes the unfiltered balls, so a close-up keeps the shadow of the feet it leaves out.
  const floor = floorShadow(balls)
  const circle = isRound && circleAround(shown, camera)
  // A radius of 60 needs a side of 124.8 with its margin, so a side of 114 gives way to it.
  if (circle && circle.radius * 2.08 > side) {
    const radius = circle.radius * 1.04
    return { x: circle.x - radius, y: circle.y - radius, side: 2 * radius, floor }
  }
  return { x: (left + right - side) / 2, y, side, floor }
}

function floorShadow(balls: readonly Ball[]): Solid {
  // The underside must be less than 4 over the floor. Centres below the floor, like those of a mat
  // at -1, cast nothing.
  const grounded = balls.filter(([[, y], radius]) => y >= 0 && y - radius < 4)
  const patch = grounded.flatMap(([[x, , z]]) => ring([x, 0, z], upward, 7, 10).map((corner): Ball => [corner, 0]))
  return { fill: palette.shadow, balls: patch }
}

function pathOf(shape: Solid, camera: Camera): string {
  const corners = silhouette(shape, camera).map(([x, y]) => `${Math.round(x * 10) / 10} ${Math.round(y * 10) / 10}`)
  return corners.length ? `M${corners.join(' ')}Z` : ''
}

function drawLayer(layer: readonly Solid[], camera: Camera): string {
  // The path is worked out once, as the outline and the fill both use it.
  const shapes = layer.filter(camera.sees).map((shape) => ({ ...shape, path: pathOf(shape, camera) }))
  const outline = shapes.map(({ bare, path }) => (bare ? '' : path)).join('')
  const fills = shapes.map(({ path, fill }) => `<path d="${path}" fill="${fill}"/>`).join('')
  // The outlines go under all the fills of the layer, which hide their inner halves and the lines
  // where solids overlap. Only the rim around the whole group stays visible.
  return (outline && `<path d="${outline}" stroke="${palette.ink}"/>`) + fills
}

export interface DrawingOptions {
  /** In pixels. */
  size: number
  crop: Crop
  /** The width of the ink, as a share of the picture's. */
  outline: number
  /** A position whose silhouette lies behind the drawing. */
  trace?: number
}

/** An SVG on clear ground. */
export function drawScene(scene: Scene, position: number, { size, crop, outline, trace }: DrawingOptions): string {
  const camera = cameraFor(viewOf(scene))
  // partsAt builds a new array on each call, so sorting in place leaves the scene's props alone.
  const parts = partsAt(scene, position).sort((a, b) => camera.depthOf(a) - camera.depthOf(b))
  const shadow = `<path d="${pathOf(crop.floor, camera)}" fill="${palette.shadow}" stroke="${palette.shadow}" stroke-width="4"/>`
  // Position 0 is a valid trace, hence the test for undefined. One flat colour makes the order of
  // these parts irrelevant.
  const traced = trace === undefined ? [] : partsAt(scene, trace).flatMap(({ layers }) => layers.flat())
  const silhouettes = traced.map((shape) => `<path d="${pathOf(shape, camera)}" fill="${palette.shadow}"/>`).join('')
  const drawing = parts.flatMap(({ layers }) => layers.map((layer) => drawLayer(layer, camera))).join('')
  const box = [crop.x, crop.y, crop.side, crop.side].map((value) => value.toFixed(1)).join(' ')
  // Doubled because the fills cover half of each line: an outline of 0.01 on a side of 120 gives
  // 2.40, of which 1.2 shows. The paths inherit these attributes unless they set their own.
  const pen = `fill="none" stroke-linejoin="round" stroke-width="${(2 * outline * crop.side).toFixed(2)}"`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${box}" ${pen}>${shadow}${silhouettes}${drawing}</svg>`
}
