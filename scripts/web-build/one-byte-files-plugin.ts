import type { Plugin } from 'vite'

/** Any character that a browser can't keep in one byte. */
const wideCharacter = /[\u0100-\u{10ffff}]/gu

const hexOf = (unit: number) => unit.toString(16).padStart(4, '0')
const escapeInScript = (wide: string) => [...Array(wide.length).keys()].map((at) => `\\u${hexOf(wide.charCodeAt(at))}`)
const escapeInStyles = (wide: string) => `\\${wide.codePointAt(0)?.toString(16)} `

/** The same code with its wide characters escaped; as it is where they are many, as in the texts of most languages. */
export function inOneByte(fileName: string, code: string): string {
  const count = code.match(wideCharacter)?.length ?? 0
  if (count * 1000 > code.length) return code
  const isStyles = fileName.endsWith('.css')
  return code.replace(wideCharacter, (wide) => (isStyles ? escapeInStyles(wide) : escapeInScript(wide).join('')))
}

/**
 * A single dash has the browser keep all of a file at two bytes a character, which every start then pays for as it
 * decodes, parses and compiles the first files. Minifying undoes escapes in the source, so they are written at the end.
 */
export function oneByteFiles(): Plugin {
  return {
    name: 'tovrik:one-byte-files',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === 'chunk') file.code = inOneByte(file.fileName, file.code)
          else if (file.fileName.endsWith('.css') && typeof file.source === 'string')
            file.source = inOneByte(file.fileName, file.source)
        }
      },
    },
  }
}
