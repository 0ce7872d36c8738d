import { posix } from 'node:path'

/** The folders of `src`, lowest first. Folders on one row are neighbours and never import each other. */
const floors = [
  ['locales'],
  ['domain'],
  ['services'],
  ['planning'],
  ['training-log'],
  ['ui'],
  ['shell'],
  ['widgets'],
  ['drills'],
  ['home', 'training-day', 'stats', 'plans', 'account'],
  ['app'],
]

/** The rooms of a folder that build on each other, lowest first. The files beside them are a room with the folder's name. */
const rooms: Record<string, readonly string[]> = {
  'training-day': ['prescription', 'set-logger', 'rest', 'live-deck', 'coach', 'day', 'exercise', 'training-day'],
  'training-log': [
    'queues',
    'insights',
    'store',
    'getters',
    'rest',
    'profile',
    'preferences',
    'own-drills',
    'sets',
    'days',
    'reads',
    'training-log',
    'health',
    'activity',
    'records',
    'programs',
    'recommendation',
    'cache',
    'sending',
    'sync',
  ],
}

const floorOf = (folder: string) => floors.findIndex((row) => row.includes(folder))
const folderOf = (path: string) => (path.startsWith('src/') ? (path.split('/')[1] ?? '') : '')

/** Rules run on the phone and on the server alike, so they know no framework, storage or network. */
const isRule = (path: string) => /^src\/(locales|domain|planning(?!\/stores\/))/.test(path)

function targetOf(file: string, specifier: string): string | null {
  if (specifier.startsWith('@/')) return `src/${specifier.slice(2)}`
  return specifier.startsWith('.') ? posix.join(posix.dirname(file), specifier) : null
}

function folderViolation(from: string, to: string): string | null {
  if (from === to || floorOf(from) < 0 || floorOf(to) < 0) return null
  if (floorOf(to) > floorOf(from))
    return `${to} lies above ${from}. Move the thing down to ${from} or below, or let app hand it over at start-up.`
  if (floorOf(to) === floorOf(from))
    return `one screen folder never imports another. What ${from} and ${to} share belongs in widgets or below.`
  if (from === 'ui' && (to === 'planning' || to === 'training-log'))
    return 'ui knows nothing of training. Take it as a property or a slot, or move the component to widgets.'
  return null
}

function roomViolation(file: string, target: string): string | null {
  const order = rooms[folderOf(file)]
  if (!order || folderOf(file) !== folderOf(target)) return null
  const roomOf = (path: string) => path.split('/').slice(1, -1)[1] ?? folderOf(path)
  const [from, to] = [roomOf(file), roomOf(target)]
  const isBelow = order.includes(from) && order.indexOf(to) > order.indexOf(from)
  return isBelow ? `${to} builds on ${from}, and ${from} knows nothing of it.` : null
}

/** Why `file` may not import `specifier`, or null when it may. Paths are relative to the project's root. */
export function importViolation(file: string, specifier: string): string | null {
  const target = targetOf(file, specifier)
  if (target === null) return isRule(file) ? 'rules import no package. This belongs in services or in a store.' : null
  if (!target.startsWith('src/'))
    return file.startsWith('src/') ? 'the app imports nothing from outside src. Move the thing into src.' : null
  if ((isRule(file) || file.startsWith('server/')) && !isRule(target))
    return 'rules and the server import only domain and the rules of planning. Move the pure part there.'
  return folderViolation(folderOf(file), folderOf(target)) ?? roomViolation(file, target)
}

/** What the home screen and the log's latest month are made of. A start shows them before it has read the older days. */
const shownEarly = /^src\/(home\/(cards|log|screen|status)|widgets|training-log\/(activity|recommendation))\//

/** Why this line may not stand in `file`, or null when it may. */
export function earlyReadViolation(file: string, line: string): string | null {
  if (!shownEarly.test(file) || !/\blog\.days\b/.test(line)) return null
  return 'right after a start, these are only some. Read recentDays, or allDays, which is null until it is whole.'
}
