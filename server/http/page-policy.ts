/**
 * What the app's page may load and run. Sign-in tokens lie in its storage, so no foreign script may run there, and no
 * foreign page may frame it. Styles may stand in the page; a small worker, some pictures and the smallest font come as data.
 */
export const pagePolicy = [
  "default-src 'self'",
  "img-src 'self' data:",
  "font-src 'self' data:",
  "style-src 'self' 'unsafe-inline'",
  "worker-src 'self' data:",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'none'",
].join('; ')
