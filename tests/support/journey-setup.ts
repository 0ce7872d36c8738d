import { afterEach } from 'vitest'
import { closePhones } from './phone'

afterEach(({ task }) => closePhones(task))
