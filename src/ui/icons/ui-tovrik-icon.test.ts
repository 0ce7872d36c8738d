/*
 * Checks the colours an icon ends up with, by mounting the real component and by calling the style
 * function directly, and then that the drawings differ from one another.
 */
import { expect, test } from 'vitest'
import { createApp } from 'vue'
import { iconStyleVariables } from './icon-colours'
import { iconKinds } from './icon-kinds'
import UiTovrikIcon from './ui-tovrik-icon.vue'

/** The accent in the light and the dark theme, when no stylesheet overrides it. */
function accentsOf(props: Record<string, unknown>) {
  const host = document.createElement('div')
  createApp(UiTovrikIcon, props).mount(host)
  const style = host.querySelector('svg')?.style
  // The value is a chain of nested `var()` fallbacks whose one literal colour sits innermost, so
  // the first match is the colour used without overrides. A palette colour stands there bare and
  // matches too.
  return ['light', 'dark'].map(
    (theme) => style?.getPropertyValue(`--_tovrik-accent-${theme}`).match(/#\w+|currentColor/)?.[0],
  )
}

// Unknown names are covered as well: an unknown tone falls back to the kind's own, and an unknown
// kind to `circle-empty`.
test.each([
  [{ kind: 'chevron-right' }, 'currentColor', 'currentColor'],
  [{ kind: 'chevron-right', tone: 'primary' }, '#5f7a5c', '#8ba888'],
  [{ kind: 'more' }, '#5f7a5c', '#8ba888'],
  [{ kind: 'trash', tone: 'danger' }, '#b91c1c', '#fca5a5'],
  [{ kind: 'trash', tone: 'danger', palette: { accent: '#123456' } }, '#123456', '#123456'],
  [{ kind: 'check', tone: 'unheard-of' }, '#20b58b', '#20b58b'],
  [{ kind: 'unheard-of' }, 'currentColor', 'currentColor'],
])('%j', (props, light, dark) => {
  expect(accentsOf(props)).toEqual([light, dark])
})

test('a requested tone leaves the secondary colour alone, and stylesheets keep their hooks', () => {
  expect(iconStyleVariables('primary', 'red', 'current')['--_tovrik-secondary-dark']).toBe(
    'var(--tovrik-icon-secondary, var(--tovrik-tone-red-dark, var(--tovrik-tone-red, #fca5a5)))',
  )
})

test('no two kinds look the same, but for repeat and superset', () => {
  const looks = Object.values(iconKinds).map((definition) => JSON.stringify(definition))
  // A kind counts as a twin if an equal definition stands before it, so just the later of a pair
  // is reported.
  const twins = Object.keys(iconKinds).filter((_, position) => looks.indexOf(looks[position] ?? '') < position)
  expect(twins).toEqual(['superset'])
})
