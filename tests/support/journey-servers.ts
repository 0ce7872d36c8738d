import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { TestProject } from 'vitest/node'
import { serveFolder } from '../../server/http/static-files'
import { startLocalServer } from '../../server/local-server'
import { withAppCopy } from './app-copy'
import { withAxeScript } from './axe-script'
import { chromiumPath } from './chromium'
import { unreachableInFlight } from './flight-mode'

declare module 'vitest' {
  export interface ProvidedContext {
    appUrl: string
    galleryUrl: string
    /** A folder that holds one entry for each kind of page that has been checked for accessibility. */
    checkedPages: string
  }
}

/** No build changes while journeys run, and a start would ask for a dozen pictures anew. The page itself stays as it is. */
const isLasting = (urlPath: string) => /\.(css|js|svg|webp|woff2)$/.test(urlPath)

const serve = (folder: string) =>
  startLocalServer({
    port: 0,
    dataFile: ':memory:',
    purpose: 'journeys',
    serveApp: withAxeScript(unreachableInFlight(withAppCopy(folder, serveFolder(folder, isLasting)))),
  })

/** Serves the builds that `npm run journeys` has made, or points the journeys at a server that runs already. */
export default async function startJourneyServers(project: TestProject) {
  await chromiumPath()
  const running = process.env.TOVRIK_JOURNEY_URL
  const servers = running ? [] : await Promise.all([serve('.build/journeys'), serve('.build/gallery')])
  project.provide('appUrl', running ?? servers[0]?.url ?? '')
  project.provide('galleryUrl', running ?? servers[1]?.url ?? '')
  const checkedPages = mkdtempSync(join(tmpdir(), 'checked-pages-'))
  project.provide('checkedPages', checkedPages)
  return async () => {
    rmSync(checkedPages, { recursive: true })
    await Promise.all(servers.map((server) => server.close()))
  }
}
