import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0:
    'Samalla tekniikalla ei onnistu enää yksikään kokonainen toisto. Sinun ei tarvitse yrittää seuraavaa ja epäonnistua siinä.',
  effort1: 'Erittäin raskasta.',
  effort2: 'Raskasta, varaa on vähän.',
  effort3: 'Selvää rasitusta, mutta liike pysyy hallinnassa.',
  effort4: 'Teet töitä, mutta varaa on hyvin.',
  highMargin: 'Varaa on hyvin.',
  warmup: 'Kevyttä rasitusta.',
  squat:
    'Hengitys voi käydä raskaaksi ennen kuin jalat pettävät. Arvioi lisätoistoja samaan syvyyteen ja samalla hallinnalla.',
  hinge:
    'Ote ja koko keho voivat tuntua väsyneiltä. Arvioi lisätoistoja samalla selän hallinnalla ja samalla liikelaajuudella.',
  hipExtension:
    'Lihakset voivat tuntua raskailta tai polttaa. Arvioi lisätoistoja lyhentämättä liikettä ja ottamatta alaselkää avuksi.',
  press:
    'Työntö voi hidastua raskaimmassa kohdassa. Arvioi kokonaisia lisätoistoja ilman apua ja tekniikkaa muuttamatta.',
  row: 'Veto voi lyhentyä, kun väsyt. Arvioi lisätoistoja ilman nykimistä ja taakse nojaamista.',
  verticalPull: 'Vedon loppu voi käydä raskaammaksi. Säilytä sama liikelaajuus nojaamatta enempää taakse.',
  bodyweightPull:
    'Raja voi tulla vastaan, vaikka poltetta tuntuisi vain vähän. Arvioi kokonaisia lisätoistoja ilman heilumista ja samalla avustuksella, jos käytät sitä.',
  bodyweightPush: 'Työntö voi hidastua, vaikka poltetta tuskin tuntuisi. Säilytä sama syvyys ja kehon hallinta.',
  armIsolation:
    'Lihaksessa voi tuntua poltetta, vaikka toistoja on vielä jäljellä. Arvioi kokonaisia lisätoistoja ilman vartalon heijausta.',
  legIsolation:
    'Lihasta voi polttaa ennen kuin raja tulee vastaan. Arvioi lisätoistoja samalla liikelaajuudella ilman lantion tai ylävartalon apua.',
  raiseFly:
    'Väsyessä voi tuntua poltetta ja liikelaajuus voi lyhentyä. Arvioi lisätoistoja samaan päätepisteeseen ilman heijausta.',
  calf: 'Polte ei yksin kerro, paljonko on jäljellä. Säilytä nilkan koko liikelaajuus pomputtamatta ja lyhentämättä liikettä.',
  grip: 'Ote ja kyynärvarret voivat tuntua raskailta ja polttaa. Arvioi kokonaisia lisätoistoja samalla otteella ja hallinnalla.',
  neck: 'Arvioi pieniä, hallittuja lisätoistoja samalla liikelaajuudella. Kipu ei kerro RIR:stä eikä siitä, täyttyikö rasitustavoite.',
  core: 'Arvioi lisätoistoja niin, että selkä ja lantio pysyvät hallinnassa. Heilunta tai muuttunut liikelaajuus tekee arviosta huonommin vertailtavan.',
  explosive:
    'Arvioi lisätoistoja samalla räjähtävyydellä ja hallinnalla. Kun tekniikka muuttuu selvästi, RIR:ää on vaikea arvioida; jos epäröit, valitse ”En ole varma”.',
  complex:
    'Tasapaino ja koordinaatio voivat tulla vastaan ennen kuin lihakset väsyvät. Arvioi kokonaisia, hallittuja lisätoistoja; jos et osaa arvioida, valitse ”En ole varma”.',
  profiles: {
    squat: {
      '0': 'Viimeinen nousu voi olla hyvin hidas. Et voi enää nousta samasta syvyydestä niin, että selkä pysyy hallinnassa; matalampi kyykky olisi jo eri liike.',
      '1': 'Nousu voi olla hyvin hidas ja vaatia kovan ponnistuksen raskaimman kohdan yli. Varo, ettei lantio karkaa ylös tai polvien ja selän hallinta petä.',
      '2': 'Jalat joutuvat ponnistamaan kovaa, ja nousu voi hidastua selvästi. Pääset silti samaan syvyyteen, eikä liike muutu selällä nostamiseksi.',
      '3': 'Tunnet selvän paineen reisissä ja pakaroissa. Nousu vaatii enemmän, mutta jatkuu pysähtymättä samasta syvyydestä. Raskas hengitys ei yksin tarkoita, että jalat olisivat rajoilla.',
      '4': 'Tunnet vastuksen reisissä ja pakaroissa, mutta nousu sujuu ilman selvää taistelua. Pääset samaan syvyyteen, etkä tarvitse pitkää taukoa toistojen välissä.',
    },
    hinge: {
      '0': 'Et voi tehdä enää yhtään nostoa ilman, että ote tai selän asento pettää.',
      '1': 'Nosto melkein pysähtyy. Varo selän pyöristymistä ja otteen luistamista.',
      '2': 'Nosto on raskas ja hitaampi, mutta liikelaajuus ja selän asento säilyvät.',
      '3': 'Joudut ponnistamaan selvästi, mutta lantio ojentuu pysähtymättä.',
      '4': 'Tunnet kuorman, mutta ojennat itsesi sujuvasti ja ote pitää.',
    },
    hipExtension: {
      '0': 'Et voi enää ojentaa lantiota loppuun asti. Alaselän notkistamista ei lasketa.',
      '1': 'Pääset juuri ja juuri loppuasentoon. Varo, ettei alaselkä ota työtä itselleen.',
      '2': 'Loppuosa on raskas ja hidas, mutta lantio ojentuu yhä kokonaan.',
      '3': 'Pakarat tekevät kovasti töitä, mutta pääset loppuasentoon pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta ojennat lantion sujuvasti ja pidät asennon helposti.',
    },
    press: {
      '0': 'Et voi enää työntää painoa loppuun asti ilman pomputusta, apua tai uutta asentoa.',
      '1': 'Paino melkein pysähtyy raskaimmassa kohdassa. Varo epätasaista työntöä ja selän notkistumista.',
      '2': 'Työntö on raskas ja selvästi hitaampi, mutta liikelaajuus pysyy samana.',
      '3': 'Joudut ponnistamaan selvästi, mutta paino liikkuu raskaimman kohdan ohi pysähtymättä.',
      '4': 'Tunnet kuorman, mutta työnnät sujuvasti ilman taistelua.',
    },
    row: {
      '0': 'Et voi enää vetää yhtä pitkälle ilman ylävartalon apua.',
      '1': 'Saat vedon juuri ja juuri loppuun. Varo nykimistä ja ylävartalon nousemista.',
      '2': 'Vedon loppu on raskas ja hidas, mutta kyynärpäät tulevat yhtä kauas taakse.',
      '3': 'Selkä tekee kovasti töitä, mutta veto jatkuu pysähtymättä ja ylävartalo pysyy vakaana.',
      '4': 'Tunnet vastuksen, mutta vedät sujuvasti loppuun asti.',
    },
    verticalPull: {
      '0': 'Et voi enää vetää samaan ala-asentoon ilman taakse nojaamista tai nykimistä.',
      '1': 'Veto melkein pysähtyy lähellä ala-asentoa. Varo, ettei kehonpainosi ala vetää puolestasi.',
      '2': 'Veto on raskas ja hitaampi, mutta pääset samaan ala-asentoon.',
      '3': 'Joudut ponnistamaan selvästi, mutta kyynärpäät liikkuvat alas pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta vedät alas sujuvasti ja palautat hallitusti.',
    },
    bodyweightPull: {
      '0': 'Et voi enää nousta samalle korkeudelle potkimatta tai heilumatta.',
      '1': 'Pääset juuri ja juuri ylös. Varo potkimista ja leuan kurottamista.',
      '2': 'Nousu on raskas ja hitaampi, mutta aloitat ja lopetat samoihin kohtiin.',
      '3': 'Joudut ponnistamaan selvästi, mutta nouset yhdellä yhtenäisellä vedolla.',
      '4': 'Tunnet oman painosi, mutta vedät itsesi ylös sujuvasti ilman taistelua.',
    },
    bodyweightPush: {
      '0': 'Et voi enää työntää itseäsi ylös samasta syvyydestä muuttamatta kehon asentoa.',
      '1': 'Melkein pysähdyt matkalla ylös. Varo, etteivät lantio tai hartiat painu alas.',
      '2': 'Työntö on raskas ja hitaampi, mutta syvyys ja kehon asento säilyvät.',
      '3': 'Joudut ponnistamaan selvästi, mutta nouset pysähtymättä.',
      '4': 'Tunnet oman painosi, mutta työnnät itsesi ylös sujuvasti ja pysyt vakaana.',
    },
    armIsolation: {
      '0': 'Et voi tehdä enää kokonaista toistoa ilman heijausta tai olkapään apua.',
      '1': 'Paino melkein pysähtyy puolivälissä. Varo kyynärpään karkaamista ja vartalon heilumista.',
      '2': 'Toisto on raskas ja hitaampi, mutta kyynärpää koukistuu ja ojentuu yhtä pitkälle.',
      '3': 'Käsi tekee kovasti töitä ja voi polttaa, mutta liike jatkuu pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta liike on sujuva ja olkavarsi pysyy paikallaan.',
    },
    legIsolation: {
      '0': 'Et voi enää päästä samaan loppuasentoon nykimättä tai lantiota nostamatta.',
      '1': 'Liike melkein pysähtyy ennen loppua. Varo liikkeen lyhenemistä ja lantion siirtymistä.',
      '2': 'Toisto on raskas ja hitaampi, mutta teet yhä koko liikelaajuuden.',
      '3': 'Lihas tekee kovasti töitä ja voi polttaa, mutta liike jatkuu pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta liike on sujuva loppuun asti ja takaisin.',
    },
    raiseFly: {
      '0': 'Et voi enää viedä samaa kaarta loppuun ilman heijausta tai kyynärpäiden koukistamista.',
      '1': 'Saat kaaren juuri ja juuri loppuun. Varo hartioiden nostamista ja heijausta.',
      '2': 'Kaari on raskas ja hitaampi, mutta kädet liikkuvat yhtä pitkälle.',
      '3': 'Joudut ponnistamaan selvästi, mutta kädet kulkevat kaaren pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta ohjaat painoa sujuvasti molempiin suuntiin.',
    },
    calf: {
      '0': 'Et voi enää nousta samalle korkeudelle pomputtamatta tai ilman polvien apua.',
      '1': 'Pääset juuri ja juuri ylös. Varo pomputtamista ja liikkeen lyhenemistä.',
      '2': 'Nousu on raskas ja hitaampi, mutta venytys ja korkeus pysyvät samoina.',
      '3': 'Pohkeet tekevät kovasti töitä ja voivat polttaa, mutta pääset ylös pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta liike on sujuva täydestä venytyksestä ylös asti.',
    },
    grip: {
      '0': 'Et voi tehdä enää toistoa ilman, että ote luistaa tai liike lyhenee.',
      '1': 'Saat toiston juuri ja juuri loppuun. Varo sormien avautumista ja käsivarren apua.',
      '2': 'Toisto on raskas ja hitaampi, mutta ote ja liikelaajuus säilyvät.',
      '3': 'Kyynärvarret tekevät kovasti töitä, mutta liike jatkuu pysähtymättä.',
      '4': 'Tunnet vastuksen, mutta liike on sujuva ja ote pitää.',
    },
    neck: {
      '0': 'Et voi tehdä enää rauhallista toistoa samalla liikelaajuudella. Kipu ei kerro RIR:stä: lopeta, jos sattuu.',
      '1': 'Liike melkein pysähtyy. Varo nykimistä ja ylävartalon apua. Kipu ei kerro RIR:stä: lopeta, jos sattuu.',
      '2': 'Toisto on raskas ja hitaampi, mutta liikelaajuus ja hallinta säilyvät. Kipu ei kerro RIR:stä: lopeta, jos sattuu.',
      '3': 'Kaula tekee selvästi töitä, mutta liike on rauhallinen ja yhtenäinen. Kipu ei kerro RIR:stä: lopeta, jos sattuu.',
      '4': 'Tunnet vastuksen, mutta liike on sujuva ilman taistelua. Kipu ei kerro RIR:stä: lopeta, jos sattuu.',
    },
    core: {
      '0': 'Et voi tehdä enää kokonaista toistoa ilman vauhtia tai keskivartalon asennon menettämistä.',
      '1': 'Saat toiston juuri ja juuri loppuun. Varo selän notkistumista ja sitä, että lonkat ottavat työn.',
      '2': 'Toisto on raskas ja hitaampi, mutta liikelaajuus ja keskivartalon hallinta säilyvät.',
      '3': 'Keskivartalo tekee kovasti töitä, mutta liike jatkuu pysähtymättä.',
      '4': 'Tunnet jännityksen, mutta liike on sujuva ja hengitys hallittua.',
    },
    explosive: {
      '0': 'Et voi enää tehdä toistoa riittävän nopeasti tai puhtaasti, vaikka lihaksissa olisi vielä voimaa.',
      '1': 'Saat juuri ja juuri tarpeeksi vauhtia. Varo myöhästynyttä ajoitusta ja horjuvaa loppua.',
      '2': 'Teet kovasti töitä pitääksesi nopeuden, mutta liikelaajuus ja tekniikka säilyvät.',
      '3': 'Joudut ponnistamaan selvästi, mutta jokainen toisto on yhä nopea ja yhtenäinen.',
      '4': 'Tunnet kuorman, mutta jokainen toisto on nopea, terävä ja tasapainoinen.',
    },
    complex: {
      '0': 'Et voi tehdä enää kokonaista toistoa ilman, että tekniikka tai tasapaino pettää, vaikka lihaksissa olisi vielä voimaa.',
      '1': 'Raskain vaihe melkein pysähtyy. Varo tasapainon menettämistä ja vaiheiden väliin jäämistä.',
      '2': 'Liike on raskas ja hitaampi, mutta teet jokaisen vaiheen samalla tavalla.',
      '3': 'Joudut ponnistamaan selvästi, mutta vaiheet liittyvät yhä sujuvasti toisiinsa.',
      '4': 'Tunnet kuorman, mutta koko liike on sujuva ja vakaa.',
    },
  },
} as const satisfies Translation<typeof english>
