/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'f668db3a0a4a9a2db310cd7da61ce92b10e327176c5c877af9871bdd81367f99'
