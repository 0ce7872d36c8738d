/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a68a5acc23478da8aa2e6ca9ba8a83f91e6792564dca8eece1530afd5968544f'
