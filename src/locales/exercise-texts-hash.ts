/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a17014894d25ffb41425baf0316bf5bad3951a6f2c563259f702c1a97fceb2b9'
