/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '46b0f6f454fa4f1019727429e79c78e0a378080fc92014309f242be84dc8a0bd'
