const freeGuesses = 3
const longestPauseMs = 60_000

export type GuessLimit = ReturnType<typeof createGuessLimit>

/** Makes guessing passwords slow: after a few wrong ones in a row, each doubles the pause before the account's next. */
export function createGuessLimit(clock: () => number) {
  const accounts = new Map<string, { guesses: number; openAt: number }>()
  return {
    /** False when it is too early. Counts before the password is checked, as guesses may come all at once. */
    mayGuess(identityId: string): boolean {
      const { guesses, openAt } = accounts.get(identityId) ?? { guesses: 0, openAt: 0 }
      const now = clock()
      if (now < openAt) return false
      const pauseMs = guesses < freeGuesses ? 0 : Math.min(1000 * 2 ** (guesses - freeGuesses), longestPauseMs)
      accounts.set(identityId, { guesses: guesses + 1, openAt: now + pauseMs })
      return true
    },
    /** The password was right. */
    forget: (identityId: string) => void accounts.delete(identityId),
  }
}
