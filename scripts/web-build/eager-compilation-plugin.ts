import type { Plugin } from 'vite'

const awaitedModule =
  /\/src\/(app\/start-up|training-day|drills\/(flow|selector|variants)|home\/(screen|log|summary))\//

/**
 * Chromium compiles a function at its first call, while the lifter waits. With this line at the top of a file it
 * compiles all of it on another thread as the file loads. That suits what is loaded ahead of its use: the first
 * files, which the page asks for while it draws its loader, and the screens of a workout.
 */
const compileHint = '//# allFunctionsCalledOnLoad\n'

export function eagerCompilation(): Plugin {
  return {
    name: 'tovrik:eager-compilation',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk' && file.moduleIds.some((id) => awaitedModule.test(id)))
            file.code = compileHint + file.code
        }
      },
    },
  }
}
