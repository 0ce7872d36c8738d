/*
 * Supplies the German wording for the arms area, covering curls, forearm and grip work, and
 * triceps extensions. A consumer picks a family sentence by its hyphenated key, or an exercise by
 * its underscored key, and gets plain strings: a description that says why to choose the movement,
 * steps to follow in order, and one cue to keep in mind. Nothing is computed or changed here, and
 * the type-only import leaves no trace at run time. Family and exercise keys are separate sets
 * that do not match one to one, so neither can be derived from the other by swapping separators.
 */
import type { AreaTexts } from '../language-source'

/**
 * Descriptions address the reader as "Sie", while steps are mostly bare infinitives; new text
 * should keep both habits. Step order matters: barbell_skull_crusher fits the collars before the
 * bar is lifted, and barbell_wrist_curl closes the hands before bending the wrists. Some facts are
 * repeated within an entry and must change together: ez_skull_crusher says the bar goes behind the
 * head, not to the forehead, and its second step takes it past the crown. Loads are given
 * relatively, so barbell_reverse_curl at about two thirds means roughly 20 kg for someone who
 * usually curls 30 kg.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Die Ellbogen gegen ein Gewicht beugen, die Handflächen zeigen nach oben.',
    'hammer-curl': 'Curls mit den Daumen nach oben, für Oberarm und Unterarm zugleich.',
    'preacher-curl': 'Curls, bei denen die Oberarme auf einem schrägen Polster liegen.',
    'wrist-curl': 'Die Handgelenke mit den Handflächen nach oben beugen, für die Innenseite der Unterarme.',
    'triceps-pushdown': 'Die Ellbogen am Kabelzug nach unten strecken.',
    'overhead-triceps-extension': 'Die Ellbogen mit den Armen über dem Kopf strecken.',
    'skull-crusher': 'Die Ellbogen in Rückenlage strecken.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Der Bizeps beugt den Ellbogen und dreht die Handfläche nach oben. Mit Kurzhanteln darf er beides tun.',
      steps: [
        'Aufrecht stehen, die Kurzhanteln neben dem Körper.',
        'Zu den Schultern heben und die Handflächen nach oben drehen, sobald die Hanteln an den Oberschenkeln vorbei sind.',
        'Senken, bis die Arme ganz gestreckt sind.',
      ],
      cue: 'Die Ellbogen am Körper lassen.',
    },
    barbell_biceps_curl: {
      desc: 'Die schwersten Curls. Und der Fortschritt lässt sich von Monat zu Monat am besten messen, solange Sie sauber arbeiten.',
      steps: [
        'Die Stange schulterbreit im Untergriff halten und das Gesäß anspannen.',
        'Die Ellbogen beugen, bis die Stange an der oberen Brust ist.',
        'Beim Senken bis zwei zählen.',
      ],
      cue: 'Muss der Rücken mitschwingen, ist die Stange zu schwer.',
    },
    ez_biceps_curl: {
      desc: 'In den Knicken der Stange liegen die Handgelenke leicht schräg. Eine Wohltat, wenn eine gerade Stange die Unterarme schmerzen lässt.',
      steps: [
        'An den äußeren Schrägen der Stange greifen, die Handflächen nach oben.',
        'Die Stange hochcurlen, ohne die Schultern zu heben.',
        'Die Arme langsam strecken.',
      ],
      cue: 'Die Fingerknöchel in einer Linie mit den Unterarmen halten.',
    },
    cable_biceps_curl: {
      desc: 'Weder oben noch unten gibt es einen Ruhepunkt. Und mit dem Stift ist das Gewicht zwischen den Sätzen schnell verringert.',
      steps: [
        'Die Stange vom tiefen Kabelzug nehmen und einen halben Schritt zurückgehen.',
        'Zu den Schultern curlen und den Bizeps anspannen.',
        'Senken, ohne dass der Gewichtsblock aufsetzt.',
      ],
      cue: 'Die Schultern nicht vom Kabel nach vorn ziehen lassen.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Die Arme hängen hinter dem Körper, der Bizeps beginnt weit gedehnt. Nehmen Sie weniger Gewicht als im Stehen.',
      steps: [
        'Auf einer Bank mit etwa 60 Grad Neigung zurücklehnen und die Arme hängen lassen.',
        'Die Kurzhanteln hochcurlen, die Handflächen zeigen nach vorn.',
        'Behutsam in die Dehnung senken.',
      ],
      cue: 'Die Ellbogen zeigen immer zum Boden.',
    },
    band_biceps_curl: {
      desc: 'Unten leicht und oben schwer. Das passt zu langen Sätzen auf Reisen und zu Ellbogen, die eine ruhige Woche brauchen.',
      steps: [
        'Auf die Mitte eines unbeschädigten Bands stellen, ein Ende in jeder Hand.',
        'Die Hände zu den Schultern führen.',
        'Langsam senken. Für mehr Widerstand breiter stehen.',
      ],
      cue: 'Das Band darf die Arme nie nach unten reißen.',
    },
    dumbbell_hammer_curl: {
      desc: 'Hier arbeiten der Muskel unter dem Bizeps und die Oberseite des Unterarms stärker mit. Beide machen den Arm dicker.',
      steps: [
        'Die Kurzhanteln mit den Handflächen zu den Oberschenkeln halten.',
        'Zu den Schultern heben, ohne die Hände zu drehen.',
        'Ganz senken, beide zugleich oder abwechselnd.',
      ],
      cue: 'Die Handgelenke so steif halten, als hätten Sie einen Hammer in der Hand.',
    },
    plate_hammer_curl: {
      desc: 'Eine Scheibe, an den Rändern gehalten, gibt Ihnen den Griff mit den Daumen nach oben auch ohne Kurzhanteln. Die Finger arbeiten mit.',
      steps: [
        'Eine Scheibe links und rechts greifen und vor den Oberschenkeln hängen lassen.',
        'Die Ellbogen beugen, bis der obere Rand fast am Kinn ist.',
        'Senken, bis die Arme gestreckt sind.',
      ],
      cue: 'Den Rand der Scheibe die ganze Zeit fest drücken.',
    },
    ez_preacher_curl: {
      desc: 'Durch das Polster liegt die schwerste Stelle fast ganz unten, wo der Arm beinahe gestreckt ist. Geduld bringt hier mehr als Gewicht.',
      steps: [
        'Den Sitz so einstellen, dass die Oberkante des Polsters in den Achseln liegt.',
        'Die Stange langsam senken, bis die Arme fast gestreckt sind.',
        'Wieder hochcurlen und aufhören, bevor die Unterarme senkrecht stehen.',
      ],
      cue: 'Bremsen, wenn sich die Arme strecken, und nie federn.',
    },
    lever_preacher_curl: {
      desc: 'Die Maschine hält den Widerstand bis ganz nach oben. Und bleibt die letzte Wiederholung stecken, müssen Sie keine Stange retten.',
      steps: [
        'Die Ellbogen auf Höhe des Drehpunkts auflegen.',
        'Die Griffe zu den Schultern ziehen.',
        'Langsam nachlassen, bis die Arme fast gestreckt sind.',
      ],
      cue: 'Sitzen bleiben und die Ellbogen auf dem Polster lassen.',
    },
    dumbbell_concentration_curl: {
      desc: 'Der eigene Oberschenkel dient als Polster, und ein Arm bekommt die ganze Aufmerksamkeit.',
      steps: [
        'Mit geöffneten Knien hinsetzen und die Rückseite eines Oberarms an die Innenseite des Oberschenkels stützen.',
        'Die Kurzhantel zur Schulter curlen.',
        'Senken, bis der Arm gestreckt ist, und nach dem Satz die Seite wechseln.',
      ],
      cue: 'Am höchsten Punkt den kleinen Finger nach oben drehen.',
    },
    barbell_reverse_curl: {
      desc: 'Mit den Handflächen nach unten ist der Bizeps im Nachteil, und der Unterarm übernimmt. Rechnen Sie mit etwa zwei Dritteln Ihres üblichen Curlgewichts.',
      steps: [
        'Die Stange schulterbreit im Obergriff halten.',
        'Zur Brust curlen, die Ellbogen bleiben am Körper.',
        'Langsam senken.',
      ],
      cue: 'Die Stange darf die Handgelenke nicht nach unten knicken.',
    },
    dumbbell_wrist_curl: {
      desc: 'Baut die fleischige Innenseite des Unterarms auf. Die Bewegung ist kurz und braucht deshalb viele Wiederholungen.',
      steps: [
        'Hinsetzen und die Unterarme auf die Oberschenkel legen. Die Handflächen zeigen nach oben, die Hände ragen über die Knie hinaus.',
        'Die Hände mit den Kurzhanteln nach unten sinken lassen.',
        'Die Hanteln so hoch curlen, wie Sie können.',
      ],
      cue: 'Die Unterarme kleben an den Oberschenkeln.',
    },
    barbell_wrist_curl: {
      desc: 'Rollt die Stange bis in die Finger, trainieren Sie neben dem Handgelenk auch den Griff.',
      steps: [
        'Hinsetzen und die Unterarme auf die Oberschenkel legen, die Stange im Untergriff.',
        'Die Stange senken und Richtung Fingerspitzen rollen lassen.',
        'Erst die Hände schließen, dann die Handgelenke nach oben beugen.',
      ],
      cue: 'Die Finger nur so weit öffnen, wie Sie die Stange sicher halten.',
    },
    dumbbell_wrist_extension: {
      desc: 'Kräftigt die Oberseite des Unterarms, die das Handgelenk bei jedem Griff stabil hält. Dafür genügt sehr wenig Gewicht.',
      steps: [
        'Mit einer Kurzhantel in jeder Hand hinsetzen und die Unterarme auf die Oberschenkel legen. Die Handflächen zeigen nach unten, die Hände ragen über die Knie hinaus.',
        'Die Fingerknöchel Richtung Decke heben.',
        'Drei Sekunden lang senken.',
      ],
      cue: 'Die Hantel locker halten und nur das Handgelenk bewegen.',
    },
    bodyweight_dead_hang: {
      desc: 'Einfach festhalten: Das kräftigt den Griff für Klimmzüge und Kreuzheben und dehnt die Schultern ausgiebig.',
      steps: [
        'Auf eine Erhöhung steigen und die Stange im Obergriff fassen, die Daumen herum.',
        'Das Gewicht nach und nach auf die Hände verlagern und ruhig atmen.',
        'Absteigen, bevor sich die Finger von selbst öffnen.',
      ],
      cue: 'Die Stange fest umschließen, statt sich nur einzuhaken.',
    },
    cable_triceps_pushdown: {
      desc: 'Der Trizeps macht den größten Teil des Oberarms aus. Geradliniger als hier lässt er sich nicht belasten.',
      steps: [
        'Die Stange am hohen Kabelzug greifen und die Ellbogen an den Körper nehmen.',
        'Nach unten drücken, bis die Arme ganz gestreckt sind.',
        'Bis auf Brusthöhe nach oben lassen. Die Oberarme bewegen sich nicht.',
      ],
      cue: 'Nur die Unterarme bewegen sich.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Mit dem Seil kommen die Hände an den Oberschenkeln vorbei, und die Arme strecken sich ganz. Dafür ist das Gewicht etwas kleiner als mit der Stange.',
      steps: [
        'Das Seil knapp über den Knoten halten und leicht vorlehnen.',
        'Die Arme strecken und die Hände unten auseinanderführen.',
        'Auf dem Weg nach oben wieder zusammenführen.',
      ],
      cue: 'Mit ganz gestreckten Armen einen Moment halten.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Mit erhobenen Armen dehnt sich der lange Kopf des Trizeps, der beim Drücken am wenigsten zu tun bekommt.',
      steps: [
        'Prüfen, ob die Scheiben fest sitzen. Ein Ende der Kurzhantel mit beiden Händen umfassen und über den Kopf drücken.',
        'Die Ellbogen beugen und die Hantel hinter den Nacken senken.',
        'Die Arme strecken, ohne ins Hohlkreuz zu gehen.',
      ],
      cue: 'Die Ellbogen zeigen nach vorn und oben.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Gleichmäßiger Widerstand in der tiefsten Dehnung, und nichts Schweres hängt über dem Kopf.',
      steps: [
        'Das Seil auf Schulterhöhe greifen, mit dem Rücken zum Kabelzug drehen und das Seil hinter den Nacken bringen.',
        'Einen Fuß nach vorn stellen und vom Kabelzug weglehnen.',
        'Die Arme an der Stirn vorbei strecken, dann wieder ganz beugen.',
      ],
      cue: 'Die Oberarme neben den Ohren halten.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Eine Scheibe liegt flach hinter dem Kopf, und die Hände haben angenehmen Abstand.',
      steps: [
        'Die Scheibe an beiden Rändern halten und über den Kopf heben.',
        'So weit hinter den Kopf senken, wie es den Ellbogen angenehm ist.',
        'Wieder hochdrücken, bis die Arme gestreckt sind.',
      ],
      cue: 'Vor jedem Senken den Bauch anspannen.',
    },
    ez_skull_crusher: {
      desc: 'Schweres Trizepstraining, das beim letzten Stück des Bankdrückens hilft. Der Name täuscht: Die Stange geht hinter den Kopf, nicht zur Stirn.',
      steps: [
        'Die Verschlüsse anbringen, auf eine Bank legen und die Stange an den inneren Knicken über den Schultern halten.',
        'Die Arme etwas nach hinten neigen und die Ellbogen beugen, bis die Stange am Scheitel vorbei ist.',
        'Wieder strecken. Den Satz beenden, solange noch eine Wiederholung möglich ist.',
      ],
      cue: 'Die Ellbogen bleiben schulterbreit auseinander.',
    },
    dumbbell_skull_crusher: {
      desc: 'Die Hanteln gehen am Kopf vorbei und lassen sich jederzeit ablegen. Deshalb ist das die sicherste Variante zum Lernen.',
      steps: [
        'Auf den Boden legen, die Kurzhanteln über den Schultern, die Handflächen zueinander.',
        'Die Ellbogen beugen, bis die Hanteln neben den Ohren sind.',
        'Die Arme wieder strecken.',
      ],
      cue: 'Die Oberarme stillhalten und nur die Ellbogen beugen.',
    },
    barbell_skull_crusher: {
      desc: 'Auf dem Boden endet jede Wiederholung dort, wo Sie die gerade Stange sicher ablegen können. Schon die leere Stange ist hier schwer, beginnen Sie also mit einer leichten.',
      steps: [
        'Die Verschlüsse anbringen und auf dem Boden sitzend die Stange auf den Oberschenkeln schulterbreit greifen. Dann zurücklegen und sie über die Schultern drücken.',
        'Die Ellbogen beugen und die Stange hinter dem Kopf auf den Boden senken.',
        'Nach kurzem Halt die Arme strecken. Den Satz beenden, solange noch eine Wiederholung möglich ist.',
      ],
      cue: 'Die Stange am Kopf vorbeiführen, nie auf das Gesicht zu.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Schwer sind nur die letzten paar Grad. Deshalb kommt es auf eine leichte Hantel und eine echte Pause am Ende an.',
      steps: [
        'Mit waagerechtem Rücken auf eine Hand stützen und den anderen Ellbogen neben den Körper heben.',
        'Diesen Arm nach hinten strecken und halten.',
        'Wieder bis zum rechten Winkel beugen und nach dem Satz den Arm wechseln.',
      ],
      cue: 'Den Ellbogen nicht absinken lassen, wenn Sie müde werden.',
    },
    bodyweight_bench_dip: {
      desc: 'Trizepstraining an jeder Bank, Stufe oder jedem Stuhl, der an einer Wand steht. Gehen Sie nicht tief, das belastet die Vorderseite der Schulter.',
      steps: [
        'Die Kante neben der Hüfte greifen und mit gebeugten Knien nach vorn von ihr herunterrutschen.',
        'Das Gesäß senken, bis die Ellbogen fast im rechten Winkel sind.',
        'Mit den Händen hochdrücken, nicht mit den Füßen.',
      ],
      cue: 'Mit dem Rücken dicht an der Kante bleiben.',
    },
  },
}
