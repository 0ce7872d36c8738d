import type { ExerciseTexts } from '@/domain/catalog/exercise-texts'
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

/** One record a line: small to ship, and a change shows as that exercise's line. */
function textsFile({ labels, groups, drills }: ExerciseTexts): string {
  const lines = (records: object) =>
    Object.entries(records).map((entry) => entry.map((part) => JSON.stringify(part)).join(':'))
  const table = (records: object) => `{\n${lines(records).join(',\n')}\n}`
  return `{"labels":${JSON.stringify(labels)},\n"groups":${table(groups)},\n"drills":${table(drills)}}\n`
}

function localesModule(locales: readonly string[]): string {
  return `import type { CatalogLocale } from '../manifest'

/** The languages that a lifter can choose for the exercises. \`npm run catalogue\` writes the list. */
export const exerciseLocales: readonly CatalogLocale[] = [${locales.map((locale) => `'${locale}'`).join(', ')}]
`
}

function registryModule(locales: readonly string[]): string {
  const entries = locales.map((locale) => `  ${locale}: () => import('./${locale}.json?raw'),\n`).join('')
  return `/** The exercises' texts, a file for each language that they are written in. \`npm run catalogue\` writes them all. */
export const exerciseTextFiles = {
${entries}}
`
}

/** The files of the app that are made from the catalogue, as they should read. */
export function appFiles({ texts, hash }: Catalogue): { file: URL; content: string }[] {
  return [
    ...Object.entries(texts).map(([locale, content]) => ({
      file: localesFile(`exercise-texts/${locale}.json`),
      content: textsFile(content),
    })),
    { file: localesFile('exercise-texts/locales.ts'), content: localesModule(Object.keys(texts)) },
    { file: localesFile('exercise-texts/registry.ts'), content: registryModule(Object.keys(texts)) },
    { file: localesFile('exercise-texts-hash.ts'), content: hashModule(hash) },
    {
      file: new URL('../src/services/catalog/exercise-alpha-media-table.ts', import.meta.url),
      content: mediaTableModule(),
    },
  ]
}
