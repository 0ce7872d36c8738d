/** The exercises' texts, a file for each language that they are written in. `npm run catalogue` writes them all. */
export const exerciseTextFiles = {
  en: () => import('./en.json?raw'),
  no: () => import('./no.json?raw'),
}
