import type { DrillRecord } from '../catalog/drill-record'

const equipmentWords = new Set([
  'barbell',
  'dumbbell',
  'kettlebell',
  'cable',
  'pin_loaded_machine',
  'smith',
  'lever',
  'leverage',
  'bodyweight',
  'stall',
  'stall_bars',
  'band',
  'ez',
  'hex',
  'trap',
  'straight',
  'specialty',
  'landmine',
  'plate',
  'plates',
  'weight',
  'weighted',
  'assisted',
])
const familyFillerWords = new Set(['general', 'bodyweight', 'stall_bars', 'variation'])
const keyFillerWords = new Set(['male', 'female', 'pov', 'v', 'v2', 'v3', 'full'])
const singularByPlural = new Map([
  ['presses', 'press'],
  ['rows', 'row'],
])

/** The tag, what in a drill's key gives it, and how much it changes the exercise when that is not the usual weight. */
const nameTags: readonly (readonly [tag: string, sign: RegExp, weight?: number])[] = [
  ['close_grip', /close_grip/, 10],
  ['wide_grip', /wide_grip/, 8],
  ['reverse_grip', /reverse_grip/, 10],
  ['underhand', /underhand/, 8],
  ['neutral_grip', /neutral_grip|parallel_grip|palms?_in|hammer_press/, 6],
  ['one_arm', /one_arm|single_arm/, 12],
  ['single_leg', /single_leg|one_leg|pistol/, 12],
  ['front', /front_squat|_front_|^front_/, 10],
  ['sumo', /sumo/, 12],
  ['romanian', /romanian/, 14],
  ['straight_leg', /straight_leg|stiff_leg/, 14],
  ['seated', /seated/, 4],
  ['standing', /standing/, 4],
  ['incline', /incline/],
  ['decline', /decline/],
  ['floor_press', /floor_press/, 10],
  ['pin_press', /pin_press/, 18],
  ['jm_press', /_jm_|jm_press|jm_bench/, 20],
  ['guillotine', /guillotine/, 18],
  ['rack_pull', /rack_pull/, 14],
  ['upright', /upright_row/, 14],
  ['rear_delt', /rear_delt/, 14],
  ['clean_grip', /clean_grip/, 10],
  ['zercher', /zercher/, 10],
  ['hack', /hack_squat/, 10],
  ['exercise_ball', /exercise_ball|stability_ball|bosu_ball/, 14],
]
const usualTagWeight = 6
const nameTagWeightByTag = new Map(nameTags.map(([tag, , weight]) => [tag, weight]))

function wordsOf(key: string): string[] {
  return key
    .toLowerCase()
    .split(/[-_]/)
    .map((word) => word.trim())
    .filter(Boolean)
}

/** What the drill's key says beyond its family and its equipment: a grip, a stance, an angle. */
export function drillNameTags({
  key,
  replacementFamilyKey,
}: Pick<DrillRecord, 'key' | 'replacementFamilyKey'>): Set<string> {
  const familyWords = wordsOf(replacementFamilyKey ?? '').filter((word) => !familyFillerWords.has(word))
  const ownWords = wordsOf(key)
    .map((word) => singularByPlural.get(word) ?? word)
    .filter((word) => !keyFillerWords.has(word) && !equipmentWords.has(word) && !familyWords.includes(word))
  const lowerKey = key.toLowerCase()
  return new Set([...nameTags.filter(([, sign]) => sign.test(lowerKey)).map(([tag]) => tag), ...ownWords])
}

function weightOfMissing(tags: ReadonlySet<string>, others: ReadonlySet<string>): number {
  let weight = 0
  for (const tag of tags) if (!others.has(tag)) weight += nameTagWeightByTag.get(tag) ?? usualTagWeight
  return weight
}

/** A plain drill is best replaced by another plain one, and a twist that is added costs more than one that is lost. */
export function scoreNameTags(source: ReadonlySet<string>, candidate: ReadonlySet<string>): number {
  if (source.size === 0 && candidate.size === 0) return 36
  const sharedCount = [...source].filter((tag) => candidate.has(tag)).length
  const mismatch = weightOfMissing(candidate, source) + Math.round(0.6 * weightOfMissing(source, candidate))
  return 10 * sharedCount - mismatch - (source.size === 0 ? 70 : 0) - (candidate.size === 0 ? 2 : 0)
}
