/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '87a119bbfbe0335824afb0833e4162677a7b566051ecd753643cfdbc3efce11d'
