/** A raw system drill on the barbell. */
export function rawDrill(id: number, fields: Record<string, unknown> = {}) {
  // `fields` is spread last, so a test can replace a default or add a field. The merge is shallow:
  // a new `equipmentDetails` replaces the whole list.
  return {
    id,
    system: true,
    unitId: 1,
    timeEstimateProfile: { restSecondsBetweenSets: 120 },
    thumbnailVisualSource: 'equipment_visual',
    equipmentDetails: [{ equipmentKey: 'barbell', role: 'primary' }],
    ...fields,
  }
}

/**
 * The key list and the map come from the same `keys`, so they can't disagree.
 */
export function rawEquipmentCatalog(...keys: string[]) {
  // The key doubles as the label: 'barbell' gets `/img/barbell.png` and `/img/barbell-f.png`.
  const metaOf = (key: string) => ({ labelEn: key, imagePath: `/img/${key}.png`, imagePathFemale: `/img/${key}-f.png` })
  return { allEquipmentKeys: keys, equipmentMetaByKey: Object.fromEntries(keys.map((key) => [key, metaOf(key)])) }
}

/** An answer of the backend with the system drill 1 and its texts. */
export function rawCatalog(fields: Record<string, unknown> = {}) {
  // The detail's id is the text '1' while the drill's is the number 1.
  return {
    drills: [rawDrill(1)],
    muscle_groups: [{ id: 1 }],
    equipmentCatalog: rawEquipmentCatalog('barbell'),
    catalogVersion: 'v1',
    catalogSourceHash: 'source-1',
    systemDrillDetails: [{ id: '1', data: { desc: 'Sit down, stand up.' } }],
    ...fields,
  }
}
