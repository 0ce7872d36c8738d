/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '2c8ac95b13ed97cc517aa073dbefc694a9af65b942c2408917f9cf6e10e4ae4b'
