/** The sex of a body figure, whatever its skin; null for anything that is no body variant. */
export function bodyVariantSex(bodyVariant: string | null | undefined): 'female' | 'male' | null {
  if (bodyVariant === 'female' || bodyVariant === 'female_dark') return 'female'
  return bodyVariant === 'male' || bodyVariant === 'male_dark' ? 'male' : null
}
