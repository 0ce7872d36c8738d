/** Twelve hexadecimal digits each, stamped in by the build: of the brand images, and of all that is precached. */
declare const __BRAND_ASSET_VERSION__: string
declare const __SHELL_CONTENT_VERSION__: string

const BRAND_ASSET_VERSION = __BRAND_ASSET_VERSION__

/** It changes with every release, so that browsers see a new worker and store the new screens. */
export const CACHE_VERSION = `tovrik-app-shell-v27-brand-${BRAND_ASSET_VERSION}-${__SHELL_CONTENT_VERSION__}`

/** This one outlives every release. */
export const ERROR_QUEUE_CACHE = 'tovrik-service-worker-errors-v1'
