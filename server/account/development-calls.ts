import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import * as v from 'valibot'
import type { CredentialReply, MuscleMaskReference, SaveMuscleMaskReply } from '@/domain/api/account-wire'
import { CallError, notFound } from '../calls/call-error'
import { type Call, defineOpenCall, defineRead } from '../calls/define-call'
import { idShape, noInputShape, numberShape } from '../calls/shapes'
import { createIdentity, findIdentity } from '../identity/identities'

const forbidden = (message: string) => new CallError(403, 'forbidden', message)

const devLogin = defineOpenCall(
  { method: 'POST', path: '/dev_login', input: v.object({ uid: idShape }) },
  ({ db, tokens, nowMs }, { uid }): CredentialReply => {
    const identity =
      findIdentity(db, uid) ??
      createIdentity(db, { id: uid, provider: 'development', email: null, emailVerified: false, createdAt: nowMs })
    // Development shares its database with the real diary.
    if (identity.provider !== 'development') throw forbidden('This account has a sign-in of its own.')
    return { credential: tokens.issueSessionToken(identity) }
  },
)

const maskPath = '/save_muscle_mask_reference'
const maskMapShape = v.record(v.string(), v.array(v.array(v.object({ x: numberShape, y: numberShape }))))

function muscleMaskCalls(file: string, ownerEmails: readonly string[]): Call[] {
  const save = defineRead(
    { method: 'POST', path: maskPath, input: v.object({ male: maskMapShape, female: maskMapShape }) },
    ({ db, userId }, reference): SaveMuscleMaskReply => {
      const email = findIdentity(db, userId)?.email
      if (!ownerEmails.some((owner) => owner.toLowerCase() === email)) throw forbidden('Only the owner may save masks.')
      writeFileSync(`${file}.new`, JSON.stringify(reference), { flush: true })
      renameSync(`${file}.new`, file)
      return { path: file }
    },
  )
  const read = defineOpenCall({ method: 'GET', path: maskPath, input: noInputShape }, (): MuscleMaskReference => {
    if (!existsSync(file)) throw notFound('muscle_mask_reference')
    return JSON.parse(readFileSync(file, 'utf8'))
  })
  return [save, read]
}

/** The calls that exist under `npm run dev` only. */
export function developmentCalls(options: { ownerEmails: readonly string[]; muscleMaskFile: string }): Call[] {
  return [devLogin, ...muscleMaskCalls(options.muscleMaskFile, options.ownerEmails)]
}
