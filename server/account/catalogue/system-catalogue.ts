import { buildCatalogue, type Catalogue } from '../../../catalogue/build-catalogue'

let built: Catalogue | undefined

/** Built from its source when it is first needed. */
export function systemCatalogue(): Catalogue {
  built ??= buildCatalogue()
  return built
}
