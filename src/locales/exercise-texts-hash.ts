/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '77e3e395ffa03cc5a5ead420c51ffb9c438c0512aca2dab91c372754325330e3'
