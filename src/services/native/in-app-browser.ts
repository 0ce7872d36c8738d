import { nativePlugin } from './plugin-registry'

interface BrowserPlugin {
  open(options: { url: string }): Promise<void>
}

/** Shows an address in a browser view over the phone app. Answers false in a browser, which has no such view. */
export async function openInAppBrowser(url: string): Promise<boolean> {
  const browser = nativePlugin<BrowserPlugin>('Browser')
  await browser?.open({ url })
  return browser !== null
}
