import type { SelectorModalityKey } from '@/domain/catalog/drill-record'
import type { EquipmentMeta } from '@/domain/catalog/equipment-catalog'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import type { Wording } from '../wording'

export interface SectionSource {
  name: Wording
  about: Wording
  /** Its equipment is never ticked off for a training location, nor offered as a filter. */
  hidden?: boolean
}

/** The roots of the equipment selector, in order. */
export const equipmentSections = {
  free_weights: {
    name: ['Free weights', 'Frivekter'],
    about: ['Dumbbells, kettlebells, bars and plates.', 'Manualer, kettlebells, stenger og vektskiver.'],
  },
  machines: {
    name: ['Machines', 'Maskiner'],
    about: ['Cables, weight stacks and guided movements.', 'Kabler, vektmagasiner og styrte bevegelser.'],
  },
  support_equipment: {
    name: ['Benches and racks', 'Benker og stativer'],
    about: ['What you lie on, sit on and lift the bar from.', 'Det du ligger på, sitter på og løfter stangen fra.'],
  },
  bodyweight_rigs: {
    name: ['Bodyweight stations', 'Stasjoner for kroppsvekt'],
    about: ['Bars and frames for lifting your own body.', 'Stenger og stativer der du løfter din egen kropp.'],
  },
  small_equipment: {
    name: ['Small equipment', 'Småutstyr'],
    about: ['Bands, balls, boxes and belts.', 'Strikker, baller, kasser og belter.'],
  },
  other_equipment: {
    name: ['Other equipment', 'Annet utstyr'],
    about: ['Whatever else you train with.', 'Alt annet du trener med.'],
  },
  cable_attachments: {
    name: ['Cable attachments', 'Kabelhåndtak'],
    about: ['The grips that come with a cable machine.', 'Grepene som følger med en kabelmaskin.'],
    hidden: true,
  },
  cardio_equipment: {
    name: ['Cardio equipment', 'Kondisjonsutstyr'],
    about: ['For running, cycling, rowing and intervals.', 'For løping, sykling, roing og intervaller.'],
    hidden: true,
  },
} as const satisfies Record<string, SectionSource>

export type SectionKey = keyof typeof equipmentSections

export interface EquipmentSource {
  name: Wording
  section: SectionKey
  modality: SelectorModalityKey
  /** How an exercise's name says that it is done with this; its own name when absent. */
  tag?: Wording
  /** The tag when two are used at once. */
  pairTag?: Wording
  /** The movements that a lifter may create exercises for; absent when the editor doesn't offer it. */
  patterns?: readonly MovementPattern[]
  /** What its exercises may need besides. */
  supports?: readonly string[]
  attachments?: readonly string[]
  /** A location that has this has these too. */
  requires?: readonly string[]
  /** Ticked off with it, but may be removed. */
  bringsAlong?: readonly string[]
  meta?: Omit<EquipmentMeta, 'labelEn' | 'labelNo'>
}
