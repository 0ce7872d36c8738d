/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '257ef5139276018f673be6aaa4db83b8899f553408cc01a02934c3319e81c1dd'
