import { createRouter, createWebHistory } from 'vue-router'
import { appRoutes } from './route-table'

export const appRouter = createRouter({
  history: createWebHistory('/'),
  routes: appRoutes,
  // This is the window's own scrolling, which only the pages outside the training area use.
  scrollBehavior: (_to, _from, savedPosition) => savedPosition ?? { left: 0, top: 0 },
})
