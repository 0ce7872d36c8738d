/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '3eef3cba4842077a915a983071335e9f4b983c655a039b3b090dfae92e9a704c'
