import type { Page } from 'playwright-core'
import type { Account } from './accounts'

/** Every key and value of local and session storage, and of the large cache. */
function storedOnDevice(page: Page): Promise<string[]> {
  return page.evaluate(async () => {
    const resultOf = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)))
    const database = await resultOf(indexedDB.open('korvu-large-cache'))
    const store = database.transaction('entries').objectStore('entries')
    const [keys, records] = await Promise.all([resultOf(store.getAllKeys()), resultOf(store.getAll())])
    database.close()
    const settings = [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage))
    return [
      ...keys.map((key, index) => `large cache: ${key}=${records[index]}`),
      ...settings.map((entry) => entry.join('=')),
    ]
  })
}

/** The keys of all that the device still holds of the account. */
export async function tracesOnDevice(page: Page, { userId, email }: Account): Promise<(string | undefined)[]> {
  const traces = new RegExp(`^large cache|^korvu-|^fendal_auth|${userId}|${email}|My gym`)
  return (await storedOnDevice(page)).filter((item) => traces.test(item)).map((item) => item.split('=')[0])
}
