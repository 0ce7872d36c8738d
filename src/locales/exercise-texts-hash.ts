/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '9f0d5b0055c28e7a45cee2ea971a6bc8a321474a2c4e5b4eea313bc9181970ac'
