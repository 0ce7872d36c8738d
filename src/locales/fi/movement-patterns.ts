import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Lonkkataivutus',
  squat: 'Kyykky',
  horizontalPush: 'Vaakasuora työntö',
  verticalPush: 'Pystysuora työntö',
  horizontalPull: 'Vaakasuora veto',
  verticalPull: 'Pystysuora veto',
  isolation: 'Eristävä liike',
  carry: 'Kantokävely',
  jump: 'Hypyt',
  bound: 'Loikat',
  singleLegHop: 'Hypyt yhdellä jalalla',
  throw: 'Heitot',
  explosiveFullBody: 'Räjähtävä kokovartaloliike',
  hingeExplain:
    'Työnnät lantion taakse ja ojennat sen takaisin, polvet vain vähän koukussa. Esimerkkejä ovat maastaveto, romanialainen maastaveto ja hyvää huomenta -liike.',
  squatExplain:
    'Koukistat polvia ja lonkkia yhtä aikaa ja ponnistat takaisin ylös. Esimerkkejä ovat kyykky, jalkaprässi ja askelkyykky.',
  horizontalPushExplain:
    'Työnnät kuorman rinnalta suoraan eteen. Esimerkkejä ovat penkkipunnerrus, rintaprässi ja punnerrus.',
  verticalPushExplain: 'Työnnät kuorman pään yläpuolelle. Esimerkkejä ovat pystypunnerrus ja Arnold-punnerrus.',
  horizontalPullExplain:
    'Vedät kuorman kohti rintaa tai vatsaa. Esimerkkejä ovat alataljasoutu, kulmasoutu ja vaakaleuanveto.',
  verticalPullExplain:
    'Vedät kuorman ylhäältä alas tai nostat kehosi ylös. Esimerkkejä ovat ylätalja ja leuanveto eri otteilla.',
  isolationExplain:
    'Liikutat yhtä niveltä, jolloin työtä tekee lähinnä yksi lihas. Esimerkkejä ovat hauiskääntö, vipunosto sivulle ja reiden ojennus.',
  carryExplain: 'Pidät kuormaa käsissä ja kävelet. Esimerkkejä ovat farmarikävely ja kävely kuorma yhdessä kädessä.',
  explosiveFullBodyExplain:
    'Liikutat kuormaa nopeasti jaloilla, lantiolla ja käsillä yhtä aikaa, kuten rinnallevedossa.',
  otherExplain: 'Liikkeessä yhdistyy useita liikemalleja. Esimerkkejä ovat burpee ja turkkilainen ylösnousu.',
  hingeDesc: 'Taivuta lonkista selkä suorana. Kuormittaa eniten pakaroita, takareisiä ja alaselkää.',
  squatDesc: 'Koukista polvet ja lonkat ja nouse ylös. Kuormittaa eniten etureisiä ja pakaroita.',
  horizontalPushDesc: 'Työnnä poispäin rinnasta. Kuormittaa eniten rintaa, olkapäitä ja ojentajia.',
  verticalPushDesc: 'Työnnä pään yläpuolelle. Kuormittaa eniten olkapäitä ja ojentajia.',
  horizontalPullDesc: 'Vedä kohti vartaloa. Kuormittaa eniten yläselkää, leveitä selkälihaksia ja hauiksia.',
  verticalPullDesc: 'Vedä ylhäältä alas tai nosta itsesi ylös. Kuormittaa eniten leveitä selkälihaksia ja hauiksia.',
  isolationDesc: 'Liikuta yhtä niveltä kerrallaan, kuten hauiskäännössä tai reiden ojennuksessa.',
  carryDesc: 'Kävele raskaan kuorman kanssa. Kuormittaa eniten otetta, yläselkää ja keskivartaloa.',
  jumpDesc: 'Räjähtäviä hyppyjä ylöspäin.',
  boundDesc: 'Pitkiä loikkia eteen tai sivulle.',
  singleLegHopDesc: 'Ponnistuksia ja alastuloja yhdellä jalalla.',
  throwDesc: 'Voimakkaita heittoja, myös lattiaan.',
  explosiveFullBodyDesc: 'Nopeita, voimakkaita liikkeitä koko vartalolla.',
} as const satisfies Translation<typeof english>
