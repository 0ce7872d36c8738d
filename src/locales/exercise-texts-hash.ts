/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'e89127829722270b0d6b3b6967bb5f26a55fc8694004261e22e7c452bbd54040'
