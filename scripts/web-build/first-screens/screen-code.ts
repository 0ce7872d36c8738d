import { fileURLToPath } from 'node:url'
import { normalizePath, type Rolldown } from 'vite'
import type { ExcerptName } from '../../../src/locales/excerpts.ts'

export interface ModuleGraph {
  getModuleInfo(id: string): Pick<Rolldown.ModuleInfo, 'importedIds'> | null
}

export const sourceId = (path: string) => normalizePath(fileURLToPath(new URL(`../../../src/${path}`, import.meta.url)))

const main = sourceId('app/main.ts')
const providers = ['web', 'native'].map((kind) => sourceId(`services/auth/provider/${kind}-provider.ts`))
const welcome = ['app/visitor-root.vue', 'account/welcome/welcome-step.vue'].map(sourceId)
/** These follow the landing at once, and bring no texts of their own. */
const afterLanding = [
  'landing/film-controls.vue',
  'landing/native-film-controls.vue',
  'landing/phone-preview.vue',
  'early-access/early-access-form.vue',
].map((path) => sourceId(`account/welcome/${path}`))
const home = ['app/training-root/training-root.vue', 'home/screen/session-start.vue'].map(sourceId)
/** These follow the home screen at once, and have no use for the whole language either. */
const afterHome = [
  'home/screen/home-rest.vue',
  'planning/suggestion/local-suggestion.ts',
  'app/training-root/comparison-pictures.ts',
].map(sourceId)
/** So do these, and a first start needs them to show anything. */
const synchronisation = [
  'training-log/sync/sync-rounds.ts',
  'training-log/sync/flush-cycle.ts',
  'training-log/health/metric-retry.ts',
  'training-log/sync/offline-download.ts',
  'widgets/diary/diary-awaited.vue',
].map(sourceId)

/**
 * What is fetched before a first screen shows, and so is covered by the excerpt of that name. The text of a piece that is
 * forgotten here follows with the whole language.
 */
export const firstPieces: Record<ExcerptName, readonly string[]> = {
  start: [main, ...providers],
  welcome: [...welcome, ...afterLanding],
  home: [...home, ...afterHome, ...synchronisation],
  // A tap away from home, and there before the whole language.
  log: [sourceId('home/log/session-list.vue')],
}

/** The modules that arrive together with these. */
export function withImports(graph: ModuleGraph, ids: readonly string[]): Set<string> {
  const reached = new Set(ids)
  // The loop also visits what it adds.
  for (const id of reached) for (const imported of graph.getModuleInfo(id)?.importedIds ?? []) reached.add(imported)
  return reached
}

export const homeChunkName = 'training'

function chunkNames(graph: ModuleGraph): Map<string, string> {
  const names = new Map<string, string>()
  for (const id of withImports(graph, afterHome)) names.set(id, 'after-home')
  for (const id of withImports(graph, synchronisation)) names.set(id, 'synchronisation')
  // A visitor fetches nothing of these for the few lines that the landing shares with them.
  for (const id of withImports(graph, [...welcome, ...afterLanding])) names.delete(id)
  for (const id of withImports(graph, home)) names.set(id, homeChunkName)
  // What both first screens need is fetched at every start.
  for (const id of withImports(graph, welcome)) if (names.has(id)) names.set(id, 'start')
  for (const id of withImports(graph, [main])) names.set(id, 'start')
  return names
}

/** Left alone, the bundler cuts this code into some ninety files, by which other screens share them. */
export function homeInFewChunks(): Rolldown.CodeSplittingOptions {
  let names: Map<string, string> | undefined
  function name(id: string, graph: ModuleGraph): string | undefined {
    names ??= chunkNames(graph)
    return names.get(id)
  }
  return { includeDependenciesRecursively: false, groups: [{ name, debugName: 'first screens' }] }
}
