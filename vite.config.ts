import { fileURLToPath } from 'node:url'
import tailwind from '@tailwindcss/vite'
import vue from '@vitejs/plugin-vue'
import { defineConfig, loadEnv } from 'vite'
import { isDeployment, readBuildSettings } from './scripts/read-build-settings.ts'
import { eagerCompilation } from './scripts/web-build/eager-compilation-plugin.ts'
import { homePreloads } from './scripts/web-build/first-screens/home-preloads-plugin.ts'
import { messageExcerpts } from './scripts/web-build/first-screens/message-excerpts-plugin.ts'
import { homeInFewChunks } from './scripts/web-build/first-screens/screen-code.ts'
import { renderedMedia } from './scripts/web-build/media-plugin.ts'
import { missingLicences } from './scripts/web-build/missing-licences-plugin.ts'
import { noticeWithoutScripts } from './scripts/web-build/notice-without-scripts-plugin.ts'
import { offlineShell } from './scripts/web-build/offline-shell-plugin.ts'
import { oneByteFiles } from './scripts/web-build/one-byte-files-plugin.ts'

// The first files list all the others, so every letter of a name is paid for at each start.
const chunkFileNames = 'assets/[hash].js'
const licencesFile = 'third-party-licenses.txt'

// Modes: "production" is a deployment, "diary" what `npm start` serves, "journeys" and "gallery" what the tests drive.
export default defineConfig(({ mode }) => ({
  plugins: [
    // Texts pass a function of the app's own on their way into a template.
    vue({ template: { compilerOptions: { runtimeModuleName: '@/ui/styles/template-runtime' } } }),
    tailwind(),
    renderedMedia(),
    messageExcerpts(),
    homePreloads(),
    noticeWithoutScripts(),
    eagerCompilation(),
    oneByteFiles(),
    offlineShell(),
    missingLicences(licencesFile),
  ],
  resolve: {
    alias: {
      '@': fileURLToPath(new URL('./src', import.meta.url)),
      // The web client comes as two small packages; the bundle of all the provider's products is 170 MB on disk.
      'firebase/auth': '@firebase/auth',
      'firebase/app': '@firebase/app',
      // Its usual file has development tools in it, and the bundler can't tell that they go unused.
      pinia: fileURLToPath(new URL('./node_modules/pinia/dist/pinia.esm-browser.prod.js', import.meta.url)),
    },
  },
  define: {
    __VUE_OPTIONS_API__: 'false',
    __LOCAL_SIGN_IN__: JSON.stringify(!isDeployment(mode)),
    __BUILD_SETTINGS__: JSON.stringify(readBuildSettings(loadEnv(mode, '.', 'TOVRIK_'), mode)),
  },
  build: {
    // The oldest browser that must open the app. What else it can't read is rewritten, or fails only where it is used.
    target: ['es2022', 'safari16'],
    // The home screen and the workout each come as one file on purpose; the bench watches what a start fetches.
    chunkSizeWarningLimit: 600,
    modulePreload: {
      // A browser without module preloads only fetches a little later.
      polyfill: false,
      // The names of every screen's files would weigh 2.5 kB at each start. What a screen imports comes from the offline
      // store in a moment, and is fetched ahead while the app idles.
      resolveDependencies: (_file, names, { hostType }) =>
        hostType === 'js' ? names.filter((name) => name.endsWith('.css')) : names,
    },
    // The default lies in a hidden folder, and no browser shows it.
    license: { fileName: licencesFile },
    outDir: isDeployment(mode) ? 'dist' : `.build/${mode}`,
    rolldownOptions:
      mode === 'gallery'
        ? { input: 'gallery.html' }
        : {
            input: 'index.html',
            // A first build spends its time on the pictures, which is no news to whoever typed `npm start`.
            checks: { bundlerTimings: false },
            // The native runtime registers plugins for cookies and requests as it loads, which nothing here uses.
            // Keep a plugin in a variable: a call chained on `registerPlugin(…)` may be dropped along with it.
            treeshake: { manualPureFunctions: ['registerPlugin'] },
            optimization: { inlineConst: { mode: 'all', pass: 3 } },
            output: { codeSplitting: homeInFewChunks(), chunkFileNames },
          },
  },
}))
