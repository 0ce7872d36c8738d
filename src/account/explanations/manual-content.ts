import type { MessageKey } from '@/locales/message-types'
import type { SemanticIconKind } from '@/ui/icons/semantic-icon-kinds'
import { bodyweightFilm, type Film, filmNamed } from '../onboarding/pictures/onboarding-media'

/** A row of the manual shows an icon, or the picture of an equipment. */
export type ManualPicture = { icon: SemanticIconKind } | { equipment: string }

/** Without a film it is the equipment guide. */
interface Explanation {
  id: string
  titleKey: MessageKey
  /** How the section lists it, when not by its title. */
  rowTitleKey?: MessageKey
  picture: ManualPicture
}

export interface FilmExplanation extends Explanation {
  bodyKey: MessageKey
  film: Film
  /** Where a wide screen crops the film. */
  framing?: string
}

export interface ManualSection {
  /** No explanation has the id of a section. */
  id: string
  titleKey: MessageKey
  subtitleKey: MessageKey
  icon: SemanticIconKind
  explanations: readonly (Explanation | FilmExplanation)[]
}

export const manualSections: readonly ManualSection[] = [
  {
    id: 'philosophy',
    titleKey: 'explanations.sectionPhilosophyTitle',
    subtitleKey: 'explanations.sectionPhilosophySubtitle',
    icon: 'philosophy',
    explanations: [
      {
        id: 'tovrik-philosophy',
        titleKey: 'explanations.philosophyTitle',
        rowTitleKey: 'explanations.philosophyEntryTitle',
        picture: { icon: 'philosophy' },
        bodyKey: 'explanations.philosophyIntro',
        film: filmNamed('tovrik-philosophy'),
        framing: 'object-center',
      },
    ],
  },
  {
    id: 'equipment',
    titleKey: 'explanations.sectionEquipmentTitle',
    subtitleKey: 'explanations.sectionEquipmentSubtitle',
    icon: 'equipment',
    explanations: [
      { id: 'equipment-weight-guide', titleKey: 'explanations.equipmentGuideTitle', picture: { icon: 'equipment' } },
      {
        id: 'cable-machine',
        titleKey: 'explanations.cableMachineTitle',
        picture: { equipment: 'cable' },
        bodyKey: 'explanations.latPulldownBody',
        film: filmNamed('explain-cable-machine'),
      },
      {
        id: 'pin-loaded-machine',
        titleKey: 'explanations.pinLoadedMachineTitle',
        picture: { equipment: 'pin_loaded_machine' },
        bodyKey: 'explanations.leverageMachineBody',
        film: filmNamed('explain-leverage-machine'),
      },
      {
        id: 'plate-loaded-machine',
        titleKey: 'explanations.plateLoadedMachineTitle',
        picture: { equipment: 'leverage_machine' },
        bodyKey: 'explanations.plateLoadedMachineBody',
        film: filmNamed('explain-plate-loaded-machine'),
      },
    ],
  },
  {
    id: 'scores',
    titleKey: 'explanations.sectionScoresTitle',
    subtitleKey: 'explanations.sectionScoresSubtitle',
    icon: 'hss',
    explanations: [
      {
        id: 'muscle-growth-score',
        titleKey: 'explanations.muscleGrowthScoreTitle',
        picture: { icon: 'hss' },
        bodyKey: 'explanations.muscleGrowthScoreBody',
        film: filmNamed('onboarding-muscle-growth-score-mobile'),
      },
    ],
  },
  {
    id: 'effort',
    titleKey: 'explanations.sectionEffortTitle',
    subtitleKey: 'explanations.sectionEffortSubtitle',
    icon: 'effort',
    explanations: [
      {
        id: 'rir-scale',
        titleKey: 'explanations.rirTitle',
        picture: { icon: 'effort' },
        bodyKey: 'onboarding.rirScale.body',
        film: filmNamed('onboarding-rir-scale-extended-mobile'),
      },
      {
        id: 'rir-zero-example',
        titleKey: 'explanations.rirZeroExampleTitle',
        picture: { icon: 'effort' },
        bodyKey: 'explanations.rirZeroExampleBody',
        film: filmNamed('rir-zero-example'),
      },
    ],
  },
  {
    id: 'body',
    titleKey: 'explanations.sectionBodyTitle',
    subtitleKey: 'explanations.sectionBodySubtitle',
    icon: 'own-weight',
    explanations: [
      {
        id: 'body-weight',
        titleKey: 'explanations.bodyWeightTitle',
        picture: { icon: 'own-weight' },
        bodyKey: 'session.firstBodyWeightPromptBody',
        film: bodyweightFilm,
      },
    ],
  },
]

/** The section with this id, or the one that holds the explanation with it. */
export function findSectionFor(id: string | null | undefined): ManualSection | null {
  const holdsId = ({ explanations }: ManualSection) => explanations.some((explanation) => explanation.id === id)
  return manualSections.find((section) => section.id === id || holdsId(section)) ?? null
}

export function findExplanation(id: string | null | undefined): Explanation | FilmExplanation | null {
  return findSectionFor(id)?.explanations.find((explanation) => explanation.id === id) ?? null
}

export const isFilm = (explanation: Explanation): explanation is FilmExplanation => 'film' in explanation
