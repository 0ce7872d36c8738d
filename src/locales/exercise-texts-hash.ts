/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'b499ea789ff83f083e41a4b2531af42bfa072630927ab24b6a9cf93c7b4bc6c6'
