/*
 * Lists the pictures of the system exercises and says how each is rendered to WebP. Every entry
 * carries a path, a content key and a render function, so listing costs some hashing while drawing
 * waits until a render is called. The key joins a digest of the drawing code, a digest of the
 * scene and the path; it changes when one of these does. Stills and frames go from SVG straight to
 * WebP, whereas animations pass through raw pixels.
 */
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import sharp, { type WebpOptions } from 'sharp'
import { exerciseGroups } from '../exercises/exercise-groups'
import {
  exerciseAnimationPath,
  exerciseFramePath,
  exerciseStillPath,
  exerciseThumbnailPath,
  groupPicturePath,
} from '../picture-paths'
import { movementDrawer, sceneOf, stillDrawing } from './exercise-drawing'
import { keyPositions, partsAt, type Scene } from './figure/scene'
import { timelineOf } from './figure/timeline'
import type { MediaSource } from './media-source'

const sizes = { thumbnail: 128, group: 160, still: 208, frame: 440, animation: 288 }
const pictureQuality: WebpOptions = { quality: 66, alphaQuality: 40, effort: 3 }
/** Lists show the stills, so they have to be as light as a thumbnail. */
const stillQuality: WebpOptions = { quality: 50, alphaQuality: 10, effort: 4 }
const animationQuality: WebpOptions = { quality: 55, alphaQuality: 20, effort: 1 }

const digest = (text: string) => createHash('sha256').update(text).digest('hex')

/** Drawing every picture to learn whether it changed would slow each build, so the code that draws stands in the key. */
function drawingCodeDigest(): string {
  // The whole folder is read, so a new file there changes the keys too. The names are sorted
  // because the order of a directory listing is not guaranteed, and another order would give
  // another digest.
  const figureFiles = readdirSync(new URL('figure', import.meta.url)).map((name) => `figure/${name}`)
  const files = ['exercise-pictures.ts', 'exercise-drawing.ts', ...figureFiles.sort()]
  return digest(files.map((file) => readFileSync(new URL(file, import.meta.url), 'utf8')).join(''))
}

function sceneDigest(scene: Scene): string {
  // Props are functions, which JSON cannot express. They are left out, and the parts they yield
  // halfway between the first two poses stand in for them.
  const { props: _followTheBody, ...settings } = scene
  return digest(JSON.stringify([settings, partsAt(scene, 0.5)]))
}

const renderPicture = (svg: string, quality = pictureQuality) => sharp(Buffer.from(svg)).webp(quality).toBuffer()

async function renderAnimation(scene: Scene): Promise<Buffer> {
  const size = sizes.animation
  const draw = movementDrawer(scene, size)
  const timeline = timelineOf(scene)
  // The timeline may visit a position more than once; the set makes sure that each is drawn a
  // single time.
  const positions = new Set(timeline.map(({ position }) => position))
  const pixels = new Map<number, Buffer>()
  for (const position of positions)
    pixels.set(
      position,
      await sharp(Buffer.from(draw(position)))
        .raw()
        .toBuffer(),
    )
  // Frames are stacked from top to bottom in timeline order, repeats included. With 12 entries at
  // 288 the strip is 288 wide and 3456 high, and `pageHeight` cuts it back into 12 pages. Width,
  // height and the four channels must match the buffer's length exactly.
  const strip = Buffer.concat(timeline.flatMap(({ position }) => pixels.get(position) ?? []))
  return sharp(strip, { raw: { width: size, height: size * timeline.length, channels: 4, pageHeight: size } })
    .webp({ ...animationQuality, loop: 0, delay: timeline.map(({ milliseconds }) => milliseconds) })
    .toBuffer()
}

/** For every system exercise its still, thumbnail, key frames and animation. A group shows its first exercise. */
export function exercisePictures(): MediaSource[] {
  const code = drawingCodeDigest()
  return exerciseGroups.flatMap((group) =>
    group.exercises.flatMap(({ key }, index) => {
      // An exercise without poses throws here, while the list is built, before anything is
      // rendered.
      const scene = sceneOf(key)
      const content = code + sceneDigest(scene)
      // The path is part of the key because the pictures of one exercise share the same code and
      // scene.
      const source = (path: string, render: MediaSource['render']) => ({ path, contentKey: content + path, render })
      const still = (path: string, size: number, quality?: WebpOptions) =>
        source(path, () => renderPicture(stillDrawing(scene, size), quality))
      const roundStill = () => renderPicture(stillDrawing(scene, sizes.group, true))
      return [
        ...(index === 0 ? [source(groupPicturePath(group.key), roundStill)] : []),
        still(exerciseStillPath(key), sizes.still, stillQuality),
        still(exerciseThumbnailPath(key), sizes.thumbnail),
        ...keyPositions(scene).map((position, frame) =>
          source(exerciseFramePath(key, frame + 1), () => renderPicture(movementDrawer(scene, sizes.frame)(position))),
        ),
        source(exerciseAnimationPath(key), () => renderAnimation(scene)),
      ]
    }),
  )
}
