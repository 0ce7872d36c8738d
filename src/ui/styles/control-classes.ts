/** The one main action of a screen. */
export const primaryButtonClass = 'ui-action'

/** The quiet button beside or under the main action. */
export const secondaryButtonClass = 'ui-btn'

/** A card to choose, in its two looks. Padding and inner layout are the caller's. */
export const wizardCardIdleClass = 'ui-choice'
export const wizardCardSelectedClass = 'ui-choice ui-choice-selected'
