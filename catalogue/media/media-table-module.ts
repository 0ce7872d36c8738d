/*
 * Writes a TypeScript module as text, with one count row per exercise scene and code that expands
 * a count into paths when the app loads it.
 */
import { exerciseAnimationPath, exerciseFramePath, exerciseThumbnailPath } from '../picture-paths'
import { keyPositions } from './figure/scene'
import { exerciseScenes } from './poses/exercise-scenes'

const entryImport = "import type { ExerciseAlphaMediaEntry } from './exercise-media'"

/** The source of the app's table of instruction pictures. It holds the number of key frames; the paths follow. */
export function mediaTableModule(): string {
  // Keys are written without quotes, so an exercise key has to be a valid bare property name.
  const rows = Object.entries(exerciseScenes).map(([key, scene]) => `  ${key}: ${keyPositions(scene).length},`)
  // This is the literal text of a placeholder. The path functions build their paths around it, and
  // the generated template strings fill in the real id later.
  const id = `\${id}`
  // Sorting the rows makes the text independent of the order in which the scene files are merged.
  // Frame numbers start at 1: a count of 2 gives frames 1 and 2.
  return `// \`npm run catalogue\` writes this file from the poses in catalogue/media.
${entryImport}

const keyFrameCounts = {
${rows.sort().join('\n')}
}

function entryFor(id: string, keyFrames: number): ExerciseAlphaMediaEntry {
  return {
    animation: \`${exerciseAnimationPath(id)}\`,
    frames: Array.from({ length: keyFrames }, (_, index) => \`${exerciseFramePath(id, `\${index + 1}`)}\`),
    thumbnail: \`${exerciseThumbnailPath(id)}\`,
  }
}

/** The instruction pictures that ship, by exercise image id. */
export const exerciseAlphaMediaTable: Readonly<Record<string, ExerciseAlphaMediaEntry>> = Object.fromEntries(
  Object.entries(keyFrameCounts).map(([id, keyFrames]) => [id, entryFor(id, keyFrames)]),
)
`
}
