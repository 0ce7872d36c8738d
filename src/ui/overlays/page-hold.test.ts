import { afterEach, expect, test } from 'vitest'
import { holdPageBehind } from './page-hold'

afterEach(() => document.body.replaceChildren())

const add = (id: string) => document.body.appendChild(Object.assign(document.createElement('div'), { id }))
const held = () => [document.body.style.overflow, ...[...document.querySelectorAll('[inert]')].map(({ id }) => id)]

test('the page is held until the last dialog goes, also when the lower one goes first', () => {
  add('page')
  add('asleep').setAttribute('inert', '')
  const lower = add('lower')
  const releaseLower = holdPageBehind(lower)
  const releaseUpper = holdPageBehind(add('upper'))

  releaseLower()
  lower.remove()
  expect(held()).toEqual(['hidden', 'page', 'asleep'])
  releaseUpper()
  expect(held()).toEqual(['', 'asleep'])
})

test('two dialogs that open together take input in turn', () => {
  const [lower, upper] = [add('lower'), add('upper')]
  const releaseLower = holdPageBehind(lower)
  const releaseUpper = holdPageBehind(upper)

  expect(held()).toEqual(['hidden', 'lower'])
  releaseUpper()
  upper.remove()
  expect(held()).toEqual(['hidden'])
  releaseLower()
})
