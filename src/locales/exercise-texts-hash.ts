/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a9ea2cb66e13a31d57a44e310918c4191870666bb8b89bea46e038778be586b1'
