/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'fcacb29269315b2e5e4a21fabb6b704dac36a4a00dc10f91c94981477a7efba0'
