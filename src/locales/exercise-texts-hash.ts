/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '3065d7e5d658f42260a7ec8766518a59a52b0908cb44455f84e16a9c53cef7cf'
