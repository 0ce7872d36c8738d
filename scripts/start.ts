/*
 * Serves the folder that `buildWhenChanged` gives, then prints where an account can be created.
 */
import { serveFolder } from '../server/http/static-files'
import { buildWhenChanged } from './serving/build-when-changed'
import { serveLocally } from './serving/serve-locally'

const url = await serveLocally({ purpose: 'diary', serveApp: serveFolder(buildWhenChanged()) })
console.log(`Create an account at ${url}/training?entry=start`)
