import { fileURLToPath } from 'node:url'
import tailwind from '@tailwindcss/vite'
import vue from '@vitejs/plugin-vue'
import { defineConfig, loadEnv } from 'vite'
import { isDeployment, readBuildSettings } from './scripts/read-build-settings.ts'
import { eagerCompilation } from './scripts/web-build/eager-compilation-plugin.ts'
import { messageExcerpts } from './scripts/web-build/first-screens/message-excerpts-plugin.ts'
import { homeInFewChunks } from './scripts/web-build/first-screens/screen-code.ts'
import { renderedMedia } from './scripts/web-build/media-plugin.ts'
import { offlineShell } from './scripts/web-build/offline-shell-plugin.ts'

// Modes: "production" is a deployment, "diary" what `npm start` serves, "journeys" and "gallery" what the tests drive.
export default defineConfig(({ mode }) => ({
  plugins: [vue(), tailwind(), renderedMedia(), messageExcerpts(), eagerCompilation(), offlineShell()],
  resolve: {
    alias: {
      '@': fileURLToPath(new URL('./src', import.meta.url)),
      // The web client comes as two small packages; the bundle of all the provider's products is 170 MB on disk.
      'firebase/auth': '@firebase/auth',
      'firebase/app': '@firebase/app',
    },
  },
  define: {
    __VUE_OPTIONS_API__: 'false',
    __LOCAL_SIGN_IN__: JSON.stringify(!isDeployment(mode)),
    __BUILD_SETTINGS__: JSON.stringify(readBuildSettings(loadEnv(mode, '.', 'TOVRIK_'), mode)),
  },
  build: {
    target: 'es2022',
    outDir: isDeployment(mode) ? 'dist' : `.build/${mode}`,
    rolldownOptions:
      mode === 'gallery'
        ? { input: 'gallery.html' }
        : { input: 'index.html', output: { codeSplitting: homeInFewChunks() } },
  },
}))
