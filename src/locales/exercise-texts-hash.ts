/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '02e69ab8f6d102fae9ba027e58f6c6f156b17ec3f01277be0db02bb56a52c5c5'
