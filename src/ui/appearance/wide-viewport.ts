import { readonly, ref } from 'vue'

const query = window.matchMedia('(min-width: 64rem)')
const isWide = ref(query.matches)
query.addEventListener('change', () => {
  isWide.value = query.matches
})

/** From here on the app is a desk tool: pages change without motion, and headers have room for more buttons. */
export const isWideViewport = readonly(isWide)
