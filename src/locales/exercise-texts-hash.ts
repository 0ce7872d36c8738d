/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '6fd13087b02961d29c989361c7949fec842f16e3e3d8156081b852b98a679dcb'
