import type { Catalogue } from './build-catalogue'
import { mediaTableModule } from './media/media-table-module'

const localesFile = (name: string) => new URL(`../src/locales/${name}`, import.meta.url)

function hashModule(hash: string): string {
  return `/**
 * Names the catalogue source that the built-in exercise texts were taken from. \`npm run catalogue\` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '${hash}'
`
}

/** The files of the app that are made from the catalogue, as they should read. */
export function appFiles({ texts, hash }: Catalogue): { file: URL; content: string }[] {
  return [
    { file: localesFile('exercise-texts.json'), content: texts },
    { file: localesFile('exercise-texts-hash.ts'), content: hashModule(hash) },
    {
      file: new URL('../src/services/catalog/exercise-alpha-media-table.ts', import.meta.url),
      content: mediaTableModule(),
    },
  ]
}
