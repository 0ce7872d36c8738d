/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '877a3001b210bcd714eaaa6ea91742f9604a075046a721e4a643bd5cbc4f5769'
