/*
 * Labels the main navigation tabs in Danish.
 */
import type { tabs as english } from '../en/tabs'
import type { Translation } from '../message-types'

/**
 * Keys identify the tab and need not match the visible word: `stats` shows Fremgang and
 * `allSessions` shows Log. Change the label freely, but leave the key alone.
 */
export const tabs = {
  home: 'Hjem',
  stats: 'Fremgang',
  allSessions: 'Log',
  programs: 'Programmer',
  templates: 'Gemte træninger',
} as const satisfies Translation<typeof english>
