/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '2ff4ee6c4987bf94533e5d27055955454719979711d6ab6be12631a2ddea2a92'
