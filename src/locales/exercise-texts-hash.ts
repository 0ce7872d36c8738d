/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '03e5f017e62e8b0dff48ef679972cc53fcc5ffa3701d3887d2700401994233fd'
