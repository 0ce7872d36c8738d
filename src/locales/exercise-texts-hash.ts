/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'aa06500bb0649a0d5201315b193492b60ac6756783ff843bbeb4238c494e7bd9'
