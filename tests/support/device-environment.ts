import ResponseCache from 'happy-dom/lib/fetch/cache/response/ResponseCache.js'
import { builtinEnvironments } from 'vitest/runtime'

// A browser hands on a 304 that it didn't ask for, as "/fetch_catalog" sends one; happy-dom's cache hangs on it.
ResponseCache.prototype.add = () => null

export default builtinEnvironments['happy-dom']
