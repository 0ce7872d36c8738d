// Writes notes into the given database until it is killed, and prints the number of each acknowledged one.
import { writeSync } from 'node:fs'
import { createBackend } from '../backend'
import { createIdentity } from '../identity/identities'

const backend = createBackend({ dataFile: process.argv[2] ?? ':memory:', purpose: 'diary' })
const identity = createIdentity(backend.db, {
  id: 'writer',
  provider: 'development',
  email: null,
  emailVerified: false,
  createdAt: 0,
})
const bearer = backend.identity.tokens.issueSessionToken(identity)

for (let drillId = 1; ; drillId++) {
  const input = { drillId, note: 'Seat 4', clientMutationId: `note-${drillId}` }
  const { status } = backend.answer({ method: 'POST', path: '/set_drill_note', bearer, input })
  if (status !== 200) throw new Error(`A note was answered with ${status}`)
  writeSync(1, `${drillId}\n`)
}
