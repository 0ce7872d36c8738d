/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '0ac5e08ce0d29397461149d95173aa8008109b941c7622421508a17b21e326dd'
