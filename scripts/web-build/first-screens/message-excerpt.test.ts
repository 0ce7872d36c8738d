/*
 * Checks which texts an excerpt keeps for a piece of code. Each case finds the named keys, cuts
 * the catalogue down to them and compares the flattened keys, which come in the catalogue's order.
 */
import { expect, test } from 'vitest'
import { flattenMessages } from '@/locales/message-format'
import { excerptOf, keysNamedIn } from './message-excerpt'

/**
 * `monday` also begins `mondayShort`, which tells a closed key from one that is carried on.
 */
const catalogue = {
  dates: { today: 'Today', monday: 'Monday', mondayShort: 'Mon' },
  level: { review: { title: '', body: 'Body' } },
}
/**
 * The escaped dollar keeps the braces as text: `hole('day')` gives `${day}`.
 */
const hole = (name: string) => `\${${name}}`

test.each([
  ['a whole key', 't("dates.today")', ['dates.today']],
  [
    'a key that is finished at run time',
    `t(\`dates.${hole('day')}\`)`,
    ['dates.today', 'dates.monday', 'dates.mondayShort'],
  ],
  ['a beginning kept in a constant', `const texts = 'level.review'`, ['level.review.title', 'level.review.body']],
  ['a key inside a template', `\`${hole('t("dates.monday")')}: \``, ['dates.monday']],
  ['a whole key that others begin with', 't("dates.monday")', ['dates.monday']],
  ['a whole key that is carried on', `t(\`dates.monday${hole('end')}\`)`, ['dates.monday', 'dates.mondayShort']],
  ['a property that is no text', 'show(dates.today)', []],
])('an excerpt holds what the code can name: %s', (_, code, keys) => {
  const isNamed = (key: string) => keysNamedIn(code, catalogue).has(key)
  expect([...flattenMessages(excerptOf(catalogue, isNamed)).keys()]).toEqual(keys)
})
