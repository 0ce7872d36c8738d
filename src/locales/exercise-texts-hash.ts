/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '3f54a07de3e790767093cc319c5caaedfeaac98c97e80a1dd3485b10435315b7'
