// Uses a build in the first argument's folder, of the name in the second, until it is killed. Says whether it made it.
import { mkdirSync } from 'node:fs'
import { useBuild } from './kept-builds'

const [builds = '', name = ''] = process.argv.slice(2)
let work = 'found'
useBuild(
  builds,
  () => name,
  (folder) => {
    work = 'made'
    mkdirSync(folder, { recursive: true })
    // Long enough for another process to come upon it.
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 1000)
  },
)
// As in any server that has run for a while.
setTimeout(() => globalThis.gc?.(), 100)
setTimeout(() => console.log(work), 200)
setTimeout(() => {}, 60_000)
