import { appendFileSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin } from 'vite'

const typefaces = ['@fontsource-variable/archivo', '@fontsource/bebas-neue', '@fontsource/lilita-one']

const licenceOf = (name: string) => readFileSync(`node_modules/${name}/LICENSE`, 'utf8').trim()

/** Completes the build's list, which leaves out typefaces, and the terms of packages that bring no text of them. */
export function missingLicences(fileName: string): Plugin {
  return {
    name: 'tovrik:missing-licences',
    apply: 'build',
    writeBundle({ dir = '' }) {
      for (const name of typefaces) appendFileSync(join(dir, fileName), `\n## ${name}\n\n${licenceOf(name)}\n`)
      const apacheTerms = licenceOf('@capacitor-firebase/authentication')
      appendFileSync(join(dir, fileName), `\n## The terms of Apache-2.0\n\n${apacheTerms}\n`)
    },
  }
}
