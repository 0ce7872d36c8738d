/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'f08c908102a8e95318cfeb97f229ca00fcff0b89aee3731712f618e4f75fda1f'
