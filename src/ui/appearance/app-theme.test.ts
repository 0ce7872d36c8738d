import { expect, test, vi } from 'vitest'
import { initAppTheme, useAppTheme } from './app-theme'

const systemScheme = Object.assign(new EventTarget(), { matches: true })
vi.stubGlobal('matchMedia', () => systemScheme)

function switchDeviceTo(scheme: 'dark' | 'light') {
  systemScheme.matches = scheme === 'dark'
  systemScheme.dispatchEvent(new Event('change'))
}

test.each([
  ['light', 'light', '#2d3b4b'],
  ['sepia', 'dark', '#1a2432'],
])('a stored "%s" starts the app %s', (stored, theme, color) => {
  document.head.innerHTML = '<meta name="theme-color">'
  localStorage.setItem('tovrik-app-theme', stored)
  expect(initAppTheme()).toBe(theme)
  expect(document.documentElement.className).toBe(theme)
  expect(document.querySelector('meta')?.content).toBe(color)
})

test('the theme follows the device until it is toggled', () => {
  const { theme, setTheme, toggleTheme } = useAppTheme()
  setTheme('system')
  switchDeviceTo('light')
  expect(theme.value).toBe('light')

  expect(toggleTheme()).toBe('dark')
  switchDeviceTo('light')
  expect([theme.value, localStorage.getItem('tovrik-app-theme')]).toEqual(['dark', 'dark'])
})
