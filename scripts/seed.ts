// Fills a new local account with training: `npm run seed`, or `npm run seed -- --reference --seed 7`.
import { parseArgs } from 'node:util'
import { createBackend } from '../server/backend'
import { historySizes } from '../server/history/seed-history'
import { createSeededAccount } from '../server/history/seeded-account'
import { findIdentityByEmail } from '../server/identity/identities'
import { hashPassword, randomText } from '../server/identity/secrets'
import { localDataFile, stop } from './serving/serve-locally'

const usage = 'Usage: npm run seed -- [--reference] [--seed WHOLE_NUMBER]'

function readArguments() {
  try {
    return parseArgs({ options: { reference: { type: 'boolean' }, seed: { type: 'string', default: '1' } } }).values
  } catch {
    return stop(usage)
  }
}

const { reference, seed } = readArguments()
if (!/^\d{1,9}$/.test(seed)) stop(usage)
const size = reference ? 'reference' : 'halfYear'
const backend = createBackend({ dataFile: localDataFile, purpose: 'diary' })

function freeAddress(number = 1): string {
  const email = `lifter${number}@example.com`
  return findIdentityByEmail(backend.db, email) ? freeAddress(number + 1) : email
}

const email = freeAddress()
const password = randomText(9)
console.log(`Writing ${historySizes[size].workouts} workouts to ${localDataFile} …`)
createSeededAccount(backend, { email, passwordHash: await hashPassword(password) }, { size, seed: Number(seed) })
backend.db.close()
console.log(`Run "npm start" and sign in with\n  e-mail    ${email}\n  password  ${password}`)
