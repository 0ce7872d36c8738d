/** The exercises' texts, a file for each language that they are written in. `npm run catalogue` writes them all. */
export const exerciseTextFiles = {
  de: () => import('./de.json?raw'),
  en: () => import('./en.json?raw'),
  fi: () => import('./fi.json?raw'),
  fr: () => import('./fr.json?raw'),
  no: () => import('./no.json?raw'),
  pl: () => import('./pl.json?raw'),
  sv: () => import('./sv.json?raw'),
}
