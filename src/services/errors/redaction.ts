const secretNames = 'id_token|access_token|refresh_token|token|credential|authorization|code|api_key'

const redactions: readonly (readonly [RegExp, string])[] = [
  [/\bBearer\s+[^\s,;]+/gi, 'Bearer [REDACTED]'],
  [/\bsts1~[\w-]+~[\w-]+/g, '[REDACTED_SESSION]'],
  [/\beyJ[\w-]*\.[\w-]+\.[\w-]+/g, '[REDACTED_JWT]'],
  [new RegExp(`([?&#](?:${secretNames}|current)=)[^&#\\s]*`, 'gi'), '$1[REDACTED]'],
  [new RegExp(`("(?:${secretNames}|password|secret)"\\s*:\\s*)"(?:[^"\\\\]|\\\\.)*"`, 'gi'), '$1"[REDACTED]"'],
]

// The domain is optional so that a long run without an at sign is passed once, not once for each of its characters.
const possibleEmail = /[\w.%+-]+(@[a-z\d.-]+\.[a-z]{2,})?/gi

/** Takes credentials, passwords and e-mail addresses out of a text, and only then cuts it. */
export function redactSensitiveText(text: string, maximumLength = 16_000): string {
  return redactions
    .reduce((redacted, [secret, replacement]) => redacted.replace(secret, replacement), text)
    .replace(possibleEmail, (match, domain) => (domain ? '[REDACTED_EMAIL]' : match))
    .slice(0, maximumLength)
}
