/*
 * Supplies the Dutch wording for the core exercises as one constant object, with no logic of its
 * own. Short movement descriptions sit under `families`, and the full coaching text for single
 * exercises sits under `exercises`, keyed by exercise id. The two halves are not linked here: no
 * exercise entry names its family, so that relation cannot be read from this data. The object
 * reaches the rest of the program through the `dutch` constant, which places it in `areas` under
 * the key `core`. The type import is erased at compile time, so this module loads nothing when it
 * runs.
 */
import type { AreaTexts } from '../language-source'

/**
 * Ids and property names are lookup keys and stay untranslated; only the string values are Dutch.
 * Order within `steps` carries meaning, because later steps build on the position set up earlier:
 * in `bodyweight_plank` the elbows are placed before the feet walk back. Some texts also define
 * how to count, so rewording them changes the training volume. In `bodyweight_russian_twist` a
 * turn to one side and then the other is one repetition, so ten repetitions mean twenty turns, and
 * `bodyweight_bicycle_crunch` counts the same way. An id prefix does not list all the gear:
 * `bodyweight_rollout` needs a wheel.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Je rolt je ribben naar je bekken toe.',
    'sit-up': 'Je ligt op je rug en rolt helemaal omhoog tot je zit.',
    'leg-raise': 'Je tilt je benen op en rolt je bekken naar je ribben toe.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Leert je romp recht te blijven onder belasting. Dertig strakke seconden doen meer dan twee minuten doorhangen.',
      steps: [
        'Steun op je onderarmen met je ellebogen onder je schouders.',
        'Stap met je voeten naar achteren tot je van hoofd tot hielen één lijn bent.',
        'Span je billen en buik aan, blijf ademen, en stop als je heupen zakken.',
      ],
      cue: 'Trek je ellebogen naar je tenen zonder dat ze verschuiven.',
    },
    bodyweight_side_plank: {
      desc: 'Je taille en de buitenkant van je heup houden je samen omhoog, met heel weinig belasting op je rug.',
      steps: [
        'Ga op je zij liggen met je onderarm op de vloer en je elleboog onder je schouder.',
        'Til je heupen op, met steun op je voeten of op je knieën.',
        'Houd vast en geef de andere kant daarna evenveel tijd.',
      ],
      cue: 'Duw de vloer weg, zodat je schouder niet inzakt.',
    },
    bodyweight_dead_bug: {
      desc: 'De vloer vertelt je meteen wanneer je rug zijn houding verliest. Daarom de beste eerste les in je romp aanspannen.',
      steps: [
        'Ga op je rug liggen met je armen recht omhoog en je knieën gebogen boven je heupen.',
        'Adem uit terwijl je één arm en het been aan de andere kant laat zakken.',
        'Breng ze terug en wissel van kant.',
      ],
      cue: 'Ga maar zo ver als je onderrug op de vloer blijft.',
    },
    bodyweight_bird_dog: {
      desc: 'Rustig werk voor de spieren langs je wervelkolom. Vaak de eerste oefening die een stijve rug prettig vindt.',
      steps: [
        'Ga op handen en knieën zitten, met je handen onder je schouders en je knieën onder je heupen.',
        'Strek één arm en het been aan de andere kant uit, en houd twee seconden vast.',
        'Zet ze neer en til de andere arm en het andere been op.',
      ],
      cue: 'Reik ver, niet hoog.',
    },
    bodyweight_superman: {
      desc: 'Traint je rugstrekkers direct als je er geen bank voor hebt. Een paar centimeter van de vloer is genoeg.',
      steps: [
        'Ga op je buik liggen met je armen voor je uit, of langs je zij als je het lichter wilt.',
        'Til je borst, armen en benen een stukje op en houd twee seconden vast.',
        'Laat je zacht zakken.',
      ],
      cue: 'Blijf naar de vloer kijken.',
    },
    bodyweight_rollout: {
      desc: 'Een plank die met elke centimeter zwaarder wordt. Rol in het begin naar een muur toe, dan kom je nooit te ver.',
      steps: [
        'Kniel met het wiel onder je schouders en je rug licht gebold.',
        'Rol naar voren, met je heupen en armen tegelijk, zo ver als je die houding kunt vasthouden.',
        'Trek jezelf terug met je buik.',
      ],
      cue: 'Keer om voordat je onderrug inzakt.',
    },
    cable_pallof_press: {
      desc: 'De kabel probeert je te draaien, en jij laat dat niet toe. Dat is de hele oefening.',
      steps: [
        'Sta met je zij naar een katrol op borsthoogte en houd het handvat bij je borstbeen.',
        'Druk het recht naar voren en houd twee seconden vast.',
        'Breng het weer terug en draai je na de set om.',
      ],
      cue: 'Heupen en schouders wijzen de hele set naar voren.',
    },
    bodyweight_crunch: {
      desc: 'Een kleine beweging die je buikspieren alleen doen, want je heupen doen niet mee.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en je vingertoppen bij je slapen.',
        'Adem uit en rol omhoog tot je schouderbladen van de vloer komen.',
        'Rol langzaam terug.',
      ],
      cue: 'Breng je ribben dichter bij je heupen en laat je nek met rust.',
    },
    cable_crunch: {
      desc: 'Zo train je je buikspieren als elke andere spier, met een gewicht dat meegroeit als je sterker wordt.',
      steps: [
        'Kniel onder de hoge katrol en houd het touw naast je hoofd.',
        'Maak je rug bol en breng je ellebogen naar je bovenbenen.',
        'Rol weer omhoog tot je rek in je buik voelt.',
      ],
      cue: 'Houd je heupen stil en ga niet op je hielen zitten.',
    },
    lever_crunch: {
      desc: 'Buikspieren trainen met gewicht terwijl je zit, zonder dat je op de vloer hoeft te liggen.',
      steps: [
        'Stel de zitting zo af dat het draaipunt ter hoogte van je navel is, en zet je voeten vast.',
        'Rol naar voren terwijl je helemaal uitademt.',
        'Ga langzaam terug en stop voordat de gewichtsstapel neerkomt.',
      ],
      cue: 'Je armen houden de handvatten vast, maar trekken niet.',
    },
    bodyweight_sit_up: {
      desc: 'Je buikspieren beginnen de beweging en je heupbuigers maken hem af, net als wanneer je uit bed komt.',
      steps: [
        'Ga op je rug liggen met gebogen knieën en je armen gekruist op je borst.',
        'Rol je rug van de vloer tot je zit.',
        'Rol weer terug, wervel voor wervel.',
      ],
      cue: 'Rol omhoog in plaats van met een stijve rug te rukken.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Je begint met je hoofd lager dan je heupen, dus je buikspieren zijn langer belast. Elke steilere stand is een stap vooruit.',
      steps: [
        'Zet de bank licht schuin en haak je voeten onder de rollen.',
        'Zak met een bolle rug tot je schouderbladen de bank bijna raken.',
        'Rol weer omhoog en stop net voordat je rechtop zit.',
      ],
      cue: 'Trekt je onderrug hol, zet de bank dan vlakker.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Je benen zijn de hefboom, en je buikspieren moeten voorkomen dat je bekken mee omlaag gaat.',
      steps: [
        'Ga op je rug liggen met je benen omhoog, gebogen als dat nodig is.',
        'Laat ze alleen zakken zolang je onderrug op de vloer blijft.',
        'Til ze weer op en eindig door je heupen van de vloer te kantelen.',
      ],
      cue: 'Laat geen ruimte onder je onderrug.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'De instap naar hangende buikspieroefeningen, met wat greeptraining erbij.',
      steps: [
        'Hang stil met je schouders licht aangespannen.',
        'Trek je knieën op tot voorbij je heupen, richting je borst.',
        'Laat ze zo langzaam zakken dat je niet gaat zwaaien.',
      ],
      cue: 'Laat je achterzakken zien aan de muur voor je.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Met gestrekte benen is dit een van de zwaarste buikspieroefeningen. Je hebt er ook soepele hamstrings voor nodig.',
      steps: [
        'Hang met je benen bij elkaar en iets voor je.',
        'Hef ze tot ze horizontaal zijn, en verder naar de stang als dat lukt.',
        'Laat ze zakken tot je helemaal stil hangt.',
      ],
      cue: 'Elke herhaling begint vanuit stilstand.',
    },
    bodyweight_russian_twist: {
      desc: 'Je rechte buikspieren houden je achterover terwijl de schuine je van links naar rechts draaien.',
      steps: [
        'Zit met je hielen op de vloer en leun met een lange rug achterover.',
        'Draai je borst langzaam naar de ene kant en dan naar de andere. Dat is samen één herhaling.',
        'Til je voeten op als het zwaarder mag.',
      ],
      cue: 'Draai je schouders mee, niet alleen je handen.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Oprollen, draaien en benen heffen in één. Zo blijft de hele voorkant van je romp bezig.',
      steps: [
        'Ga op je rug liggen met je knieën boven je heupen en je schouderbladen van de vloer.',
        'Strek één been uit en draai de schouder aan diezelfde kant naar je andere knie.',
        'Wissel vloeiend; één keer naar elke kant is één herhaling.',
      ],
      cue: 'Trap langzaam, alsof je bergop fietst.',
    },
    cable_woodchop: {
      desc: 'Staand draaien, zoals je doet als je gooit, een golfclub zwaait of sneeuw schept.',
      steps: [
        'Sta met je zij naar een hoge katrol en houd het handvat met beide handen vast.',
        'Draai en trek het schuin voor je lichaam langs omlaag, en laat je achterste hiel meedraaien.',
        'Draai langzaam terug, en ga andersom staan voor de tweede kant.',
      ],
      cue: 'Houd je handen voor je borstbeen.',
    },
    dumbbell_side_bend: {
      desc: 'Traint de zijkant van je taille tegenover het gewicht. Neem maar één halter, want twee heffen elkaar op.',
      steps: [
        'Sta rechtop met een halter in één hand.',
        'Laat hem langs de buitenkant van je bovenbeen omlaag glijden.',
        'Trek jezelf met de andere zij weer rechtop en wissel na de set van hand.',
      ],
      cue: 'Beweeg alsof je tussen twee ruiten staat.',
    },
  },
}
