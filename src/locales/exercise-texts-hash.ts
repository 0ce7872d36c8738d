/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a6a9afe0f3c0fa17b36023a30dacf8798807d9dc842749464e63af1805fa15b1'
