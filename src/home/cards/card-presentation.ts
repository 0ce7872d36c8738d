/** A card of the home screen, or a row of the start menu. */
export type CardPresentation = 'card' | 'menu'
