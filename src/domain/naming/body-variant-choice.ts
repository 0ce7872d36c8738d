import { textOrNull } from '../basics/unknown-values'
import { bodyVariantSex } from '../profile/body-variant-sex'
import type { BodyVariant } from '../profile/user-profile'

type Text = string | null | undefined

/** The female value for a female figure when there is one, else the default; blank counts as absent. */
export function pickBodyVariantValue(value: Text, femaleValue: Text, bodyVariant?: BodyVariant | null): string | null {
  return (bodyVariantSex(bodyVariant) === 'female' ? textOrNull(femaleValue) : null) ?? textOrNull(value)
}
