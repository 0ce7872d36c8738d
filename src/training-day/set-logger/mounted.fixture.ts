import { onTestFinished } from 'vitest'
import { type Component, createApp, nextTick } from 'vue'

/** Mounts a component into the page for the length of a test. */
export function mountInPage(root: Component): void {
  const host = document.body.appendChild(document.createElement('div'))
  const app = createApp(root)
  app.mount(host)
  onTestFinished(() => {
    app.unmount()
    host.remove()
  })
}

const nameOf = (element: Element) => (element.getAttribute('aria-label') ?? element.textContent).trim()

export function buttonsNamed(name: string | RegExp): HTMLButtonElement[] {
  return [...document.querySelectorAll('button')].filter((button) =>
    typeof name === 'string' ? nameOf(button) === name : name.test(nameOf(button)),
  )
}

export async function tapButton(name: string | RegExp, index = 0): Promise<void> {
  const button = buttonsNamed(name)[index]
  if (!button) throw new Error(`No button ${name}`)
  button.click()
  await nextTick()
  await nextTick()
}

export async function enterText(selector: string, text: string): Promise<void> {
  const field = document.querySelector<HTMLInputElement>(selector)
  if (!field) throw new Error(`No field ${selector}`)
  field.value = text
  field.dispatchEvent(new Event(field.tagName === 'SELECT' ? 'change' : 'input'))
  await nextTick()
}
