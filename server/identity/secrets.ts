import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'

const deriveKey = promisify<string, string, number, Buffer>(scrypt)

export function randomText(bytes: number): string {
  return randomBytes(bytes).toString('base64url')
}

/** What is stored of a random code, so that a copy of the database opens nothing. */
export function fingerprintOf(code: string): string {
  return createHash('sha256').update(code).digest('base64url')
}

/** Takes the same time wherever the two differ. */
export function isSameSecret(first: string, second: string): boolean {
  return timingSafeEqual(Buffer.from(fingerprintOf(first)), Buffer.from(fingerprintOf(second)))
}

export async function hashPassword(password: string, salt = randomText(16)): Promise<string> {
  return `${salt}:${(await deriveKey(password, salt, 64)).toString('base64url')}`
}

export async function matchesPassword(password: string, passwordHash: string): Promise<boolean> {
  return isSameSecret(await hashPassword(password, passwordHash.split(':')[0]), passwordHash)
}
