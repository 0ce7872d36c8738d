// Draws the four body pictures and writes the polygons that trace them: npm run figure
import { mkdir, writeFile } from 'node:fs/promises'
import sharp from 'sharp'
import { muscleFigureImages } from '@/widgets/muscles/figure/figure-geometry'
import { figurePicture, figureSexes, figureSides, polygonModule } from './figure-files'

/**
 * Resolved from this module's own location, two folders up, so the output lands in the project
 * whatever the working directory.
 */
const project = new URL('../../', import.meta.url)

for (const sex of figureSexes) {
  for (const side of figureSides) {
    const file = new URL(`public${muscleFigureImages[sex][`${side}Href`].replace(/png$/, 'webp')}`, project)
    // The dot resolves to the folder that holds the file; with recursive set, an existing folder
    // is no error.
    await mkdir(new URL('.', file), { recursive: true })
    await writeFile(
      file,
      await sharp(Buffer.from(figurePicture(sex, side)))
        .webp({ quality: 85 })
        .toBuffer(),
    )
  }
}
// Built from the same bodies as the pictures, so one run keeps the two in step.
await writeFile(new URL('src/widgets/muscles/figure/built-in-polygons.ts', project), polygonModule())
console.log('Wrote the body pictures and their polygons')
