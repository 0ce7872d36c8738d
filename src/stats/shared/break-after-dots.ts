/** "Bench press · Barbell" as a name that breaks after the dot, so that no line begins with one. */
export const breakAfterDots = (name: string): string => name.replaceAll(' · ', '\u00a0· ')
