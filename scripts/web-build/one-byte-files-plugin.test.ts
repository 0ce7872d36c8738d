/*
 * Checks that escaping wide characters leaves the meaning of scripts and styles unchanged.
 */
import { expect, test } from 'vitest'
import { inOneByte } from './one-byte-files-plugin.ts'

/**
 * Four wide characters are too many for the short script alone, but few enough beside 10,000
 * spaces.
 */
const padding = ' '.repeat(10_000)

test('a script means the same in one byte a character, unless it is mostly text', () => {
  const script = "[`3 × 5 — 2`, 'Curl 💪'.replace(/💪/u, '…')]"
  const written = inOneByte('start.js', script + padding)
  expect(written).not.toMatch(/[\u0100-\u{10ffff}]/u)
  expect(new Function(`return ${written}`)()).toEqual(['3 × 5 — 2', 'Curl …'])
  expect(inOneByte('pl.js', script)).toBe(script)
})

test('so do styles', () => {
  // Without the space, the 3 would be read as part of the escape.
  expect(inOneByte('start.css', `a::before{content:"\u200b3"}${padding}`)).toBe(
    `a::before{content:"\\200b 3"}${padding}`,
  )
})
