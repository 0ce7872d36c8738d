// Logs sets into the given database until it is killed. Prints its session token, then the id of each acknowledged set.
import { writeSync } from 'node:fs'
import { createBackend } from '../backend'
import { systemDrill } from '../history/routines'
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

function post(path: string, input: object): void {
  const { status } = backend.answer({ method: 'POST', path, bearer, input })
  if (status !== 200) throw new Error(`${path} was answered with ${status}`)
}

writeSync(1, `${bearer}\n`)
post('/add_day', { dayId: 'day', date: '2026-03-01', entryMode: 'historical', ownWeight: { value: 80, unit: 'kg' } })
for (let number = 1; ; number++) {
  const id = `set-${number}`
  const lift = {
    drillId: systemDrill('barbell_squat').id,
    repetitions: 5,
    rir: 2,
    load: { value: 40 + number, unit: 'kg' },
  }
  post('/add_exercise', { dayId: 'day', clientExerciseId: id, clientMutationId: id, ...lift })
  writeSync(1, `${id}\n`)
}
