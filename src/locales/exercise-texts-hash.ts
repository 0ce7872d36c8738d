/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'c6503560a4690cc1692abda98e29a5f5bfff0df5d7e661981afb87d1e3c89dfa'
