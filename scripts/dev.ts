import { basename } from 'node:path'
import { createServer, resolveConfig } from 'vite'
import { localDataFile, serveLocally } from './serving/serve-locally'

// The development server hands out any file of the project, and the database holds the diaries and the signing secret.
const defaults = await resolveConfig({ configFile: false }, 'serve')
const deny = [...defaults.server.fs.deny, `**/${basename(localDataFile)}*`]

const vite = await createServer({ server: { middlewareMode: true, hmr: { host: '127.0.0.1' }, fs: { deny } } })
const url = await serveLocally({ purpose: 'development', serveApp: vite.middlewares })
console.log(`The gallery of components is at ${url}/gallery.html`)
