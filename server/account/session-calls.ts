import * as v from 'valibot'
import { type CredentialReply, deleteAccountConfirmation } from '@/domain/api/account-wire'
import { unauthorized } from '../calls/call-error'
import { defineOpenCall } from '../calls/define-call'
import { noInputShape } from '../calls/shapes'
import { deleteIdentity } from '../identity/identities'

const refreshToken = defineOpenCall(
  { method: 'GET', path: '/refresh_token', input: noInputShape },
  ({ tokens, bearer }): CredentialReply => {
    const identity = tokens.readIdToken(bearer)
    if (!identity?.emailVerified) throw unauthorized('An ID token of a verified address is needed.')
    return { credential: tokens.issueSessionToken(identity) }
  },
)

const deleteAccount = defineOpenCall(
  { method: 'POST', path: '/delete_account', input: v.object({ confirmation: v.literal(deleteAccountConfirmation) }) },
  ({ db, tokens, bearer }) => {
    const identity = tokens.readIdToken(bearer, { mustBeFresh: true })
    if (!identity) throw unauthorized('A fresh ID token is needed.')
    deleteIdentity(db, identity.id)
    return { success: true }
  },
)

export const sessionCalls = [refreshToken, deleteAccount]
