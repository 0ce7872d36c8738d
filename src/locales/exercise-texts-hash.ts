/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '35ec4d390e86ee9562d540fc394e175d609515f1b2271b19edc17757a708b2d8'
