import { isRecord } from './unknown-values'

/** In a packed value every array begins with this mark, or with the number of the record's field names. */
const listMark = -1

/** JSON that spells out each set of field names once. It is about half as long where records are alike. */
export function toCompactJson(value: unknown): string {
  const shapeNumbers = new Map<string, number>()

  function pack(part: unknown): unknown {
    if (Array.isArray(part)) return [listMark, ...part.map(pack)]
    if (!isRecord(part)) return part
    const names = Object.keys(part).filter((name) => part[name] !== undefined)
    const shape = JSON.stringify(names)
    if (!shapeNumbers.has(shape)) shapeNumbers.set(shape, shapeNumbers.size)
    return [shapeNumbers.get(shape), ...names.map((name) => pack(part[name]))]
  }

  const packed = JSON.stringify(pack(value) ?? null)
  return `[[${[...shapeNumbers.keys()].join()}],${packed}]`
}

export function fromCompactJson(text: string): unknown {
  const [shapes, packed]: [string[][], unknown] = JSON.parse(text)

  function unpack(part: unknown): unknown {
    if (!Array.isArray(part)) return part
    const members = part.slice(1).map(unpack)
    const names = shapes[part[0]]
    return names ? Object.fromEntries(names.map((name, position) => [name, members[position]])) : members
  }

  return unpack(packed)
}
