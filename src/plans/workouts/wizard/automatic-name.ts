/** "Push (45 min)", or just the kind's name while there is nothing to do yet. */
function automaticName(kindName: string, minutes: number): string {
  return minutes > 0 ? `${kindName} (${Math.max(5, Math.round(minutes / 5) * 5)} min)` : kindName
}

function isAutomaticName(name: string, kindName: string): boolean {
  const [opening, ending] = [`${kindName} (`, ' min)']
  const isTimed = name.startsWith(opening) && name.endsWith(ending)
  return name === kindName || (isTimed && Number(name.slice(opening.length, -ending.length)) > 0)
}

/** What the workout is called now that it takes so long. A name that the lifter typed stays. */
export function followMinutes(name: string, kindName: string, minutes: number): string {
  const trimmed = name.trim()
  return trimmed === '' || isAutomaticName(trimmed, kindName) ? automaticName(kindName, minutes) : name
}
