/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '780fff8cc81ab73d0c3bcda581e51fa26bdaa7855374df081ea30c804795ca02'
