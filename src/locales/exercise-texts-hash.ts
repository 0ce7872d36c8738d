/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'c223e85071255ad8d1dcede0bbdf8f991133ff810e5c362f6aebfe989e7859da'
