import { distinct } from '@/domain/basics/lists'
import { setInputLimits } from '@/domain/sets/validation/set-input'
import type { MessageKey } from '@/locales/message-types'

const separator = ' · '

/** A quick comment is stored as its text, in the language of the day. */
export const quickSetComments = [
  { id: 'spotter', key: 'drill.liveDeckQuickSetCommentSpotter' },
  { id: 'short-range', key: 'drill.liveDeckQuickSetCommentShortRange' },
  { id: 'technique-focus', key: 'drill.liveDeckQuickSetCommentTechniqueFocus' },
  { id: 'movement-pause', key: 'drill.liveDeckQuickSetCommentMovementPause' },
  { id: 'controlled-lowering', key: 'drill.liveDeckQuickSetCommentControlledLowering' },
  { id: 'drop-set', key: 'drill.liveDeckQuickSetCommentDropSet' },
  { id: 'rest-pause', key: 'drill.liveDeckQuickSetCommentRestPause' },
] as const satisfies readonly { id: string; key: MessageKey }[]

export function commentPartsOf(note: string): string[] {
  return note
    .split(separator)
    .map((part) => part.trim())
    .filter(Boolean)
}

/** Blank comments, and those that the note already has, are left out. */
export function noteWithComments(note: string, comments: readonly string[]): string {
  const parts = commentPartsOf(note)
  const added = distinct(comments.flatMap(commentPartsOf)).filter((comment) => !parts.includes(comment))
  return added.length > 0 ? [...parts, ...added].join(separator) : note
}

export function noteWithoutComment(note: string, comment: string): string {
  const parts = commentPartsOf(note)
  const index = parts.indexOf(comment)
  return parts.filter((_, each) => each !== index).join(separator)
}

/** How long one more comment may be before the note would be cut when the set is logged. */
export function commentRoomOf(note: string): number {
  return Math.max(0, setInputLimits.noteLength - (note ? note.length + separator.length : 0))
}
