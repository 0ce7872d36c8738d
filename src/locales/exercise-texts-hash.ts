/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '2f54cabb115f11b38b61d794a6c55aa0547e8392f90a6bb94740a782ace243aa'
