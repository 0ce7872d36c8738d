import { millisecondsPerHour } from '@/domain/basics/calendar-dates'

const freeGuesses = 3
const longestPauseMs = 60_000

export type GuessLimit = ReturnType<typeof createGuessLimit>

/**
 * Makes guessing passwords slow: after a few wrong ones in a row, each doubles the pause before the next for that account.
 * Every caller has a count of their own, so that nobody can keep the account's owner out.
 */
export function createGuessLimit(clock: () => number) {
  const accounts = new Map<string, Map<string, { guesses: number; openAt: number }>>()

  function callersOf(identityId: string, now: number) {
    const callers = accounts.get(identityId) ?? new Map<string, { guesses: number; openAt: number }>()
    accounts.set(identityId, callers)
    for (const [caller, { openAt }] of callers) if (openAt + millisecondsPerHour < now) callers.delete(caller)
    return callers
  }

  return {
    /** False when it is too early. Counts before the password is checked, as guesses may come all at once. */
    mayGuess(identityId: string, caller: string): boolean {
      const now = clock()
      const callers = callersOf(identityId, now)
      const { guesses, openAt } = callers.get(caller) ?? { guesses: 0, openAt: 0 }
      if (now < openAt) return false
      const pauseMs = guesses < freeGuesses ? 0 : Math.min(1000 * 2 ** (guesses - freeGuesses), longestPauseMs)
      callers.set(caller, { guesses: guesses + 1, openAt: now + pauseMs })
      return true
    },
    /** The password was right. */
    forget: (identityId: string, caller: string) => void accounts.get(identityId)?.delete(caller),
    /** There is a new password, of which nobody has guessed anything. */
    forgetAll: (identityId: string) => void accounts.delete(identityId),
  }
}
