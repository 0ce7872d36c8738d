import { expect, test } from 'vitest'
import { readBuildSettings } from './read-build-settings'

const environment = { TOVRIK_API_ORIGIN: 'https://api.example.com' }

test('a deployment build names the settings that it lacks', () => {
  expect(() => readBuildSettings(environment, 'production')).toThrow(/TOVRIK_RELEASE_ID, TOVRIK_AUTH_API_KEY/)
})

test('a local build stays on its own origin beside the settings of a deployment', () => {
  expect(readBuildSettings(environment, 'diary').productionApiOrigin).toBe('')
})
