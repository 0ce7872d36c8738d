/** The exercises' texts, a file for each language that they are written in. `npm run catalogue` writes them all. */
export const exerciseTextFiles = {
  da: () => import('./da.json?raw'),
  de: () => import('./de.json?raw'),
  en: () => import('./en.json?raw'),
  es: () => import('./es.json?raw'),
  fi: () => import('./fi.json?raw'),
  fr: () => import('./fr.json?raw'),
  it: () => import('./it.json?raw'),
  nl: () => import('./nl.json?raw'),
  no: () => import('./no.json?raw'),
  pl: () => import('./pl.json?raw'),
  pt: () => import('./pt.json?raw'),
  sv: () => import('./sv.json?raw'),
}
