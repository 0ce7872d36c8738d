// The accessibility rules weigh half a megabyte. The driver takes a quarter of a second of processor time to hand them to a
// page, at every one anew; the browser fetches and compiles them once for all pages of a phone.
import { readFileSync } from 'node:fs'
import type { RequestListener } from 'node:http'
import type { Page } from 'playwright-core'

const scriptUrl = '/axe-core.js'
const readScript = () => readFileSync('node_modules/axe-core/axe.min.js', 'utf8')

/** A host that also hands out the rules. Put it before what hangs up on phones in flight mode, which are looked at too. */
export function withAxeScript(serveApp: RequestListener): RequestListener {
  let script: string | undefined
  return (request, response) => {
    if (request.url !== scriptUrl) return serveApp(request, response)
    script ??= readScript()
    response.writeHead(200, { 'Content-Type': 'text/javascript', 'Cache-Control': 'max-age=31536000' }).end(script)
  }
}

/** Once they have run in a document, the next look there costs half. */
export async function loadAxe(page: Page): Promise<void> {
  if (await page.evaluate(() => 'axe' in window)) return
  // Another host has no such file.
  await page.addScriptTag({ url: scriptUrl }).catch(() => page.evaluate(readScript()))
}
