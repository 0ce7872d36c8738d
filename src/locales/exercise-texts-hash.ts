/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '6caa4e130f03d4f38d7071f5a8f901772253964a2e968582861f82f103886c09'
