/** The user's default location when the plan lists it, else the plan's first that is still active. */
export function pickProgramEquipmentProfileId(
  listedIds: readonly string[] | null | undefined,
  activeIds: readonly string[],
  defaultId: string | null | undefined,
): string | null {
  const candidates = listedIds?.filter((id) => activeIds.includes(id)) ?? []
  return candidates.find((id) => id === defaultId?.trim()) ?? candidates[0] ?? null
}
