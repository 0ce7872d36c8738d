import type { Wording } from '../wording'
import type { EquipmentKey } from './equipment'

export interface BranchSource {
  name: Wording
  about: Wording
}

export const onboardingBranches = {
  free_weights: {
    name: ['Free weights', 'Frivekter'],
    about: ['Weights, benches and racks.', 'Vekter, benker og stativer.'],
  },
  machines: { name: ['Machines', 'Maskiner'], about: ['Cables and guided machines.', 'Kabler og styrte maskiner.'] },
  bodyweight_resistance: {
    name: ['Bodyweight and bands', 'Kroppsvekt og strikk'],
    about: ['Stations and small equipment.', 'Stasjoner og småutstyr.'],
  },
} as const satisfies Record<string, BranchSource>

export interface OptionSource {
  /** The first gives the option its section and its picture. */
  keys: readonly EquipmentKey[]
  /** That of its first key when absent. */
  name?: Wording
  branch: keyof typeof onboardingBranches | null
  /** Folded away under "more equipment". */
  additional?: boolean
}

export const onboardingOptions = {
  dumbbells: { keys: ['dumbbell'], branch: 'free_weights' },
  barbell: {
    keys: ['barbell', 'weight_plate'],
    name: ['Barbell and plates', 'Vektstang og skiver'],
    branch: 'free_weights',
  },
  bench: { keys: ['adjustable_bench', 'flat_bench'], name: ['Bench', 'Benk'], branch: 'free_weights' },
  rack: { keys: ['squat_rack'], branch: 'free_weights' },
  kettlebells: { keys: ['kettlebell'], branch: 'free_weights', additional: true },
  ez_bar: { keys: ['ez_bar'], branch: 'free_weights', additional: true },
  trap_bar: { keys: ['hex_bar'], branch: 'free_weights', additional: true },
  landmine: { keys: ['landmine'], branch: 'free_weights', additional: true },
  preacher_bench: { keys: ['preacher_bench'], branch: 'free_weights', additional: true },
  medicine_ball: { keys: ['medicine_ball'], branch: 'free_weights', additional: true },
  cables: { keys: ['cable'], branch: 'machines' },
  pin_loaded_machines: {
    keys: ['pin_loaded_machine', 'assisted_machine'],
    name: ['Pin-loaded machines', 'Maskiner med vektmagasin'],
    branch: 'machines',
  },
  plate_loaded_machines: {
    keys: ['leverage_machine'],
    name: ['Plate-loaded machines', 'Skivelastede maskiner'],
    branch: 'machines',
  },
  smith_machine: { keys: ['smith_machine'], branch: 'machines' },
  pull_up_bar: { keys: ['pull_up_bar'], branch: 'bodyweight_resistance' },
  bands: { keys: ['resistance_band'], branch: 'bodyweight_resistance' },
  dip_bars: { keys: ['dip_bars'], branch: 'bodyweight_resistance', additional: true },
  core_benches: {
    keys: ['back_extension_bench', 'sit_up_bench'],
    name: ['Back and ab benches', 'Rygg- og magebenker'],
    branch: 'bodyweight_resistance',
    additional: true,
  },
  step_box: { keys: ['step_box'], branch: 'bodyweight_resistance', additional: true },
  ab_wheel: { keys: ['ab_wheel'], branch: 'bodyweight_resistance', additional: true },
  dip_belt: { keys: ['dip_belt'], branch: 'bodyweight_resistance', additional: true },
  specialty: {
    keys: ['sled', 'other_free_weight', 'other_machine', 'other_rig'],
    name: ['Sled and other equipment', 'Slede og annet utstyr'],
    branch: 'bodyweight_resistance',
    additional: true,
  },
  no_equipment: { keys: [], name: ['No equipment', 'Uten utstyr'], branch: null },
} as const satisfies Record<string, OptionSource>

type OptionKey = keyof typeof onboardingOptions

export interface PresetSource {
  name: Wording
  about: Wording
  options: readonly OptionKey[]
  /** No two of these places are alike, so whoever comes back to the question finds the list of equipment open. */
  opensCustomization?: boolean
}

const smallGym = [
  'dumbbells',
  'barbell',
  'bench',
  'rack',
  'kettlebells',
  'cables',
  'pin_loaded_machines',
  'pull_up_bar',
  'bands',
  'step_box',
] as const

export const onboardingPresets = {
  full_gym: {
    name: ['Full gym', 'Stort treningssenter'],
    about: ['Free weights, cables and machines of every kind.', 'Frivekter, kabler og maskiner av alle slag.'],
    options: [
      ...smallGym,
      'ez_bar',
      'trap_bar',
      'landmine',
      'preacher_bench',
      'medicine_ball',
      'plate_loaded_machines',
      'smith_machine',
      'dip_bars',
      'core_benches',
      'ab_wheel',
      'dip_belt',
      'specialty',
    ],
  },
  small_gym: {
    name: ['Small gym', 'Lite treningsrom'],
    about: [
      'The basic free weights, a cable and some machines.',
      'De vanligste frivektene, en kabel og noen maskiner.',
    ],
    options: smallGym,
  },
  home_barbell: {
    name: ['Home gym with a barbell', 'Hjemmegym med stang'],
    about: [
      'A barbell, plates, a rack, a bench and a pull-up bar.',
      'Vektstang, skiver, stativ, benk og pull-up-stang.',
    ],
    options: ['barbell', 'bench', 'rack', 'pull_up_bar'],
  },
  dumbbells_home: {
    name: ['Dumbbells at home', 'Manualer hjemme'],
    about: ['Dumbbells, and whatever else you have room for.', 'Manualer, og det du ellers har plass til.'],
    options: ['dumbbells'],
    opensCustomization: true,
  },
  no_equipment: {
    name: ['No equipment', 'Uten utstyr'],
    about: ['Your body, the floor and the furniture.', 'Kroppen, gulvet og møblene.'],
    options: ['no_equipment'],
  },
} as const satisfies Record<string, PresetSource>
