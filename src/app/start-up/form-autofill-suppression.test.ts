import { expect, test } from 'vitest'
import { installFormAutofillSuppression } from './form-autofill-suppression'

test('fields that come later are marked, but the sign-in form stays open to password managers', async () => {
  installFormAutofillSuppression()
  document.body.innerHTML = `
    <form id="note-form"><textarea id="note"></textarea></form>
    <form id="sign-in"><input id="password" autocomplete="current-password"></form>`
  const marked = () =>
    [...document.querySelectorAll('[data-form-type="other"][autocomplete="off"]')].map(({ id }) => id)
  await expect.poll(marked).toEqual(['note-form', 'note'])
  expect(document.getElementById('password')?.getAttributeNames()).toEqual(['id', 'autocomplete'])
})
