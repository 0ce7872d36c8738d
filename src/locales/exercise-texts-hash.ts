/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '461ddf9664819e878169fbb65ca92dde62833f59869672fe855ecf487bbee39c'
