import type { Plugin, Rolldown } from 'vite'

const awaitedModule =
  /\/src\/(app\/start-up|training-day|drills\/(flow|selector|variants)|home\/(screen|log|summary))\//

/**
 * Chromium compiles a function at its first call, while the lifter waits. With this line at the top of a file it
 * compiles all of it on another thread as the file loads. That suits what is loaded ahead of its use: the first
 * files, which the page asks for while it draws its loader, and the screens of a workout.
 *
 * It does so at every start: Chromium 147 stores compiled modules, but fetches a module without looking for them. One
 * preloaded as a plain script does use them. That has the page's own thread read them, and compile after each release.
 */
const compileHint = '//# allFunctionsCalledOnLoad\n'

/** The files that hold these screens, and the smaller ones that they share with others. */
function awaitedFiles(bundle: Rolldown.OutputBundle): Set<string> {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
  const awaited = chunks.filter(({ moduleIds }) => moduleIds.some((id) => awaitedModule.test(id)))
  const names = new Set(awaited.map(({ fileName }) => fileName))
  // The loop also visits what it adds.
  for (const name of names) {
    const chunk = bundle[name]
    if (chunk?.type === 'chunk') for (const imported of chunk.imports) names.add(imported)
  }
  return names
}

/** Journeys fetch the app anew hundreds of times and wait for nobody, so in their build it would only cost. */
export function eagerCompilation(): Plugin {
  return {
    name: 'tovrik:eager-compilation',
    apply: (_config, { mode }) => mode !== 'journeys',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const name of awaitedFiles(bundle)) {
          const file = bundle[name]
          if (file?.type === 'chunk') file.code = compileHint + file.code
        }
      },
    },
  }
}
