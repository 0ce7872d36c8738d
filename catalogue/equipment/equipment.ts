import type { NoEquipmentSupport } from '@/domain/catalog/equipment-catalog'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { Wording } from '../wording'
import {
  barLoads,
  cableLoads,
  dumbbellLoads,
  kettlebellLoads,
  loadsPerExercise,
  medicineBallLoads,
  plateLoads,
  platesOn,
} from './default-loads'
import type { EquipmentSource, SectionKey } from './equipment-source'

const lifts: MovementPattern[] = [
  'hinge',
  'squat',
  'horizontal_push',
  'vertical_push',
  'horizontal_pull',
  'vertical_pull',
  'isolation',
]
const freeLifts: MovementPattern[] = [...lifts, 'carry', 'explosive_full_body']
const benches = ['flat_bench', 'adjustable_bench', 'preacher_bench', 'step_box']

export const bodyweightPatterns: MovementPattern[] = [...lifts, 'explosive_full_body']
export const bodyweightSupports = ['flat_bench', 'adjustable_bench', 'step_box']

const freeWeight = {
  section: 'free_weights',
  modality: 'free_weights',
  patterns: freeLifts,
  supports: benches,
} as const
const bar = { ...freeWeight, supports: [...benches, 'squat_rack'], bringsAlong: ['weight_plate'] } as const
const machine = { section: 'machines', modality: 'machine', patterns: lifts } as const

/** Something to hold on to or lean against while the body is the load. */
function station(
  section: SectionKey,
  name: Wording,
  ownWeight: number,
  standIn: NoEquipmentSupport | null = null,
): EquipmentSource {
  return {
    name,
    section,
    modality: 'bodyweight',
    meta: { defaultPercentOwnWeight: ownWeight, noEquipmentSupport: standIn },
  }
}

function rig(
  name: Wording,
  ownWeight: number,
  standIn: NoEquipmentSupport | null,
  patterns: MovementPattern[],
): EquipmentSource {
  return {
    ...station('bodyweight_rigs', name, ownWeight, standIn),
    patterns,
    supports: ['dip_belt', 'resistance_band', 'step_box'],
  }
}

const attachment = (...name: Wording): EquipmentSource => ({ name, section: 'cable_attachments', modality: 'cable' })
const cardioMachine = (...name: Wording): EquipmentSource => ({
  name,
  section: 'cardio_equipment',
  modality: 'machine',
})

const attachments = {
  rope: attachment('Rope', 'Tau'),
  straight_bar: attachment('Straight bar', 'Rett stang'),
  lat_bar: attachment('Lat bar', 'Nedtrekksstang'),
  cable_curl_bar: attachment('Curl bar', 'Curlstang'),
  w_grip: attachment('W-grip', 'W-grep'),
  v_bar: attachment('V-handle', 'V-håndtak'),
  d_handle: attachment('Single handle', 'Enkelthåndtak'),
}

/** In the order of display. Training locations store the keys, so they never change. */
export const equipment = {
  barbell: {
    ...bar,
    name: ['Barbell', 'Vektstang'],
    tag: ['Barbell', 'Stang'],
    meta: barLoads('standard_bar', 'barbell', { kg: [20, 10, 15], lb: [45, 15, 35] }, 8),
  },
  dumbbell: {
    ...freeWeight,
    name: ['Dumbbells', 'Manualer'],
    tag: ['Dumbbell', 'Manual'],
    pairTag: ['Dumbbells', 'Manualer'],
    meta: dumbbellLoads,
  },
  kettlebell: {
    ...freeWeight,
    name: ['Kettlebells', 'Kettlebells'],
    tag: ['Kettlebell', 'Kettlebell'],
    pairTag: ['Kettlebells', 'Kettlebells'],
    meta: kettlebellLoads,
  },
  ez_bar: {
    ...bar,
    name: ['EZ bar', 'EZ-stang'],
    patterns: ['horizontal_push', 'horizontal_pull', 'vertical_pull', 'isolation'],
    meta: barLoads('curved_bar', 'ez-bar', { kg: [7.5, 10], lb: [15, 25] }, 5),
  },
  hex_bar: {
    ...bar,
    name: ['Trap bar', 'Trapbar'],
    patterns: ['hinge', 'squat', 'horizontal_pull', 'isolation', 'carry'],
    meta: barLoads('hex_bar', 'hex-bar', { kg: [25, 20, 30], lb: [55, 45, 65] }, 7),
  },
  landmine: {
    ...bar,
    name: ['Landmine', 'Landmine'],
    requires: ['barbell'],
    meta: barLoads('landmine', 'landmine', { kg: [20, 15], lb: [45, 35] }, 6),
  },
  weight_plate: { ...freeWeight, name: ['Weight plates', 'Vektskiver'], tag: ['Plate', 'Vektskive'], meta: plateLoads },

  cable: {
    ...machine,
    name: ['Cable machine', 'Kabelmaskin'],
    tag: ['Cable', 'Kabel'],
    modality: 'cable',
    supports: benches,
    attachments: Object.keys(attachments),
    meta: cableLoads,
  },
  pin_loaded_machine: {
    ...machine,
    name: ['Pin-loaded machine', 'Maskin med vektmagasin'],
    tag: ['Machine', 'Maskin'],
    meta: loadsPerExercise([5, 150], [10, 300]),
  },
  assisted_machine: {
    name: ['Assisted pull-up and dip machine', 'Maskin for assisterte pull-ups og dips'],
    tag: ['Machine', 'Maskin'],
    section: 'machines',
    modality: 'machine',
    meta: loadsPerExercise([5, 80], [10, 180]),
  },
  leverage_machine: {
    ...machine,
    name: ['Plate-loaded machine', 'Skivelastet maskin'],
    tag: ['Plate-loaded', 'Skivelastet'],
    requires: ['weight_plate'],
    meta: platesOn('double_ended'),
  },
  smith_machine: {
    ...machine,
    name: ['Smith machine', 'Smithmaskin'],
    supports: benches,
    bringsAlong: ['weight_plate', 'low_bar'],
    meta: barLoads('smith_machine', 'smith-machine', { kg: [10, 15, 20], lb: [20, 15, 25] }, 7),
  },

  flat_bench: station('support_equipment', ['Flat bench', 'Flat benk'], 65, 'raised_surface'),
  adjustable_bench: {
    ...station('support_equipment', ['Adjustable bench', 'Justerbar benk'], 65),
    requires: ['flat_bench'],
  },
  squat_rack: { ...station('support_equipment', ['Rack', 'Stativ'], 65), bringsAlong: ['low_bar'] },
  preacher_bench: station('support_equipment', ['Preacher bench', 'Scottbenk'], 65),

  pull_up_bar: rig(['Pull-up bar', 'Pull-up-stang'], 100, 'hanging', [
    'vertical_pull',
    'isolation',
    'explosive_full_body',
  ]),
  dip_bars: rig(['Dip bars', 'Dipsstativ'], 100, 'parallel', ['horizontal_push', 'vertical_push', 'isolation']),
  low_bar: rig(['Low bar', 'Lav stang'], 60, 'low_bar', ['horizontal_pull', 'horizontal_push', 'isolation']),
  back_extension_bench: rig(['Back extension bench', 'Rygghevbenk'], 50, null, ['hinge', 'isolation']),
  sit_up_bench: rig(['Sit-up bench', 'Situpbenk'], 50, 'anchored_feet', ['isolation']),

  resistance_band: {
    name: ['Resistance bands', 'Treningsstrikker'],
    tag: ['Band', 'Strikk'],
    section: 'small_equipment',
    modality: 'band',
    patterns: lifts,
    supports: [...benches, 'pull_up_bar'],
  },
  ab_wheel: station('small_equipment', ['Ab wheel', 'Magehjul'], 50),
  dip_belt: { ...station('small_equipment', ['Dip belt', 'Dipsbelte'], 100), bringsAlong: ['weight_plate'] },
  step_box: station('small_equipment', ['Step box', 'Kasse'], 85, 'raised_surface'),
  medicine_ball: {
    ...freeWeight,
    name: ['Medicine ball', 'Medisinball'],
    section: 'small_equipment',
    patterns: ['squat', 'isolation', 'carry', 'throw', 'explosive_full_body'],
    meta: medicineBallLoads,
  },

  sled: {
    name: ['Sled', 'Slede'],
    section: 'other_equipment',
    modality: 'free_weights',
    patterns: ['carry'],
    requires: ['weight_plate'],
    meta: platesOn('single_ended'),
  },
  other_free_weight: {
    ...freeWeight,
    name: ['Other free weight', 'Annen frivekt'],
    section: 'other_equipment',
    meta: loadsPerExercise([1, 150], [2.5, 330], 'equipment'),
  },
  other_machine: {
    ...machine,
    name: ['Other machine', 'Annen maskin'],
    section: 'other_equipment',
    meta: loadsPerExercise([2.5, 200], [5, 440]),
  },
  other_rig: {
    ...station('other_equipment', ['Other bodyweight station', 'Annen kroppsvektstasjon'], 65),
    patterns: bodyweightPatterns,
  },

  ...attachments,

  treadmill: cardioMachine('Treadmill', 'Tredemølle'),
  bicycle: { ...cardioMachine('Bicycle', 'Sykkel'), tag: ['Outdoors', 'Ute'] },
  exercise_bike: { ...cardioMachine('Exercise bike', 'Ergometersykkel'), tag: ['Indoors', 'Inne'] },
  air_bike: cardioMachine('Air bike', 'Airbike'),
  rowing_machine: cardioMachine('Rowing machine', 'Romaskin'),
  ski_machine: cardioMachine('Ski machine', 'Stakemaskin'),
  elliptical: cardioMachine('Elliptical', 'Ellipsemaskin'),
  stair_machine: cardioMachine('Stair machine', 'Trappemaskin'),
  jump_rope: station('cardio_equipment', ['Jump rope', 'Hoppetau'], 100),
  battle_rope: station('cardio_equipment', ['Battle rope', 'Battle rope'], 100),
} satisfies Record<string, EquipmentSource>

export type EquipmentKey = keyof typeof equipment
