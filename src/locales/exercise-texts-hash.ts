/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '575c843b09c1c23d980e42d7e1f7434ac9e68201534b3638a89661e24dbb7ebc'
