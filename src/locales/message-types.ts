import type { enMessages } from './en/messages'

type English = typeof enMessages

/** The names in braces of a text; a quoted one is a literal and no placeholder. */
type Placeholders<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? (Name extends `'${string}'` ? never : Name) | Placeholders<Rest>
  : never

type TextWithAll<Name extends string> = (
  Name extends string
    ? (text: `${string}{${Name}}${string}`) => void
    : never
) extends (text: infer Text) => void
  ? Text & string
  : never

/** The shape of an English module in another language: the same keys, each text with the same placeholders. */
export type Translation<Module> = {
  readonly [Key in keyof Module]: Module[Key] extends string
    ? TextWithAll<Placeholders<Module[Key]>>
    : Translation<Module[Key]>
}

type Texts<Module> = { readonly [Key in keyof Module]: Module[Key] extends string ? string : Texts<Module[Key]> }
export type MessageCatalogue = Texts<English>

type Leaves<Tree, Prefix extends string = ''> = {
  [Key in keyof Tree & (string | number)]: Tree[Key] extends string
    ? `${Prefix}${Key}`
    : Leaves<Tree[Key], `${Prefix}${Key}.`>
}[keyof Tree & (string | number)]
export type MessageKey = Leaves<English>

export type MessageValues = Readonly<Record<string, string | number>>

type TextAt<Tree, Key extends string> = Key extends `${infer Head}.${infer Rest}`
  ? Head extends keyof Tree
    ? TextAt<Tree[Head], Rest>
    : never
  : Key extends keyof Tree
    ? Tree[Key]
    : never

/** The placeholders that a caller must fill. A key chosen at run time among several demands none. */
type RequiredValues<Key extends MessageKey, All = Key> = Key extends unknown
  ? [All] extends [Key]
    ? Placeholders<TextAt<English, Key>>
    : never
  : never

/** The count that chooses among a text's alternatives, or the language to answer in. */
export type TranslateOptions = number | { locale?: string }

/** What pure rules take when they must word something. */
export type Translate = <Key extends MessageKey>(
  key: Key,
  ...rest: [RequiredValues<Key>] extends [never]
    ? [values?: MessageValues, options?: TranslateOptions]
    : [values: MessageValues & Record<RequiredValues<Key>, string | number>, options?: TranslateOptions]
) => string

/** What a pure rule takes that also writes numbers, or words which go by them. */
export interface Wording {
  locale: string
  translate: Translate
}
