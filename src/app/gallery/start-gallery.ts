// The development gallery: every `*.gallery.vue` file is a page at /gallery.html?page=NAME&theme=light.
import '@/ui/theme.css'
import '@/shell/pages/route-preview.css'
import { createPinia } from 'pinia'
import { type Component, createApp, h } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { startLocalisation } from '@/services/i18n/start-locale'
import GalleryIndex from './gallery-index.vue'

/**
 * Each entry is a function that loads its file when called, so opening one page doesn't load the
 * others.
 */
const files = import.meta.glob<Component>('/src/**/*.gallery.vue', { import: 'default' })
/**
 * "/src/ui/button.gallery.vue" becomes "button". The folder is dropped, so names must be unique
 * across folders: of two equal ones the later replaces the earlier.
 */
const pages = new Map(Object.entries(files).map(([path, load]) => [path.replace(/.*\/|\.gallery\.vue$/g, ''), load]))

const query = new URLSearchParams(location.search)
const theme = query.get('theme') === 'light' ? 'light' : 'dark'
document.documentElement.className = theme
document.documentElement.dataset.theme = theme

await startLocalisation()
/**
 * A missing or unknown name shows the index of all pages.
 */
const page = (await pages.get(query.get('page') ?? '')?.()) ?? {
  render: () => h(GalleryIndex, { names: [...pages.keys()] }),
}
/**
 * The history stays in memory, so navigation inside a page leaves the query in the address bar
 * alone. The one route matches every path.
 */
const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/:path(.*)*', component: page }] })
createApp(page).use(createPinia()).use(router).mount('#app')
