import type { superset as english } from '../en/superset'
import type { Translation } from '../message-types'

export const superset = {
  modeForExercise: 'Harjoittelutapa liikkeessä {exercise}',
  create: 'Luo supersarja',
  choose: 'Valitse kaksi liikettä',
  description:
    'Supersarjassa teet kaksi liikettä peräkkäin: yhden sarjan kumpaakin ja sitten lepo. Lämmittelyt tehdään erikseen.',
  label: 'Supersarja {label}',
  remove: 'Pura pari',
  resume: 'Jatka supersarjaa',
  next: 'Seuraava kierros: {exercise}',
  direct: 'Siirry suoraan liikkeeseen {exercise}',
  same: 'Vielä yksi sarja tässä',
  finish: 'Lopeta tämä liike',
  finishPair: 'Lopeta supersarja',
  switchHint: 'Ei lepoa liikkeiden välissä',
  restHint: 'Lepo kierrosten välissä',
  error: 'Supersarjaa ei voitu tallentaa. Yritä uudelleen.',
} as const satisfies Translation<typeof english>
