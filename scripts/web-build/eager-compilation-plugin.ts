import type { Plugin } from 'vite'

const workoutScreenModule = /\/src\/(training-day|drills\/(flow|selector|variants)|home\/(log|summary))\//
const homeScreenModule = /\/src\/home\/screen\//

/**
 * Chromium compiles a function at its first call, while the lifter waits. With this line at the top of a file it
 * compiles all of it on another thread as the file loads. That suits the screens that are loaded ahead of their use.
 */
const compileHint = '//# allFunctionsCalledOnLoad\n'

export function eagerCompilation(): Plugin {
  return {
    name: 'tovrik:eager-compilation',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || file.moduleIds.some((id) => homeScreenModule.test(id))) continue
          if (file.moduleIds.some((id) => workoutScreenModule.test(id))) file.code = compileHint + file.code
        }
      },
    },
  }
}
