/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '7d385c58cf853c86c9e830c7950a312339ba740dd7e1a10b9ba7ee8c0244b58b'
