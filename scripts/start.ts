import { serveFolder } from '../server/http/static-files'
import { buildWhenChanged } from './serving/build-when-changed'
import { serveLocally } from './serving/serve-locally'

await serveLocally({ purpose: 'diary', serveApp: serveFolder(buildWhenChanged()) })
