import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

export const stats = {
  helpTitle: 'Mitä tämä näyttää?',
  mostTrainedHelpBody:
    'Liikkeet ovat järjestyksessä valitun jakson työsarjojen määrän mukaan. Lämmittelysarjoja ei lasketa. Valitse jakso ja lihasryhmä suodattimella.',
  exerciseProgressHelpBody:
    'Vertaa saman liikkeen keskimääräistä arvioitua 1RM:ää jakson alku- ja loppupuolella. Prosentti kertoo, miten arvioitu voima on muuttunut.',
  recordsHelpBody:
    'Jokaisesta liikkeestä näkyy enintään kolme parasta nostoasi arvioidun 1RM:n mukaan. Se on arvio painosta, jonka jaksaisit nostaa kerran. Rajaa suodattimella Työntö, Veto tai Jalat, tai hae liikettä.',
  trainingAnalysisHelpBody:
    'Kaavio seuraa lihasryhmää, jaksoa ja ryhmittelyä, jotka valitset kaavion asetuksissa. Näytä jokainen harjoitus tai ryhmittele ne viikoittain tai kuukausittain.',
  preview: {
    mostTrainedTitle: 'Eniten harjoiteltu 8\u00a0viime viikon aikana',
    sinceFirstWorkout: 'Alusta lähtien',
    exploreHistory: 'Tutki historiaa',
    seeMore: 'Näytä lisää',
    seeAll: 'Näytä kaikki',
    latestRecord: 'Viimeisin ennätys',
    bestDevelopment: 'Paras kehitys',
    partialHistory: 'Näytetään saatavilla oleva historia. Näkymä päivittyy, kun loput on ladattu.',
    historyUnavailable: 'Historia ei ole vielä valmiina tällä laitteella.',
  },
  mostTrainedEmpty: 'Valitulla jaksolla ei ole työsarjoja.',
  muscleScoreEmpty: 'Valitulla jaksolla ei ole työsarjoja, joihin on kirjattu RIR.',
  exerciseProgressTitle: 'Liikkeiden edistyminen',
  averageOneRepMax: 'Keskimääräinen 1RM',
  exerciseProgressLoading: 'Ladataan liikkeiden edistymistä...',
  exerciseProgressLoadFailed: 'Liikkeiden edistymistä ei voitu ladata.',
  exerciseProgressEmptyTitle: 'Selvää edistymistä ei vielä näy',
  exerciseProgressEmptyBody:
    'Näet kehityksen, kun teet samaa liikettä vähintään kaksi kertaa sekä viime aikoina että vertailujaksolla.',
  trainingAnalysisTitle: 'Harjoittelun analyysi',
  mostInvolvedMuscleGroupsTitle: 'Eniten työtä tehneet lihasryhmät',
  muscleVolumeAttributionNote: 'Volyymi jaetaan lihaksille kunkin liikkeen lihasjakauman mukaan.',
  muscleScoreRankingNote: 'Ryhmät ovat järjestyksessä valitun jakson lihaspisteiden mukaan.',
  liftedVolumeTitle: 'Nostettu yhteensä',
  recordsTitle: 'Omat ennätykset',
  recordsHeaderSubtitle: 'Parhaat nostosi',
  recordsBody: 'Parhaat nostot, viimeisimmät ennätykset ja vahvimmat liikkeet.',
  progressPeriodRequired: 'Valitse vertailuun vähintään 30 päivän ja enintään 3 vuoden jakso.',
} as const satisfies Translation<typeof english>
