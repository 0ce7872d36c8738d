/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '401fdd62e3fe69cfaec37858374808b805bf4c1fc1c89e618794460ff37e3068'
