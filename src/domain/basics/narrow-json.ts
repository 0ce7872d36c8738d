/**
 * The same JSON with one byte a character. One wider character, such as a dash, has the browser keep all of a text at two
 * bytes a character, which doubles the time that a start takes to read it.
 */
export function narrowed(json: string): string {
  if (!/[\u0100-\uffff]/.test(json)) return json
  const escaped = json.replace(/[\u0080-\uffff]/g, (wide) => `\\u${wide.charCodeAt(0).toString(16).padStart(4, '0')}`)
  // What `replace` gives is still kept wide.
  return new TextDecoder().decode(new TextEncoder().encode(escaped))
}

/**
 * The narrowed JSON of a value, joined from that of its parts; undefined when it has none. A single wide character, or a
 * single object with numbers for keys, has the browser write a whole text the slow way, which takes ten times as long.
 */
export function narrowJsonOf(value: unknown, depth = 2): string | undefined {
  if (depth === 0 || typeof value !== 'object' || value === null || 'toJSON' in value) {
    const json: string | undefined = JSON.stringify(value)
    return json && narrowed(json)
  }
  if (Array.isArray(value)) return `[${Array.from(value, (item) => narrowJsonOf(item, depth - 1) ?? 'null').join()}]`
  const fields = Object.entries(value).flatMap(([name, field]) => {
    const json = narrowJsonOf(field, depth - 1)
    return json === undefined ? [] : `${narrowed(JSON.stringify(name))}:${json}`
  })
  return `{${fields.join()}}`
}
