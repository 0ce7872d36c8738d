import type { MessageKey } from './message-types'

/**
 * A failure that a lifter can do something about, with the text that says what. Every other error is for developers:
 * nobody shows its message.
 */
export class MessageError extends Error {
  override readonly name = 'MessageError'

  constructor(
    readonly messageKey: MessageKey,
    /** Which of several things the text is about. */
    readonly subject = '',
  ) {
    super(messageKey)
  }
}
