import type { feedback as english } from '../en/feedback'
import type { Translation } from '../message-types'

export const feedback = {
  settingsTitle: 'Ljud vid firande',
  settingsBody:
    'För rekord, slutförda träningspass och annat att fira på den här enheten. Vibrationen är kvar även när ljudet är av.',
} as const satisfies Translation<typeof english>
