/** The looks that every sheet shares, by role. */
export const bottomSheetClasses = {
  backdrop: 'ui-backdrop',
  scrim: 'ui-scrim',
  panel: 'ui-sheet',
  desktopBackdrop: 'ui-backdrop-desktop',
  desktopPanel: 'ui-sheet-desktop',
  handleContainer: 'ui-handle-strip ui-handle-strip-tall',
  handleTarget: 'ui-handle-target',
  handleIndicator: 'ui-handle',
  title: 'ui-sheet-title',
  menuSection: 'ui-menu-section',
  menuRow: 'ui-row ui-menu-row',
  menuRowSelected: 'ui-row-selected',
  menuDivider: 'ui-menu-divider',
  footer: 'ui-sheet-footer',
} as const
