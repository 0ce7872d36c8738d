/*
 * Supplies the German wording for trunk training: short summaries of three movement families and
 * full instructions for single exercises that brace, curl, raise the legs, twist or bend sideways.
 * It is plain constant data, with nothing computed and nothing to call in a particular order. The
 * type argument ties the object to its area, so the compiler compares the literal with the shape
 * that AreaTexts gives for 'core'.
 */
import type { AreaTexts } from '../language-source'

/**
 * Family keys use hyphens and need quotes when they contain one, as in 'sit-up'; exercise keys use
 * underscores, as in bodyweight_sit_up, so one spelling can't look up the other. Nothing inside an
 * exercise entry names its family. Some steps also define how to count: in
 * bodyweight_russian_twist a turn to one side and then the other is one repetition, so ten
 * repetitions mean twenty turns, and bodyweight_bicycle_crunch counts the same way. Rewording
 * those sentences would change what a logged number means. One-sided exercises instead say when to
 * change sides, often after the set.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Die Rippen zum Becken hin einrollen.',
    'sit-up': 'Aus dem Liegen ganz bis zum Sitzen aufrollen.',
    'leg-raise': 'Die Beine heben und das Becken zu den Rippen einrollen.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Lehrt den Rumpf, unter Belastung gerade zu bleiben. Dreißig Sekunden mit voller Spannung bringen mehr als zwei Minuten mit Durchhängen.',
      steps: [
        'Auf die Unterarme stützen, die Ellbogen unter den Schultern.',
        'Die Füße nach hinten stellen und vom Kopf bis zu den Fersen eine Linie bilden.',
        'Gesäß und Bauch anspannen und weiteratmen. Aufhören, wenn die Hüfte absinkt.',
      ],
      cue: 'Die Ellbogen Richtung Zehen ziehen, ohne sie zu bewegen.',
    },
    bodyweight_side_plank: {
      desc: 'Taille und Außenseite der Hüfte halten Sie zusammen oben. Die Wirbelsäule wird dabei kaum belastet.',
      steps: [
        'Auf die Seite legen, den Ellbogen unter der Schulter.',
        'Die Hüfte heben, gestützt auf die Füße oder auf die Knie.',
        'Halten und danach der anderen Seite gleich viel Zeit geben.',
      ],
      cue: 'Den Boden wegdrücken, damit die Schulter nicht einsinkt.',
    },
    bodyweight_dead_bug: {
      desc: 'Der Boden verrät sofort, wenn der Rücken seine Position verliert. Deshalb lernen Sie hier am besten, den Rumpf anzuspannen.',
      steps: [
        'Auf den Rücken legen, die Arme nach oben gestreckt, die Knie gebeugt über der Hüfte.',
        'Ausatmen und dabei einen Arm und das gegenüberliegende Bein senken.',
        'Zurückholen und die Seite wechseln.',
      ],
      cue: 'Arm und Bein nur so weit senken, wie der untere Rücken am Boden bleibt.',
    },
    bodyweight_bird_dog: {
      desc: 'Ruhige Arbeit für die Muskeln entlang der Wirbelsäule. Oft die erste Übung, die einem steifen Rücken guttut.',
      steps: [
        'In den Vierfüßlerstand gehen, die Hände unter den Schultern, die Knie unter der Hüfte.',
        'Einen Arm und das gegenüberliegende Bein ausstrecken und zwei Sekunden halten.',
        'Absetzen und das andere Paar heben.',
      ],
      cue: 'Arm und Bein weit hinausstrecken, nicht hoch.',
    },
    bodyweight_superman: {
      desc: 'Trainiert die Rückenstrecker direkt, wenn keine passende Bank da ist. Ein paar Zentimeter genügen.',
      steps: [
        'Auf den Bauch legen, die Arme nach vorn gestreckt. Leichter ist es mit den Armen neben dem Körper.',
        'Brust, Arme und Beine ein wenig heben und zwei Sekunden halten.',
        'Sanft senken.',
      ],
      cue: 'Den Blick am Boden lassen.',
    },
    bodyweight_rollout: {
      desc: 'Eine Plank, die mit jedem Zentimeter schwerer wird. Rollen Sie am Anfang auf eine Wand zu, dann ist der Weg begrenzt.',
      steps: [
        'Auf den Boden knien, den Bauchroller unter den Schultern, den Rücken leicht gerundet.',
        'Nach vorn rollen, Hüfte und Arme zugleich, so weit Sie diese Form halten können.',
        'Mit der Kraft des Bauchs zurückziehen.',
      ],
      cue: 'Umkehren, bevor der untere Rücken durchhängt.',
    },
    cable_pallof_press: {
      desc: 'Das Kabel will Sie verdrehen. Die Übung besteht darin, es nicht zuzulassen.',
      steps: [
        'Den Kabelzug auf Brusthöhe einstellen, seitlich dazu stehen und den Griff mit beiden Händen ans Brustbein nehmen.',
        'Gerade nach vorn drücken und zwei Sekunden halten.',
        'Zurückholen und nach dem Satz umdrehen.',
      ],
      cue: 'Hüfte und Schultern zeigen die ganze Zeit nach vorn.',
    },
    bodyweight_crunch: {
      desc: 'Eine kleine Bewegung, die ganz den Bauchmuskeln gehört, denn die Hüfte macht nicht mit.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen, die Fingerspitzen an den Schläfen.',
        'Ausatmen und aufrollen, bis sich die Schulterblätter vom Boden lösen.',
        'Langsam wieder abrollen.',
      ],
      cue: 'Den Abstand zwischen Rippen und Becken verkürzen und den Nacken in Ruhe lassen.',
    },
    cable_crunch: {
      desc: 'Damit trainieren Sie den Bauch wie jeden anderen Muskel, mit einem Gewicht, das mit Ihrer Kraft steigt.',
      steps: [
        'Unter den hohen Kabelzug knien und das Seil neben dem Kopf halten.',
        'Den Rücken rund machen und die Ellbogen Richtung Oberschenkel bringen.',
        'Wieder aufrichten, bis sich der Bauch dehnt.',
      ],
      cue: 'Die Hüfte ruhig halten, statt sich nach hinten zu setzen.',
    },
    lever_crunch: {
      desc: 'Bauchtraining mit Gewicht im Sitzen. Sie müssen dafür nicht auf den Boden.',
      steps: [
        'Den Sitz so einstellen, dass der Drehpunkt auf Höhe des Bauchnabels ist, und die Füße fixieren.',
        'Nach vorn einrollen und dabei ganz ausatmen.',
        'Langsam wieder aufrichten und umkehren, bevor der Gewichtsblock aufsetzt.',
      ],
      cue: 'Die Arme halten die Griffe, ziehen aber nicht.',
    },
    bodyweight_sit_up: {
      desc: 'Die Bauchmuskeln beginnen die Bewegung, und die Hüftbeuger beenden sie, genau wie beim Aufstehen aus dem Bett.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen, die Arme vor der Brust gekreuzt.',
        'Den Rücken Stück für Stück vom Boden lösen, bis Sie sitzen.',
        'Wirbel für Wirbel wieder abrollen.',
      ],
      cue: 'Aufrollen, statt mit steifem Rücken hochzureißen.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Der Kopf liegt tiefer als die Füße, deshalb arbeiten die Bauchmuskeln länger. Jede steilere Raste ist eine Stufe schwerer.',
      steps: [
        'Die Bank flach geneigt einstellen und die Füße unter die Rollen haken.',
        'Den Oberkörper mit rundem Rücken senken, bis die Schulterblätter fast die Bank berühren.',
        'Wieder aufrollen und kurz vor dem aufrechten Sitz aufhören.',
      ],
      cue: 'Geht der untere Rücken ins Hohlkreuz, die Bank flacher stellen.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Die Beine sind der Hebel. Die Bauchmuskeln müssen verhindern, dass das Becken ihnen nach unten folgt.',
      steps: [
        'Auf den Rücken legen, die Beine nach oben gestreckt, bei Bedarf gebeugt.',
        'Nur so weit senken, dass der untere Rücken am Boden bleibt.',
        'Wieder heben und am Ende das Becken vom Boden kippen.',
      ],
      cue: 'Zwischen unterem Rücken und Boden darf keine Lücke entstehen.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Der Einstieg ins Bauchtraining im Hang. Der Griff wird nebenbei mittrainiert.',
      steps: [
        'Ruhig hängen, die Schultern leicht angespannt.',
        'Die Knie über Hüfthöhe hinaus Richtung Brust ziehen.',
        'So langsam senken, dass Sie nicht ins Schwingen kommen.',
      ],
      cue: 'Der Wand vor Ihnen die Gesäßtaschen zeigen.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Mit gestreckten Beinen gehört das zu den schwersten Bauchübungen. Auch die Beinbeuger müssen dafür beweglich sein.',
      steps: [
        'An der Stange hängen, die Beine geschlossen und leicht vor dem Körper.',
        'Bis zur Waagerechten heben und, wenn es geht, weiter Richtung Stange.',
        'Senken, bis die Beine ganz zur Ruhe kommen.',
      ],
      cue: 'Jede Wiederholung beginnt aus der Ruhe.',
    },
    bodyweight_russian_twist: {
      desc: 'Die geraden Bauchmuskeln halten Sie in der Rücklage, die schrägen drehen Sie von Seite zu Seite.',
      steps: [
        'Hinsetzen, die Fersen am Boden, und mit langem Rücken zurücklehnen.',
        'Die Brust langsam zur einen Seite drehen, dann zur anderen. Das ist eine Wiederholung.',
        'Soll es schwerer werden, die Füße heben.',
      ],
      cue: 'Die Schultern drehen, nicht nur die Hände.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Einrollen, Drehen und Beinheben in einem. Die ganze Vorderseite des Rumpfs ist beschäftigt.',
      steps: [
        'Auf den Rücken legen, die Knie über der Hüfte, die Schulterblätter vom Boden gehoben.',
        'Ein Bein ausstrecken und die Schulter derselben Seite zum anderen Knie drehen.',
        'Fließend wechseln. Einmal zu jeder Seite ist eine Wiederholung.',
      ],
      cue: 'Langsam treten, wie mit dem Rad am Berg.',
    },
    cable_woodchop: {
      desc: 'Drehung im Stehen, so wie Sie sie beim Werfen, beim Golfschlag oder beim Schneeschaufeln brauchen.',
      steps: [
        'Seitlich zum hohen Kabelzug stehen, beide Hände am Griff.',
        'Den Körper drehen und den Griff schräg nach unten vor dem Körper vorbeiziehen. Die Ferse auf der Seite des Kabelzugs dreht mit.',
        'Langsam zurückdrehen. Für die zweite Seite andersherum hinstellen.',
      ],
      cue: 'Die Hände bleiben vor dem Brustbein.',
    },
    dumbbell_side_bend: {
      desc: 'Trainiert die Seite der Taille, die dem Gewicht gegenüberliegt. Nehmen Sie nur eine Kurzhantel, zwei heben sich gegenseitig auf.',
      steps: [
        'Aufrecht stehen, eine Kurzhantel in einer Hand.',
        'Die Hantel außen am Oberschenkel hinuntergleiten lassen.',
        'Mit der anderen Seite wieder aufrichten und nach dem Satz die Hand wechseln.',
      ],
      cue: 'Sich bewegen wie zwischen zwei Glasscheiben.',
    },
  },
}
