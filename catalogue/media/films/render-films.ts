// Encodes the films into public/: npm run films, or with "-- hero" those whose names hold that word. It needs ffmpeg,
// which is why the build doesn't do it.
import { execFileSync } from 'node:child_process'
import { mkdir } from 'node:fs/promises'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import type { Film } from './film'
import { films } from './films'

const framesPerSecond = 24
const wanted = process.argv[2] ?? ''

const input = `-y -loglevel error -f image2pipe -framerate ${framesPerSecond} -i -`
// Tagged with its colour space, so that the film has the colours of its poster.
const colours = '-vf scale=out_color_matrix=bt709 -colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1'
const output = '-c:v libx264 -profile:v main -pix_fmt yuv420p -preset slow -tune animation -crf 25 -movflags +faststart'

function framesOf(film: Film): Promise<Buffer[]> {
  const frames = Array.from({ length: Math.round(film.seconds * framesPerSecond) }, (_, index) =>
    sharp(Buffer.from(film.frameAt(index / framesPerSecond)))
      .png({ compressionLevel: 1 })
      .toBuffer(),
  )
  return Promise.all(frames)
}

for (const [path, film] of Object.entries(films)) {
  if (!path.includes(wanted)) continue
  const file = fileURLToPath(new URL(`../../../public${path}.mp4`, import.meta.url))
  await mkdir(dirname(file), { recursive: true })
  const options = [input, colours, output].flatMap((group) => group.split(' '))
  execFileSync('ffmpeg', [...options, file], { input: Buffer.concat(await framesOf(film)) })
  console.log(`Wrote ${path}.mp4`)
}
