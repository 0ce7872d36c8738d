import { createServer } from 'vite'
import { serveLocally } from './serving/serve-locally'

const vite = await createServer({ server: { middlewareMode: true, hmr: { host: '127.0.0.1' } } })
const url = await serveLocally({ purpose: 'development', serveApp: vite.middlewares })
console.log(`The gallery of components is at ${url}/gallery.html`)
