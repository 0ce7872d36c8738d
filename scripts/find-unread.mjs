// Finds what stores and composables return though nothing reads it, and the events of components that nobody hears.
// It goes by names alone, so that it takes a second. What it names is unused; what has a common name may escape it.
import { readdirSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

const texts = new Map()
for (const root of ['src', 'server', 'tests', 'bench']) {
  for (const name of readdirSync(root, { recursive: true })) {
    const file = `${root}/${name.replaceAll('\\', '/')}`
    if (/\.(ts|vue)$/.test(file) && !file.startsWith('src/locales/')) texts.set(file, readFileSync(file, 'utf8'))
  }
}
const sources = [...texts].filter(([file]) => /^src\/(?!.*\.(test|browser|gallery|fixture)\.)/.test(file))

/** The one file that has a word, or null once several have it. */
const soleFiles = new Map()
for (const [file, text] of texts) {
  for (const word of new Set(text.match(/\w+/g))) soleFiles.set(word, soleFiles.has(word) ? null : file)
}

const givesMembers = /^(export )?(function (use|create)[A-Z]|const use\w+ = defineStore)/m

/** The formatter puts a function's own `return {` two spaces in, and the members on that line or four spaces in. */
function membersIn(text) {
  const returned = [...text.matchAll(/^ {2}return \{(?: (.*) \}|\n([\s\S]*?)\n {2}\})$/gm)]
  return returned.flatMap(
    ([, line, lines]) =>
      line?.replace(/\(.*\)/, '').match(/(?<=^|, )\w+/g) ?? lines?.match(/(?<=^ {4}(async )?)\w+/gm) ?? [],
  )
}

/** Listeners (`onPointerup`) are bound all at once, and what a helper returns is read in its own file. */
function isRead(name, file, text) {
  if (soleFiles.get(name) !== file || /^on[A-Z]/.test(name)) return true
  return new RegExp(`\\.${name}\\b|'${name}'|\\{[^{}]*\\b${name}\\b[^{}]*\\} = `).test(text)
}

const usersOf = (file) => sources.filter(([, text]) => text.includes(`/${posix.basename(file)}'`))
const listenersInRecords = new Set(
  sources.flatMap(([file, text]) => (file.endsWith('.ts') && text.match(/\bon[A-Z]\w*/g)) || []),
)

/** Also by the users of its users: what one of them hears may be passed on to the component that it consists of. */
function isHeard(event, file) {
  const camel = event.replace(/-(\w)/g, (_, letter) => letter.toUpperCase())
  const kebab = event.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
  const property = `on${camel[0].toUpperCase()}${camel.slice(1)}`
  const listener = new RegExp(`@(${camel}|${kebab})\\b|\\b${property}\\b`)
  const hears = ([, text]) => listener.test(text)
  return listenersInRecords.has(property) || usersOf(file).some((user) => hears(user) || usersOf(user[0]).some(hears))
}

const problems = sources.flatMap(([file, text]) => {
  const members = file.endsWith('.ts') && givesMembers.test(text) ? membersIn(text) : []
  const events = [
    ...(/defineEmits<\{([\s\S]*?)\}>\(\)/.exec(text)?.[1] ?? '').matchAll(/(?:^ |; |\n {2})'?([\w-]+)'?: \[/g),
  ]
  return [
    ...members.filter((name) => !isRead(name, file, text)).map((name) => `returns ${name}, which nothing reads`),
    ...events.filter(([, name]) => !isHeard(name, file)).map(([, name]) => `emits ${name}, which nobody hears`),
  ].map((problem) => `${file} ${problem}.`)
})
for (const problem of problems) console.error(problem)
process.exitCode = problems.length > 0 ? 1 : 0
