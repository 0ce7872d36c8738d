/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'd5c73e35b1f17f3935a76be17ec9472ffa831447e7ddebc824e8538a1acd4ef4'
