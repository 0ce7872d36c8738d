import * as v from 'valibot'
import { isOneOf, parseJsonOrNull, recordOrEmpty, textOrNull } from '@/domain/basics/unknown-values'
import { isEmailAddress } from './email-address'
import { createIdentity, deleteIdentity, findIdentityByEmail, type Identity } from './identities'
import { type IdentityService, refuse } from './identity-service'
import { hasEnoughMails, holderOfCode, mailCode, resetPasswordWithCode, verifyEmailWithCode } from './mail-codes'
import { mailPurposes } from './mailbox'
import { hashNewPassword } from './password-rules'
import { matchesPassword } from './secrets'
import { startSignIn } from './sign-ins'

const text = v.nullish(v.string(), '')

/** The fields of all operations; an absent one is the empty text. */
export const operationShape = v.object({
  email: text,
  password: text,
  newPassword: text,
  idToken: text,
  oobCode: text,
  requestType: text,
  requestUri: text,
})

type Operation = (
  service: IdentityService,
  body: v.InferOutput<typeof operationShape>,
  from: { origin: string; caller: string },
) => object | Promise<object>

const requireAddress = (email: string) => (isEmailAddress(email) ? email : refuse('INVALID_EMAIL'))

const holderOfAddress = ({ db }: IdentityService, email: string) =>
  findIdentityByEmail(db, requireAddress(email)) ?? refuse('EMAIL_NOT_FOUND')

const holderOfToken = ({ tokens }: IdentityService, idToken: string) =>
  tokens.readIdToken(idToken) ?? refuse('INVALID_ID_TOKEN')

function describe({ id, email, emailVerified, displayName, provider, createdAt }: Identity): object {
  const profile = { email, ...(displayName && { displayName }) }
  return {
    localId: id,
    ...profile,
    emailVerified,
    createdAt: String(createdAt),
    providerUserInfo: [{ providerId: provider, rawId: email, ...profile }],
  }
}

const signUp: Operation = async (service, body, { caller }) => {
  const { db, clock, guessLimit } = service
  const email = requireAddress(body.email)
  // Each keeps a thread busy that answers wait for. Without a proxy, only this machine can ask.
  if (caller && !guessLimit.mayGuess('any new account', caller)) refuse('TOO_MANY_ATTEMPTS_TRY_LATER')
  const passwordHash = await hashNewPassword(body.password)
  return db.transaction(() => {
    if (findIdentityByEmail(db, email)) refuse('EMAIL_EXISTS')
    const fields = { email, passwordHash, emailVerified: false, createdAt: clock() }
    return startSignIn(service, createIdentity(db, { provider: 'password', ...fields }))
  })
}

const signInWithPassword: Operation = async (service, { email, password }, { caller }) => {
  const { id, passwordHash } = holderOfAddress(service, email)
  if (!service.guessLimit.mayGuess(id, caller)) refuse('TOO_MANY_ATTEMPTS_TRY_LATER')
  const isRight = passwordHash !== null && (await matchesPassword(password, passwordHash))
  // The account may have been reset or deleted during the wait.
  const identity = holderOfAddress(service, email)
  if (!isRight || identity.passwordHash !== passwordHash) refuse('INVALID_PASSWORD')
  service.guessLimit.forget(id, caller)
  return { ...startSignIn(service, identity), registered: true }
}

/** The local pop-up takes any address at its word, so it must never open an account that began with a password. */
const signInWithIdp: Operation = (service, { requestUri }) => {
  const { db, clock } = service
  const answer = new URLSearchParams(requestUri.split('?')[1])
  const claims = recordOrEmpty(parseJsonOrNull(answer.get('id_token')))
  const email = requireAddress(textOrNull(claims.email) ?? refuse('INVALID_IDP_RESPONSE'))
  const provider = 'google.com'
  return db.transaction(() => {
    const known = findIdentityByEmail(db, email)
    if (known && known.provider !== provider) refuse('EMAIL_EXISTS')
    const displayName = email.slice(0, email.indexOf('@'))
    const identity =
      known ?? createIdentity(db, { provider, email, displayName, emailVerified: true, createdAt: clock() })
    return { ...startSignIn(service, identity), providerId: provider, emailVerified: true, isNewUser: !known }
  })
}

const sendOobCode: Operation = (service, { requestType, idToken, email }, { origin }) => {
  if (!isOneOf(mailPurposes, requestType)) refuse('INVALID_REQ_TYPE')
  const identity = requestType === 'VERIFY_EMAIL' ? holderOfToken(service, idToken) : holderOfAddress(service, email)
  if (!hasEnoughMails(service, identity, requestType)) mailCode(service, identity, requestType, origin)
  // Anybody may ask for a new password, and must not learn from the answer what others have asked.
  else if (requestType === 'VERIFY_EMAIL') refuse('TOO_MANY_ATTEMPTS_TRY_LATER')
  return { email: identity.email }
}

/** Without a new password it only checks the code. */
const resetPassword: Operation = async (service, { oobCode, newPassword }) => {
  const { email } = holderOfCode(service, oobCode, 'PASSWORD_RESET')
  if (newPassword) await resetPasswordWithCode(service, oobCode, newPassword)
  return { email, requestType: 'PASSWORD_RESET' }
}

const deleteAccount: Operation = ({ db, tokens }, { idToken }) => {
  const identity = tokens.readIdToken(idToken, { mustBeFresh: true }) ?? refuse('CREDENTIAL_TOO_OLD_LOGIN_AGAIN')
  deleteIdentity(db, identity.id)
  return {}
}

/** What the provider's web client asks at ".../accounts:NAME". */
export const accountOperations = new Map<string, Operation>([
  ['signUp', signUp],
  ['signInWithPassword', signInWithPassword],
  ['signInWithIdp', signInWithIdp],
  ['lookup', (service, { idToken }) => ({ users: [describe(holderOfToken(service, idToken))] })],
  ['sendOobCode', sendOobCode],
  ['update', (service, { oobCode }) => ({ email: verifyEmailWithCode(service, oobCode).email, emailVerified: true })],
  ['resetPassword', resetPassword],
  ['delete', deleteAccount],
])
