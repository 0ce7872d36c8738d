/*
 * Loads one sentence for each of the app's languages at build time and puts them into the page as
 * paragraphs, each marked with its language.
 */
import { type Plugin, runnerImport } from 'vite'
import { appLocales, dateLocaleOf } from '../../src/locales/manifest.ts'
import { sourceId } from './first-screens/screen-code.ts'

/** Fills the page's `noscript`. Nothing can pick a language without scripts, so it speaks them all. */
export function noticeWithoutScripts(): Plugin {
  return {
    name: 'tovrik:notice-without-scripts',
    apply: 'build',
    async transformIndexHtml(html) {
      const lines = appLocales.map(async (locale) => {
        const { module } = await runnerImport<{ earlyAccess: { noScript: string } }>(
          sourceId(`locales/${locale}/early-access.ts`),
        )
        return `<p lang="${dateLocaleOf(locale)}">${module.earlyAccess.noScript}</p>`
      })
      // The paragraphs keep the order of `appLocales`, whichever module loads first.
      const notice = (await Promise.all(lines)).join('')
      // A function as replacement keeps a `$` in a text from being read as a pattern.
      return html.replace('<noscript>', (opening) => opening + notice)
    },
  }
}
