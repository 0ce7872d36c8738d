/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '1f53e6df4c9b7ef7d484f3b5b70ff2fb6bbfd12a114e611ce4beb86b413a1a41'
