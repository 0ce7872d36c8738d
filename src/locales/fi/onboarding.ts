import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Seuraava',
    saveError: 'Profiilia ei voitu tallentaa. Yritä uudelleen.',
  },
  bodyweight: {
    videoTitle: 'Miksi kysymme painoasi',
    explainAction: 'Miksi kysymme tätä?',
  },
  weightUnit: {
    title: 'Kumpaa painoyksikköä käytät mieluiten?',
    subtitle: 'Tovrik käyttää tätä sovelluksen ensisijaisena yksikkönä.',
    kg: 'Kilogrammat',
    lb: 'Paunat',
    equipmentTitle: 'Tovrik muuntaa puolestasi',
    equipmentBodyKg:
      'Jos välineeseen on merkitty lb, Tovrik ehdottaa kuormia paunoina ja näyttää rinnalla kilot. Sinun ei tarvitse muuntaa mitään itse.',
    equipmentBodyLb:
      'Jos välineeseen on merkitty kg, Tovrik ehdottaa kuormia kiloina ja näyttää rinnalla paunat. Sinun ei tarvitse muuntaa mitään itse.',
  },
  equipmentProfile: {
    title: 'Anna harjoittelupaikalle nimi',
    equipmentCanChangeLater: 'Voit lisätä ja poistaa tämän paikan välineitä myöhemmin.',
    nameLabel: 'Harjoittelupaikan nimi',
    namePlaceholder: 'Esimerkiksi Iso sali',
    fullGymName: 'Oma sali',
    smallGymName: 'Oma pieni sali',
    homeGymName: 'Oma kotisali',
    freeWeightsName: 'Omat vapaat painot',
    bodyweightName: 'Vain kehonpaino',
    customName: 'Omat välineet',
    moreProfilesTitle: 'Harjoitteletko useammassa paikassa?',
    moreProfilesBody:
      'Voit luoda lisää harjoittelupaikkoja myöhemmin, esimerkiksi yhden kotiin ja yhden salille. Tovrik ehdottaa silloin liikkeitä, jotka sopivat kunkin paikan välineisiin.',
  },
  sexStep: {
    visualTitle: 'Kuvien tyyli',
    maleAlt: 'Tovrik-mies',
    femaleAlt: 'Tovrik-nainen',
  },
  aboutYou: {
    male: 'Mieshahmo',
    female: 'Naishahmo',
  },
  welcome: {
    description: 'Kirjaa harjoituksesi. Saa palautetta. Kasvata voimaa.',
    title: 'Hei!\nTervetuloa Tovrikiin',
    titleWithName: 'Hei {name}!\nTervetuloa Tovrikiin',
    body: 'Tovrik mukautuu sinun harjoitteluusi. Jotta ehdotuksista on hyötyä, sovelluksen täytyy tietää hieman kokemuksestasi ja siitä, mitä välineitä sinulla on.',
    nextButton: 'Aloita käyttöönotto',
    eyebrow: 'Voimaharjoittelun päiväkirja',
    sneakPeek: 'Kurkista sovellukseen',
    previewHome: 'Näe päivän harjoitus ja lihastesi tila.',
    previewExercise: 'Näe lämmittelysarjat, työsarjat ja liikkeen tavoitteet.',
    previewRest: 'Pidä kirjaa levosta sarjojen välissä.',
    previewMuscleStimulusTitle: 'Lihasärsyke',
    previewMuscleStimulus: 'Näe, paljonko ärsykettä kukin lihasryhmä on saanut suositeltuun määrään verrattuna.',
    previewProgress: 'Seuraa edistymistäsi ja katso omat ennätyksesi.',
    previewWeight: 'Valitse paino, jonka nostat.',
    previewNavigation: 'Selaa pyyhkäisemällä tai napauttamalla reunoja.',
    intro:
      'Kirjaa voimaharjoituksesi, seuraa edistymistäsi ja saa ehdotuksia painoista ja toistoista. Noudata ohjelmaa tai harjoittele vapaasti.',
  },
  experience: {
    title: 'Kuinka paljon olet harjoitellut?',
    subtitle:
      'Kokemuksesi perusteella Tovrik valitsee sopivia liikkeitä ja sovittaa harjoittelun määrän ja ohjelmaehdotukset tasoosi.',
    beginner: 'Aloittelija',
    beginnerDesc: 'Olet harjoitellut alle kuusi kuukautta.',
    intermediate: 'Keskitaso',
    intermediateDesc: 'Olet harjoitellut säännöllisesti kuudesta kuukaudesta kahteen vuoteen.',
    advanced: 'Kokenut',
    advancedDesc: 'Olet harjoitellut säännöllisesti yli kaksi vuotta.',
  },
  nextAction: {
    title: 'Perusasiat ovat kunnossa!',
    titleWithName: 'Perusasiat ovat kunnossa, {name}!',
    prompt: 'Suosittelemme seuraavaksi:',
    startNowTitle: 'Voit myös aloittaa harjoituksen heti',
    startNowBody: 'Aloita kirjaaminen nyt ja täydennä profiiliasi myöhemmin.',
    personalizeTitle: 'Anna Tovrikin tutustua sinuun',
    personalizeBody: 'Mitä enemmän tiedämme sinusta, sitä paremmin liikkeet, kuormat ja palautuminen sopivat sinulle.',
    titlePrefix: 'Älä vain kirjaa.',
    titleHighlight: 'Nosta tavoitteellisesti.',
    trainYourWayTitle: 'Harjoittele omalla tavallasi.',
    trainYourWayBody:
      'Noudata ohjelmaa, vaihda liikkeitä tai harjoittele vapaasti. Tovrik ohjaa sinua sen mukaan, mitä oikeasti teet.',
    knowWhenEnoughTitle: 'Tiedä, milloin olet tehnyt tarpeeksi.',
    knowWhenEnoughBody: 'Seuraa jokaisen lihaksen työtä ja näe, milloin harjoituksen suositeltu määrä on täynnä.',
    knowWhatsNextTitle: 'Tiedä, mitä tehdä ensi kerralla.',
    knowWhatsNextBody: 'Harjoitushistoriastasi syntyy ehdotuksia painoista, toistoista ja etenemisestä.',
    startJourney: 'Aloita',
  },
  equipment: {
    title: 'Mitä välineitä sinulla on yleensä käytössä?',
    subtitle:
      'Valitse harjoittelupaikka, joka vastaa parhaiten välineitäsi. Näin Tovrik osaa ehdottaa liikkeitä ja kuormia, jotka sopivat sinne, missä harjoittelet.',
    customTitle: 'Valitse välineet itse',
    selectedCount: 'Valittuja välineryhmiä: {count}',
    customize: 'Tarkista ja muokkaa',
    additionalEquipmentTitle: 'Muut välineet ja erikoisvälineet',
    chooseAtLeastOne: 'Valitse vähintään yksi vaihtoehto.',
    nextButton: 'Seuraava',
  },
  completion: {
    male: 'Mies',
    female: 'Nainen',
    beginner: 'Aloittelija',
    intermediate: 'Keskitaso',
    advanced: 'Kokenut',
  },
  skip: 'Ohita',
  back: 'Takaisin',
  rirScale: {
    body: 'RIR eli toistovara kertoo, montako toistoa olisit vielä pystynyt tekemään hyvällä tekniikalla, kun lopetit sarjan. Jos teit 8 toistoa ja olisit jaksanut 10, RIR on 2. RIR 0 tarkoittaa, ettei toistoja ollut jäljellä. Jos et osaa arvioida, valitse ”Auta arvioimaan”.',
  },
} as const satisfies Translation<typeof english>
