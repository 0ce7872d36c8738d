/** Letters that are more than another one with an accent. */
const plainLetters: Readonly<Record<string, string>> = { æ: 'ae', ø: 'o', å: 'a', ł: 'l', ß: 'ss', œ: 'oe' }

/** Lower-case ASCII words with one space between them: "Knebøy (Smith)" gives "kneboy smith". */
export function foldSearchText(text: string): string {
  return text
    .toLowerCase()
    .replace(/[æøåłßœ]/g, (letter) => plainLetters[letter] ?? letter)
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()
}

/** A name or a query in the three forms that the rules compare. */
export interface FoldedText {
  text: string
  /** Without its spaces. */
  compact: string
  words: string[]
}

/**
 * Words as lifters type them: in short, with a letter too few, in another number or case, or another word for the same.
 */
const nameWordByTypedWord: Readonly<Record<string, string>> = {
  bb: 'barbell',
  db: 'dumbbell',
  kb: 'kettlebell',
  kh: 'kurzhantel',
  lh: 'langhantel',
  dc: 'developpe couche',
  dl: 'deadlift',
  dumbell: 'dumbbell',
  dumbells: 'dumbbells',
  hantla: 'hantle',
  hantlem: 'hantle',
  hantli: 'hantle',
  hantlami: 'hantle',
  sztangi: 'sztanga',
  wyciagu: 'wyciag',
  maszynie: 'maszyna',
  kettlebellem: 'kettlebell',
  guma: 'tasma',
  suwnica: 'suwnicy',
  klata: 'klatka',
  plecy: 'plecow',
  kasipainoilla: 'kasipainot',
  levytangolla: 'levytanko',
  laite: 'kone',
  kyykyt: 'kyykky',
  punnerrukset: 'punnerrus',
  dipit: 'dippi',
  leuat: 'leuanveto',
  kuntopyora: 'pyoraily',
  hantler: 'manualer',
  vaegtstang: 'stang',
  mavebojninger: 'crunches',
  udfald: 'lunges',
  armstraekkere: 'push up',
  benboj: 'knaboj',
  utfallssteg: 'utfall',
  gummiband: 'band',
  halterstang: 'barbell',
  apparaat: 'machine',
  opdrukken: 'push up',
  rugstrekker: 'back extension',
  optrekken: 'pull up',
  uitvalspas: 'lunge',
  beenpress: 'leg press',
  beenpers: 'leg press',
  kniebuigen: 'squat',
  kniebuiging: 'squat',
  kniebuigingen: 'squat',
  ruecken: 'rucken',
  ruckenstrecker: 'back extension',
  bankdruecken: 'bankdrucken',
  liegestutzen: 'liegestutze',
  unterarmstutz: 'plank',
  desplantes: 'zancadas',
  estocadas: 'zancadas',
  stacchi: 'stacco',
  piegamenti: 'flessioni',
  pressa: 'leg press',
  flexoes: 'flexao',
  polia: 'cabo',
  trapez: 'traps',
  trapeze: 'traps',
  trapezes: 'traps',
  trapecio: 'traps',
  trapezio: 'traps',
}
const typedWords = new RegExp(`\\b(?:${Object.keys(nameWordByTypedWord).join('|')})\\b`, 'g')

/** "With" and "on", which a lifter types between the exercise and its equipment, and a name need not have. */
const linkingWords = new Set(['with', 'med', 'mit', 'met', 'con', 'com', 'avec', 'z', 'ze', 'na'])

export function toFoldedText(raw: string): FoldedText {
  const folded = foldSearchText(raw).replace(typedWords, (word) => nameWordByTypedWord[word] ?? word)
  const allWords = folded ? folded.split(' ') : []
  const telling = allWords.filter((word) => !linkingWords.has(word))
  const words = telling.length > 0 ? telling : allWords
  return { text: words.join(' '), compact: words.join(''), words }
}

/** Shorter texts would be found by chance inside words, or across two of them. */
const looseMatchLength = 4

/** "rows" and "presses" name every row and press. */
const isPluralOf = (token: string, word: string) => token === `${word}s` || token === `${word}es`

/** What any word must contain to match the token by one of the rules below. */
export const stemOf = (token: string) => token.replace(/e?s$/, '')

function tokenMatchesWord(token: string, word: string): boolean {
  if (token.length === 1) return word === token
  if (isPluralOf(token, word)) return true
  return token.length < looseMatchLength ? word.startsWith(token) : word.includes(token)
}

export function hasToken(name: FoldedText, token: string): boolean {
  return name.words.some((word) => tokenMatchesWord(token, word))
}

export function hasAllTokens(name: FoldedText, query: FoldedText): boolean {
  return query.words.every((token) => hasToken(name, token))
}

export function equalsQuery(name: FoldedText, query: FoldedText): boolean {
  return name.text === query.text || (query.compact.length >= looseMatchLength && name.compact === query.compact)
}

/** Whether the letters begin that word, and the next ones where they go on: "pushup" begins "push-up". */
function beginAtWord(letters: string, words: readonly string[], index: number): boolean {
  const word = words[index]
  if (word === undefined) return false
  return (
    word.startsWith(letters) || (letters.startsWith(word) && beginAtWord(letters.slice(word.length), words, index + 1))
  )
}

/** In one word of the name, or on from the beginning of one: "t bar" is no straight barbell. */
export function containsQuery(name: FoldedText, query: FoldedText): boolean {
  const { compact, words } = query
  if (words.length === 1 && name.words.some((word) => isPluralOf(query.text, word))) return true
  if (compact.length < looseMatchLength)
    return words.length === 1 ? hasToken(name, query.text) : ` ${name.text}`.includes(` ${query.text}`)
  const isFoundAt = (word: string, index: number) => word.includes(compact) || beginAtWord(compact, name.words, index)
  return name.compact.includes(compact) && name.words.some(isFoundAt)
}

/**
 * Whether the query's words begin words of the name: "chin" in "Chin-up" and not in "Machine", "pushup" in "Push-up". One
 * letter begins too many: "t bar" is no hip thrust with a barbell.
 */
export function hasWordsBeginningWith({ words }: FoldedText, query: FoldedText): boolean {
  const isBegunBy = (token: string) => (word: string) =>
    token.length === 1 ? word === token : word.startsWith(token) || isPluralOf(token, word)
  return (
    query.words.every((token) => words.some(isBegunBy(token))) ||
    words.some((_, index) => beginAtWord(query.compact, words, index))
  )
}

export function foldedWordsOf(names: readonly string[]): string[] {
  return [...new Set(names.flatMap((name) => toFoldedText(name).words))]
}

/** Stricter than `hasAllTokens`: nothing is found in the middle of a word. */
export function consistsOfWords(query: FoldedText, words: readonly string[]): boolean {
  const isKnown = (token: string) => words.some((word) => (token.length >= 3 ? word.startsWith(token) : word === token))
  return query.words.length > 0 && query.words.every(isKnown)
}

export function equalsFoldedName(text: string, query: string): boolean {
  const folded = toFoldedText(query)
  return folded.text !== '' && equalsQuery(toFoldedText(text), folded)
}
