/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '30784b6b19692d4e69fa76c0bae84b6809be23fb44acbf8659138173906980d0'
