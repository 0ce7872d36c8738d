import type { IncomingMessage, ServerResponse } from 'node:http'
import { CallError } from '../calls/call-error'
import { parseInput } from '../calls/shapes'
import { callerOf } from '../http/caller'
import { sendJson, sendPage } from '../http/replies'
import { longestStrangerBytes, readFormBody, readJsonBody } from '../http/request-body'
import { accountOperations, operationShape } from './account-operations'
import {
  closedSignInPage,
  deadLinkPage,
  emailVerifiedPage,
  newPasswordPage,
  passwordChangedPage,
  signInPopupPage,
} from './identity-pages'
import { IdentityRefusal, type IdentityService } from './identity-service'
import { holderOfCode, mailLinkPath, resetPasswordWithCode, verifyEmailWithCode } from './mail-codes'
import { minPasswordLength } from './password-rules'
import { renewSignIn } from './sign-ins'

// The web client asks a local service at the provider's host names, put in front of the path.
const operationPrefix = '/identitytoolkit.googleapis.com/v1/accounts:'
const tokenPath = '/securetoken.googleapis.com/v1/token'
const popupPath = '/emulator/auth/handler'
const mailsPath = /^\/emulator\/v1\/projects\/[^/]+\/oobCodes$/

export function isIdentityPath(path: string): boolean {
  return /^\/((identitytoolkit|securetoken)\.googleapis\.com|emulator)\//.test(path)
}

async function followMailLink(service: IdentityService, url: URL, request: IncomingMessage): Promise<string> {
  const code = url.searchParams.get('oobCode') ?? ''
  if (url.searchParams.get('mode') !== 'resetPassword') {
    verifyEmailWithCode(service, code)
    return emailVerifiedPage
  }
  holderOfCode(service, code, 'PASSWORD_RESET')
  const { newPassword = '' } = await readFormBody(request)
  if (newPassword.length < minPasswordLength) return newPasswordPage
  await resetPasswordWithCode(service, code, newPassword)
  return passwordChangedPage
}

async function answerClient(
  service: IdentityService,
  url: URL,
  request: IncomingMessage,
  isProxied: boolean,
): Promise<object> {
  const path = url.pathname
  const { mails } = service.mailbox
  if (mails && mailsPath.test(path)) return { oobCodes: mails }
  if (path === tokenPath) return renewSignIn(service, (await readFormBody(request)).refresh_token ?? '')
  const operation = path.startsWith(operationPrefix) && accountOperations.get(path.slice(operationPrefix.length))
  if (!operation) throw new CallError(404, 'not_found', 'There is no such call.')
  const input = parseInput(operationShape, await readJsonBody(request, longestStrangerBytes))
  return operation(service, input, { origin: url.origin, caller: callerOf(request, isProxied) })
}

function sendRefusal(response: ServerResponse, status: number, message: string): Promise<void> {
  return sendJson(response, status, { error: { code: status, message } })
}

export async function answerIdentityRequest(
  service: IdentityService,
  url: URL,
  response: ServerResponse,
  isProxied: boolean,
) {
  const isMailLink = url.pathname === mailLinkPath
  try {
    if (url.pathname === popupPath) await sendPage(response, 200, isProxied ? closedSignInPage : signInPopupPage)
    else if (isMailLink) await sendPage(response, 200, await followMailLink(service, url, response.req))
    else await sendJson(response, 200, await answerClient(service, url, response.req, isProxied))
  } catch (error) {
    if (error instanceof CallError) await sendRefusal(response, error.status, error.code.toUpperCase())
    else if (!(error instanceof IdentityRefusal)) throw error
    else if (isMailLink) await sendPage(response, 400, deadLinkPage)
    else await sendRefusal(response, 400, error.message)
  }
}
