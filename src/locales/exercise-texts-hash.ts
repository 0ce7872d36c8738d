/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '9b25c200eb525a15f3e3c6c1fb6bd6b231ec47517b92e288f0bfe557b0be5307'
