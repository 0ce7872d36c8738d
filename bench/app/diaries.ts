import { createBackend } from '../../server/backend'
import type { HistoryOptions } from '../../server/history/seed-history'
import { createSeededAccount } from '../../server/history/seeded-account'
import { hashPassword } from '../../server/identity/secrets'

export type DiarySize = HistoryOptions['size']

export const signInOf = (size: DiarySize) => ({
  email: `${size.toLowerCase()}@example.com`,
  password: 'a long password',
})

/** One account of each size. They end yesterday by the real clock, so that the browser's need not be replaced. */
export async function writeDiaries(
  dataFile: string,
  sizes: readonly DiarySize[] = ['reference', 'tenWorkouts'],
): Promise<void> {
  const backend = createBackend({ dataFile, purpose: 'diary' })
  for (const size of sizes) {
    const { email, password } = signInOf(size)
    createSeededAccount(backend, { email, passwordHash: await hashPassword(password) }, { size, seed: 1 })
  }
  backend.db.close()
}
