import * as v from 'valibot'
import { type CredentialReply, deleteAccountConfirmation } from '@/domain/api/account-wire'
import { defineOpenCall, refusedBearer } from '../calls/define-call'
import { noInputShape } from '../calls/shapes'
import { deleteIdentity } from '../identity/identities'

const refreshToken = defineOpenCall(
  { method: 'GET', path: '/refresh_token', input: noInputShape },
  (call): CredentialReply => {
    const { tokens, bearer } = call
    const identity = tokens.readIdToken(bearer)
    if (!identity?.emailVerified) throw refusedBearer(call, 'An ID token of a verified address is needed.')
    return { credential: tokens.issueSessionToken(identity) }
  },
)

const deleteAccount = defineOpenCall(
  { method: 'POST', path: '/delete_account', input: v.object({ confirmation: v.literal(deleteAccountConfirmation) }) },
  (call) => {
    const { db, tokens, bearer } = call
    const identity = tokens.readIdToken(bearer, { mustBeFresh: true })
    if (!identity) throw refusedBearer(call, 'A fresh ID token is needed.')
    deleteIdentity(db, identity.id)
    return { success: true }
  },
)

export const sessionCalls = [refreshToken, deleteAccount]
