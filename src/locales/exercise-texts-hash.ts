/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a6aec43b92478360a764ee8413e294bba3c03fef7c9388efddb32f0b4187acbc'
