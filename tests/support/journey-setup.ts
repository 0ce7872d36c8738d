import { afterAll, afterEach } from 'vitest'
import { closeBrowser, closePhones } from './phone'

afterEach(({ task }) => closePhones(task))
afterAll(closeBrowser)
