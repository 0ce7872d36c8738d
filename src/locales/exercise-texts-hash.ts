/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'f279f3bc85520030bcd79d70c74bec4cb6700a975d000c1c4ed0ca3df7ad77c0'
