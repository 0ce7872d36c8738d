/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '38a9c423bc91b865def752c35b410c4ca10afacc2e21c327bdb073cdbb5e826e'
