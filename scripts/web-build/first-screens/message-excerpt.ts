import { flattenMessages, type MessageTree } from '../../../src/locales/message-format.ts'

/**
 * Keys are typed, so each is written out in the code, or at least its beginning is: "dates.today", `dates.${day}`.
 * Whatever else looks like one only costs a few bytes. A whole key that its quote closes is no beginning of others.
 */
export function keysNamedIn(code: string, catalogue: MessageTree): Set<string> {
  const keys = [...flattenMessages(catalogue).keys()]
  const named = [...code.matchAll(/(?<=["'`])\w+\.[\w.]*(?=(["'`])?)/g)].flatMap(([name, quote]) =>
    quote && keys.includes(name) ? [name] : keys.filter((key) => key.startsWith(name)),
  )
  return new Set(named)
}

/** The texts whose keys are wanted, in the shape of the catalogue. */
export function excerptOf(tree: MessageTree, isWanted: (key: string) => boolean, prefix = ''): MessageTree {
  const kept = Object.entries(tree).flatMap(([name, branch]): [string, string | MessageTree][] => {
    if (typeof branch === 'string') return isWanted(prefix + name) ? [[name, branch]] : []
    const excerpt = excerptOf(branch, isWanted, `${prefix}${name}.`)
    return Object.keys(excerpt).length > 0 ? [[name, excerpt]] : []
  })
  return Object.fromEntries(kept)
}
