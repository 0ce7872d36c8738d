/** One text in both of the catalogue's languages. */
export type Wording = readonly [english: string, norwegian: string]

export function labelsOf([labelEn, labelNo]: Wording) {
  return { labelEn, labelNo }
}

export function descriptionsOf([descriptionEn, descriptionNo]: Wording) {
  return { descriptionEn, descriptionNo }
}
