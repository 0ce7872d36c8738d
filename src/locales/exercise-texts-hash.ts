/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '9b0b9147e589bcb1a6262f6ffe703504ee963fce7266efeeccfe03549223bf43'
