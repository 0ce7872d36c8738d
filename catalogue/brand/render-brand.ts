// Draws the logos, the site icons and the coach's portrait into public/: node scripts/run.mjs catalogue/brand/render-brand.ts
import { mkdir, writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { lockup, marks } from './brand-drawings'
import { coachPortrait } from './coach-portrait'

const publicFolder = new URL('../../public/', import.meta.url)

const raster = (svg: string, height: number) => sharp(Buffer.from(svg), { density: 1152 }).resize({ height })
const png = (svg: string, height: number) => raster(svg, height).png({ palette: true }).toBuffer()
const webp = (svg: string, height: number) => raster(svg, height).webp({ quality: 92 }).toBuffer()

/** A classic icon file that holds one square PNG. */
function iconFile(picture: Buffer, size: number): Buffer {
  const header = Buffer.alloc(22)
  header.writeUInt16LE(1, 2) // type: icon
  header.writeUInt16LE(1, 4) // number of pictures
  header.writeUInt8(size, 6)
  header.writeUInt8(size, 7)
  header.writeUInt16LE(1, 10) // colour planes
  header.writeUInt16LE(32, 12) // bits per pixel
  header.writeUInt32LE(picture.length, 14)
  header.writeUInt32LE(header.length, 18)
  return Buffer.concat([header, picture])
}

const files = {
  'brand/tovrik-mark.svg': marks.plain,
  'brand/tovrik-mark-backed.svg': marks.backed,
  'brand/tovrik-mark-backed-small.svg': marks.small,
  'brand/tovrik-mark-backed-micro.svg': marks.micro,
  'brand/tovrik-lockup.webp': await webp(lockup('dark'), 240),
  'brand/tovrik-lockup-light.webp': await webp(lockup('light'), 240),
  'app-media/ui/pt-goal-icon.webp': await webp(coachPortrait, 512),
  'favicon.ico': iconFile(await raster(marks.small, 48).png().toBuffer(), 48),
  'favicon-16x16.png': await png(marks.micro, 16),
  'favicon-32x32.png': await png(marks.small, 32),
  'favicon-192x192.png': await png(marks.launcher, 192),
  'favicon-512x512.png': await png(marks.launcher, 512),
  'apple-touch-icon.png': await png(marks.launcher, 180),
}

for (const [path, content] of Object.entries(files)) {
  const file = new URL(path, publicFolder)
  await mkdir(new URL('.', file), { recursive: true })
  await writeFile(file, content)
}
console.log(`Wrote ${Object.keys(files).length} files to ${fileURLToPath(publicFolder)}`)
