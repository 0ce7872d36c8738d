const pendingSaves = new Map<string, Promise<unknown>>()
let clearBarrier: Promise<unknown> = Promise.resolve()

/** Settles once the saves of this key and the exclusive operations issued so far have. */
export function earlierWritesOf(key: string): Promise<unknown> {
  return Promise.allSettled([clearBarrier, pendingSaves.get(key)])
}

/** Settles once every write issued so far has. */
export function allEarlierWrites(): Promise<unknown> {
  return Promise.allSettled([clearBarrier, ...pendingSaves.values()])
}

/** Saves of one key land in call order; saves of different keys don't wait for each other. */
export function chainSave(key: string, save: () => Promise<boolean>): Promise<boolean> {
  const result: Promise<boolean> = earlierWritesOf(key)
    .then(save)
    .finally(() => {
      if (pendingSaves.get(key) === result) pendingSaves.delete(key)
    })
  pendingSaves.set(key, result)
  return result
}

/** Runs after every earlier write, and holds back every later operation until it has settled. */
export function runExclusively(operation: () => Promise<boolean>): Promise<boolean> {
  const result = allEarlierWrites().then(operation)
  clearBarrier = result
  return result
}
