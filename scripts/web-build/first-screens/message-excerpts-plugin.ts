// The first screens show a small share of the texts, so each gets an excerpt, found by reading its code:
// - `load` puts a registry of excerpts in the place of `locales/excerpts.ts`, each an empty module for now;
// - `renderChunk` fills the excerpts, because only then is it known which code is left.
import { existsSync } from 'node:fs'
import { type Plugin, type Rolldown, runnerImport } from 'vite'
import type { ExcerptName } from '../../../src/locales/excerpts.ts'
import { appLocales } from '../../../src/locales/manifest.ts'
import type { MessageTree } from '../../../src/locales/message-format.ts'
import { excerptOf, keysNamedIn } from './message-excerpt.ts'
import { firstPieces, type ModuleGraph, sourceId, withImports } from './screen-code.ts'

const excerptNames = Object.keys(firstPieces) as ExcerptName[]
const placeholder = '__MESSAGE_EXCERPT__'

const catalogueId = (locale: string) => sourceId(`locales/${locale}/messages.ts`)
const writtenLocales = appLocales.filter((locale) => existsSync(catalogueId(locale)))
const excerptId = (locale: string, name: ExcerptName) => `virtual:texts-${locale}-${name}`
const excerpts = new Map(
  writtenLocales.flatMap((locale) => excerptNames.map((name) => [excerptId(locale, name), { locale, name }] as const)),
)

function registryCode(): string {
  const fetchersOf = (locale: string) =>
    excerptNames.map((name) => `${name}: () => import('${excerptId(locale, name)}').then((texts) => texts.default)`)
  return `export const excerptRegistry = { ${writtenLocales.map((locale) => `${locale}: { ${fetchersOf(locale)} }`)} }`
}

async function readCatalogue(locale: string): Promise<MessageTree> {
  const { module } = await runnerImport<Record<string, MessageTree>>(catalogueId(locale))
  const catalogue = module[`${locale}Messages`]
  if (!catalogue) throw new Error(`Missing locale messages for ${locale}`)
  return catalogue
}

/** Every excerpt asks for its catalogue and for the keys of its screen, and each of these is worked out once a build. */
function onceABuild<Value>() {
  const values = new Map<string, Value>()
  return {
    forget: () => values.clear(),
    get(name: string, make: () => Value): Value {
      const value = values.get(name) ?? make()
      values.set(name, value)
      return value
    },
  }
}

/** Reads the code as it is left after the unused functions have gone. */
function codeOf(name: ExcerptName, graph: ModuleGraph, chunks: Rolldown.RenderedChunk[]): string {
  const ids = withImports(graph, firstPieces[name])
  const modules = chunks.flatMap((chunk) => Object.entries(chunk.modules)).filter(([id]) => ids.has(id))
  return modules.map(([, { code }]) => code).join('\n')
}

export function messageExcerpts(): Plugin {
  const catalogues = onceABuild<Promise<MessageTree>>()
  const namedKeys = onceABuild<Set<string>>()
  return {
    name: 'tovrik:message-excerpts',
    apply: (_config, { command, mode }) => command === 'build' && mode !== 'gallery',
    buildStart() {
      catalogues.forget()
      namedKeys.forget()
    },
    resolveId: { filter: { id: /^virtual:texts-/ }, handler: (id) => id },
    load: {
      filter: { id: [/^virtual:texts-/, sourceId('locales/excerpts.ts')] },
      handler: (id) => (excerpts.has(id) ? `export default ${placeholder}` : registryCode()),
    },
    async renderChunk(code, { facadeModuleId }, _options, { chunks }) {
      const excerpt = excerpts.get(facadeModuleId ?? '')
      if (!excerpt) return null
      const catalogue = await catalogues.get(excerpt.locale, () => readCatalogue(excerpt.locale))
      const keysOf = (name: ExcerptName) =>
        namedKeys.get(name, () => keysNamedIn(codeOf(name, this, Object.values(chunks)), catalogue))
      const named = keysOf(excerpt.name)
      const atStart = keysOf('start')
      const texts = excerptOf(catalogue, (key) => named.has(key) && (excerpt.name === 'start' || !atStart.has(key)))
      return { code: code.replace(placeholder, () => JSON.stringify(texts)), map: null }
    },
  }
}
