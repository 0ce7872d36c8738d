/*
 * Supplies the German wording for the pushing exercises as one constant object, with no logic and
 * no state of its own. The texts sit at two levels: a one- or two-sentence explanation for a whole
 * movement family, and a fuller entry for a single exercise with a description, ordered
 * instructions and one closing reminder. Nothing in an entry says which family it belongs to, so
 * that link can't be read or changed here. The import is type-only and vanishes when compiled,
 * which leaves plain data at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay untranslated; only the values are German. Family keys use hyphens
 * and so need quotes, which is why `dip` alone goes without, while exercise keys use underscores.
 * The order within `steps` carries meaning: `smith_bench_press` sets the stoppers before the bar
 * is unhooked and turns the hooks back before letting go, so reordering would change the
 * instruction. Steps are mostly infinitives, and the reader is addressed as "Sie". Some texts also
 * explain how to log weight: by `weighted_dip`, a 10 kg plate is entered as 10, without body
 * weight, whereas in `assisted_dip` a smaller number means progress.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Sie liegen auf der Flachbank und drücken ein Gewicht von der Brust nach oben.',
    'incline-press': 'Drücken mit schräger Rückenlehne. Die obere Brust übernimmt dabei mehr Arbeit.',
    'chest-press': 'Im Sitzen zwei Griffe auf einer festen Bahn nach vorn drücken.',
    'chest-fly': 'Die fast gestreckten Arme vor der Brust zusammenführen.',
    'overhead-press': 'Ein Gewicht von den Schultern über den Kopf drücken, bis die Arme gestreckt sind.',
    'push-up': 'Den Körper vom Boden wegdrücken und dabei gerade halten wie ein Brett.',
    dip: 'Den Körper zwischen zwei parallelen Holmen senken und wieder hochdrücken.',
    'lateral-raise': 'Die Arme zur Seite heben, für die seitliche Schulter.',
    'front-raise': 'Die Arme nach vorn heben, für die vordere Schulter.',
    'upright-row': 'Ein Gewicht dicht am Körper hochziehen. Die Ellbogen gehen voran.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Der Klassiker unter den Krafttests für den Oberkörper. Mit der Langhantel drücken Sie mehr als mit allem anderen und steigern sich in kleinen Schritten.',
      steps: [
        'Die Sicherheitsablagen so einstellen, dass sie knapp tiefer als die angehobene Brust, aber höher als der Hals liegen. Oder jemanden bitten, Sie zu sichern.',
        'So hinlegen, dass die Augen unter der Stange sind. Die Füße fest aufstellen, die Schulterblätter nach hinten und unten ziehen.',
        'Etwas weiter als schulterbreit greifen, die Daumen um die Stange legen und sie aus den Haken über die Brust heben.',
        'Die Stange zur unteren Brust senken. Die Unterarme bleiben senkrecht.',
        'Nach oben und leicht Richtung Kopf drücken, bis die Arme gestreckt sind.',
        'Erst die Ellbogen ganz strecken, dann die Stange zurück in die Haken führen.',
      ],
      cue: 'Die Schulterblätter von der ersten bis zur letzten Wiederholung fest auf der Bank lassen.',
    },
    dumbbell_bench_press: {
      desc: 'Jeder Arm trägt sein eigenes Gewicht und findet seine eigene Bahn. Das dehnt die Brust weit und tut den meisten Schultern gut.',
      steps: [
        'Mit den Kurzhanteln auf den Oberschenkeln hinsetzen, dann zurücklegen und die Hanteln über die Brust bringen.',
        'Die Hanteln neben die Brust senken. Die Ellbogen zeigen etwa 45 Grad vom Körper weg.',
        'Hochdrücken, bis die Arme gestreckt sind.',
        'Nach der letzten Wiederholung die Knie zu den Hanteln ziehen und sich mit Schwung aufsetzen.',
      ],
      cue: 'Die Handgelenke immer genau über den Ellbogen halten.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Mit engerem Griff beugen sich die Ellbogen weiter. So bekommt auch der Trizeps eine schwere Drückübung.',
      steps: [
        'Die Sicherheitsablagen einstellen und die Stange schulterbreit greifen, nicht enger.',
        'Die Stange zum unteren Ende des Brustbeins senken, die Ellbogen nah am Körper.',
        'Hochdrücken, bis die Ellbogen ganz gestreckt sind.',
      ],
      cue: 'Auf dem Weg nach unten streifen die Oberarme die Rippen.',
    },
    smith_bench_press: {
      desc: 'Die Schienen halten die Stange im Gleichgewicht. Sie können alle Kraft in die Brust stecken und auch ohne Trainingspartner hart trainieren.',
      steps: [
        'Die Bank so hinstellen, dass die Stange auf die untere Brust trifft. Die Stopper so einstellen, dass sie die Stange knapp über der Brust aufhalten.',
        'Etwas weiter als schulterbreit greifen und die Stange aus den Haken drehen.',
        'Kontrolliert senken, dann hochdrücken, bis die Arme gestreckt sind.',
        'Die Haken wieder eindrehen, bevor Sie loslassen.',
      ],
      cue: 'Zwickt es in den Schultern, die Bank verschieben und nicht die Ellbogen.',
    },
    dumbbell_incline_press: {
      desc: 'Sehr beliebt, um die Brust unter den Schlüsselbeinen aufzubauen. Eine flache Schräge genügt, eine steile macht daraus Schulterdrücken.',
      steps: [
        'Die Lehne auf etwa 30 Grad stellen und die Kurzhanteln mithilfe der Knie in Position bringen.',
        'Die Hanteln links und rechts neben die obere Brust senken.',
        'Über die Schultern hochdrücken, ohne die Hanteln aneinanderzustoßen.',
      ],
      cue: 'Brust raus, auch wenn die Hanteln herunterkommen.',
    },
    barbell_incline_press: {
      desc: 'Schweres Drücken auf halbem Weg zwischen Bankdrücken und Schulterdrücken. Rechnen Sie mit etwas weniger Gewicht als auf der Flachbank.',
      steps: [
        'Die Bank im Rack auf etwa 30 Grad stellen und die Sicherheitsablagen anbringen.',
        'Die Schulterblätter nach hinten ziehen und die Stange aus den Haken über die Schultern heben.',
        'Die Stange zur oberen Brust senken, ein paar Zentimeter unterhalb der Schlüsselbeine.',
        'Gerade nach oben drücken. Das Gesäß bleibt auf dem Sitz.',
      ],
      cue: 'Die Ellbogen den ganzen Weg unter der Stange halten.',
    },
    lever_chest_press: {
      desc: 'Leicht zu lernen und auch nahe am Muskelversagen sicher. Deshalb passt sie als erste Brustübung überhaupt und als letzte im Training.',
      steps: [
        'Den Sitz so einstellen, dass die Griffe auf Höhe der Brustmitte sind.',
        'Den Rücken ans Polster lehnen und drücken, bis die Arme gestreckt sind.',
        'Die Griffe zurückkommen lassen, bis sich die Brust dehnt. Der Gewichtsblock setzt dabei nicht auf.',
      ],
      cue: 'Die Schultern bleiben am Polster, auch wenn die Hände nach vorn gehen.',
    },
    leverage_chest_press: {
      desc: 'Zwei getrennte Hebelarme verhindern, dass die stärkere Seite übernimmt. Trotzdem führt die Maschine Sie sicher.',
      steps: [
        'Beide Seiten gleich beladen und den Sitz so einstellen, dass die Griffe auf Höhe der Brustmitte sind.',
        'Die Füße fest aufstellen und beide Griffe zugleich nach vorn drücken.',
        'Die Griffe langsam zurückkommen lassen und kurz vor dem Anschlag umkehren.',
      ],
      cue: 'Der schwächere Arm gibt das Tempo vor.',
    },
    dumbbell_floor_press: {
      desc: 'Bankdrücken mit Kurzhanteln, nur ohne Bank. Der Boden verkürzt den Weg nach unten. Das schont die Schultern und fordert den Trizeps mehr.',
      steps: [
        'Mit den Kurzhanteln auf den Oberschenkeln hinsetzen und auf den Rücken rollen, die Knie gebeugt.',
        'Die Hanteln über der Brust hochdrücken.',
        'Senken, bis die Oberarme leicht auf dem Boden liegen, kurz halten und wieder drücken.',
      ],
      cue: 'Die Ellbogen so sanft aufsetzen, als wäre der Boden aus Glas.',
    },
    dumbbell_chest_fly: {
      desc: 'Am schwersten genau dort, wo die Brust am weitesten gedehnt ist. Leichte Hanteln reichen deshalb lange.',
      steps: [
        'Auf die Bank legen und die Kurzhanteln über die Brust halten. Die Handflächen zeigen zueinander, die Ellbogen sind leicht gebeugt.',
        'Die Arme in weitem Bogen öffnen, bis die Hanteln etwa auf Brusthöhe sind.',
        'Im selben Bogen wieder zusammenführen.',
      ],
      cue: 'Die Ellbogen immer gleich gebeugt halten, als würden Sie ein Fass umarmen.',
    },
    cable_chest_fly: {
      desc: 'Die Kabel ziehen auch dann noch nach außen, wenn sich die Hände treffen. So hat die Brust an keiner Stelle Pause.',
      steps: [
        'Beide Rollen auf Schulterhöhe stellen, die Griffe nehmen und einen Schritt nach vorn gehen, ein Fuß vor dem anderen.',
        'Die Hände im Bogen vor der Brust zusammenführen.',
        'Die Arme langsam öffnen, bis Sie eine Dehnung in der Brust spüren.',
      ],
      cue: 'In Gedanken die Ellbogen zusammenführen, nicht die Hände.',
    },
    lever_chest_fly: {
      desc: 'Der Butterfly ist der einfachste Weg, die Brust müde zu machen, ohne dass der Trizeps vorher aufgibt.',
      steps: [
        'Den Sitz so einstellen, dass die Hände knapp unter Schulterhöhe sind, und die Arme der Maschine so, dass die Brust leicht gedehnt ist.',
        'Die Griffe vor dem Körper zusammenführen und einen Moment halten.',
        'Langsam öffnen. Der Rücken bleibt am Polster.',
      ],
      cue: 'Die Brust bleibt weiter vorn als die Schultern.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Der Boden hält die Arme auf, bevor sich die Schultern überdehnen. Eine sanfte Variante für das Training zu Hause.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen, die Kurzhanteln über der Brust.',
        'Die Arme zur Seite senken, bis die Ellbogen den Boden streifen.',
        'Die Hanteln ohne Pause wieder zusammenführen.',
      ],
      cue: 'Den Boden nur antippen, ohne die Arme abzulegen.',
    },
    plate_squeeze_press: {
      desc: 'Die Brust arbeitet, weil Sie eine leichte Scheibe zwischen den Handflächen zusammenpressen. Ein gelenkschonender Abschluss, wenn Kurzhanteln und Kabelzug fehlen.',
      steps: [
        'Auf den Rücken legen und eine leichte Scheibe hochkant zwischen die Handflächen nehmen. Die Finger greifen über den Rand.',
        'Fest zusammenpressen und die Scheibe vom Brustbein langsam nach oben drücken, mit Abstand zum Gesicht.',
        'Wieder senken, ohne den Druck zu lockern.',
      ],
      cue: 'Die Hände fester zusammenpressen, als Sie nach oben drücken.',
    },
    barbell_overhead_press: {
      desc: 'Drücken im Stehen, ohne Schwung aus den Beinen, gibt starke Schultern und einen Rumpf, der sie trägt. Hier geht es in kleinen Schritten voran.',
      steps: [
        'Die Stange auf Höhe der Schlüsselbeine aus dem Rack nehmen, die Hände knapp außerhalb der Schultern.',
        'Gesäß und Bauch anspannen und das Kinn einziehen, damit der Weg frei ist.',
        'Gerade nach oben drücken. Ist die Stange am Kopf vorbei, den Kopf wieder nach vorn nehmen.',
        'Kontrolliert zu den Schlüsselbeinen senken.',
      ],
      cue: 'Am Ende steht die Stange über der Fußmitte, ohne dass Sie sich zurücklehnen.',
    },
    dumbbell_overhead_press: {
      desc: 'Braucht nur etwas Platz. Und Sie können die Hände so drehen, wie es Ihren Schultern am besten gefällt.',
      steps: [
        'Hüftbreit stehen, die Kurzhanteln an den Schultern, die Ellbogen etwas vor dem Körper.',
        'Hochdrücken, bis die Arme neben den Ohren sind.',
        'Bis auf Kinnhöhe senken. Die Beine helfen nicht mit.',
      ],
      cue: 'Die Rippen unten lassen, wenn die Arme nach oben gehen.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Mit Rückenlehne müssen Sie nicht balancieren. So bestimmen allein die Schultern, wann der Satz zu Ende ist.',
      steps: [
        'Die Lehne eine Raste flacher als senkrecht stellen.',
        'Die Kurzhanteln nacheinander mit den Oberschenkeln zu den Schultern hochstoßen.',
        'Über den Kopf drücken, dann senken, bis die Hanteln tiefer als die Ohren sind.',
      ],
      cue: 'Mit dem Gesäß ganz hinten auf dem Sitz bleiben.',
    },
    lever_overhead_press: {
      desc: 'Kein Gewicht muss erst in Position gewuchtet werden. Ihre ganze Kraft geht in die Wiederholungen.',
      steps: [
        'Den Sitz so einstellen, dass die Griffe auf Schulterhöhe beginnen.',
        'Den Griff wählen, der sich am besten anfühlt, und nach oben drücken.',
        'Langsam senken und umkehren, kurz bevor der Gewichtsblock aufsetzt.',
      ],
      cue: 'Die Ellbogen genau unter den Griffen halten.',
    },
    dumbbell_arnold_press: {
      desc: 'Die Drehung der Arme verlängert den Weg. Die vordere Schulter arbeitet schon von weiter unten an mit.',
      steps: [
        'Aufrecht hinsetzen und die Kurzhanteln vor das Kinn halten, die Handflächen zum Gesicht.',
        'Die Ellbogen nach außen öffnen und hochdrücken. Dabei drehen sich die Handflächen nach vorn.',
        'Auf dem Weg nach unten wieder zurückdrehen.',
      ],
      cue: 'Aus Drehen und Drücken eine einzige fließende Bewegung machen.',
    },
    landmine_angled_press: {
      desc: 'Die Stange geht schräg nach oben und vorn. Das passt oft auch Schultern, die gerades Drücken über den Kopf nicht mögen.',
      steps: [
        'Auf ein Knie gehen und das Ende der Stange an der Schulter derselben Seite halten.',
        'Nach oben und vorn drücken und sich am Ende leicht in die Bewegung lehnen.',
        'Zur Schulter senken und nach der letzten Wiederholung die Seite wechseln.',
      ],
      cue: 'Das Schulterblatt mit der Stange nach vorn gehen lassen.',
    },
    bodyweight_pike_push_up: {
      desc: 'Mit der Hüfte hoch in der Luft wird aus dem Liegestütz ein Schulterdrücken. Ist das zu schwer, beginnen Sie mit kurzem Weg und den Händen auf einer Stufe.',
      steps: [
        'Aus der Liegestützposition mit den Füßen Richtung Hände gehen, bis der Körper ein umgekehrtes V bildet. Bei Bedarf die Knie beugen.',
        'Den Scheitel zu einem Punkt knapp vor den Händen senken.',
        'Nach oben und hinten drücken, bis Arme und Rumpf eine Linie bilden.',
      ],
      cue: 'Die Hüfte bleibt während der ganzen Wiederholung oben.',
    },
    bodyweight_push_up: {
      desc: 'Die Brustübung, die Sie immer dabeihaben. Sie drücken rund zwei Drittel Ihres Körpergewichts und lernen zugleich, den Rumpf fest zu halten.',
      steps: [
        'Die Hände knapp außerhalb der Schultern aufsetzen und die Füße nach hinten stellen, bis der Körper gerade ist.',
        'Die Brust senken, bis sie knapp über dem Boden ist. Die Ellbogen zeigen schräg nach hinten.',
        'Den Boden wegdrücken, bis die Arme gestreckt sind.',
      ],
      cue: 'Brust und Hüfte gehen zusammen runter und zusammen wieder hoch.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Auf den Knien ist es leicht genug, um ganze, tiefe Wiederholungen zu üben, bevor Sie auf die Zehen wechseln.',
      steps: [
        'Auf eine weiche Unterlage knien und mit den Händen nach vorn gehen, bis der Körper von den Knien bis zum Kopf gerade ist.',
        'Die Ellbogen beugen, bis die Brust zwischen den Händen fast den Boden berührt.',
        'Wieder hochdrücken, ohne in der Hüfte abzuknicken.',
      ],
      cue: 'Das Gesäß anspannen, damit die Hüfte mitkommt.',
    },
    bodyweight_decline_push_up: {
      desc: 'Mit den Füßen weiter oben lastet mehr Gewicht auf den Händen und der oberen Brust. Der nächste Schritt, wenn normale Liegestütze leichtfallen.',
      steps: [
        'Die Zehen auf eine stabile Bank stellen, die Hände unter den Schultern aufsetzen.',
        'Den Körper senken, bis das Gesicht knapp über dem Boden ist.',
        'Hochdrücken. Der Körper bleibt in einer Linie.',
      ],
      cue: 'Die Rippen einziehen, damit der untere Rücken nicht durchhängt.',
    },
    bodyweight_incline_push_up: {
      desc: 'Die Hände liegen auf der Arbeitsplatte, einer Treppenstufe oder dem Sofa. Je niedriger die Fläche, desto schwerer wird es.',
      steps: [
        'Die Hände etwas weiter als schulterbreit auf eine Kante stützen, die nicht wegrutschen kann.',
        'Mit den Füßen nach hinten gehen, bis der Körper gerade ist.',
        'Die untere Brust zur Kante senken und wieder wegdrücken.',
      ],
      cue: 'An der Kante kommt zuerst die Brust an, nicht das Kinn.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Mit den Händen eng beieinander ist das die schwerste Trizepsübung, für die Sie nur einen Boden brauchen.',
      steps: [
        'Die Hände unter das Brustbein setzen, sodass sich die Daumen fast berühren. Bei Druck in den Handgelenken etwas weiter auseinander.',
        'Die Brust zu den Händen senken. Die Ellbogen zeigen nach hinten.',
        'Hochdrücken, bis die Arme ganz gestreckt sind.',
      ],
      cue: 'Die Ellbogen Richtung Füße führen, nicht zur Seite.',
    },
    bodyweight_dip: {
      desc: 'Das ganze Körpergewicht auf Brust und Trizeps. Nach vorn gelehnt arbeitet die Brust mehr, aufrecht arbeiten die Arme mehr.',
      steps: [
        'Hochsteigen, sich auf die gestreckten Arme stützen und die Schultern von den Ohren wegdrücken.',
        'Leicht nach vorn lehnen und den Körper senken, bis die Oberarme waagerecht sind, oder nur so weit, wie es den Schultern angenehm ist.',
        'Wieder hochdrücken, ohne mit den Beinen zu schwingen.',
      ],
      cue: 'Langsam sinken und unten nie zurückfedern.',
    },
    assisted_dip: {
      desc: 'Ein Gegengewicht trägt einen Teil von Ihnen, während Sie die Bewegung lernen. Fortschritt heißt hier: weniger Gewicht am Block.',
      steps: [
        'Die Unterstützung einstellen und die Griffe fassen, bevor Sie sich auf das Polster knien.',
        'Die Ellbogen etwa bis zum rechten Winkel beugen.',
        'Hochdrücken. Erst absteigen, wenn das Polster ganz oben ist, einen Fuß nach dem anderen.',
      ],
      cue: 'Sich aus den Schultern herausdrücken, statt in sie hineinzusacken.',
    },
    weighted_dip: {
      desc: 'Sind zwölf saubere Dips Routine, macht ein Gürtel daraus wieder schweres Krafttraining. Tragen Sie nur das Zusatzgewicht ein.',
      steps: [
        'Die Scheibe an eine kurze Kette hängen und zwischen den Oberschenkeln halten.',
        'Hochsteigen, sich auf die gestreckten Arme stützen und warten, bis das Gewicht ruhig hängt.',
        'So tief gehen wie ohne Gewicht und wieder hochdrücken.',
      ],
      cue: 'Nur so lange Gewicht zulegen, wie Sie gleich tief kommen.',
    },
    dumbbell_lateral_raise: {
      desc: 'Die Übung für breitere Schultern. Beim Drücken bekommt die seitliche Schulter zu wenig Arbeit, hier genügt ihr schon sehr wenig Gewicht.',
      steps: [
        'Aufrecht stehen, leichte Kurzhanteln neben dem Körper, die Ellbogen leicht gebeugt.',
        'Die Arme zur Seite und etwas nach vorn auf Schulterhöhe heben.',
        'Zum Senken doppelt so viel Zeit nehmen.',
      ],
      cue: 'Nach den Wänden greifen, nicht nach der Decke.',
    },
    cable_lateral_raise: {
      desc: 'Das Kabel zieht quer vor dem Körper. So ist die Bewegung auch ganz unten schwer, wo eine Kurzhantel fast nichts wiegt.',
      steps: [
        'Seitlich zum tiefen Kabelzug stehen und den Griff mit der Hand nehmen, die weiter weg ist.',
        'Den Arm zur Seite auf Schulterhöhe heben.',
        'Senken, bis die Hand vor der Hüfte ist. Nach dem Satz die Seite wechseln.',
      ],
      cue: 'Den Rumpf so ruhig halten wie den Kabelzug neben Ihnen.',
    },
    lever_lateral_raise: {
      desc: 'Die Polster liegen an den Oberarmen. Griff und Schwung spielen keine Rolle, und jede Wiederholung wird so sauber wie die erste.',
      steps: [
        'Den Sitz so einstellen, dass die Schultern auf Höhe der Drehpunkte sind.',
        'Die Polster nach außen und oben drücken, bis die Arme waagerecht sind.',
        'Senken, ohne dass der Gewichtsblock aufsetzt.',
      ],
      cue: 'Mit den Ellbogen heben, die Hände bleiben locker.',
    },
    plate_lateral_raise: {
      desc: 'Wo es nur eine Langhantel gibt, ersetzt eine kleine Scheibe die Kurzhantel.',
      steps: [
        'Eine Scheibe am Rand oder am Griffloch halten und die andere Hand in die Hüfte stützen.',
        'Die Scheibe zur Seite heben, bis der Arm waagerecht ist.',
        'Langsam senken, den Satz beenden und die Hand wechseln.',
      ],
      cue: 'Den Satz beenden, sobald die Scheibe nur noch mit Schwung aus der Hüfte hochkommt.',
    },
    dumbbell_front_raise: {
      desc: 'Gezielte Arbeit für die vordere Schulter. Am nützlichsten in Wochen, in denen Sie wenig drücken.',
      steps: [
        'Die Kurzhanteln vor den Oberschenkeln halten, die Handflächen nach unten oder zueinander.',
        'Mit fast gestreckten Armen nach vorn auf Schulterhöhe heben.',
        'Ganz senken und zur Ruhe kommen lassen, dann erst die nächste Wiederholung.',
      ],
      cue: 'Nicht zurücklehnen, wenn die Hanteln hochkommen.',
    },
    plate_front_raise: {
      desc: 'Beide Hände teilen sich eine Scheibe. Die Daumen zeigen nach oben, das ist den meisten Schultern angenehm.',
      steps: [
        'Die Scheibe wie ein Lenkrad halten und den Bauch anspannen.',
        'Heben, bis Sie durch das Loch schauen können.',
        'Langsam zurück zu den Oberschenkeln führen.',
      ],
      cue: 'Den Hals lang und die Schultern tief halten.',
    },
    barbell_upright_row: {
      desc: 'Trainiert die seitliche Schulter und den oberen Trapezmuskel zusammen. Mit weitem Griff und mäßiger Höhe bleibt es angenehm.',
      steps: [
        'Die Stange vor den Oberschenkeln halten, die Hände mindestens schulterbreit.',
        'Die Ellbogen nach außen und oben ziehen, bis die Stange an der unteren Brust ist.',
        'Nah am Körper senken. Wenn es irgendwo zwickt, weniger hoch ziehen.',
      ],
      cue: 'Höher als die Schultern müssen die Ellbogen nie.',
    },
    dumbbell_upright_row: {
      desc: 'Die Hände dürfen auf dem Weg nach oben auseinandergehen. Das ist für die Handgelenke freundlicher als eine Stange.',
      steps: [
        'Mit den Kurzhanteln vorn an den Oberschenkeln beginnen.',
        'Die Ellbogen nach außen und oben ziehen, bis die Kurzhanteln auf Brusthöhe sind.',
        'Auf demselben Weg senken.',
      ],
      cue: 'Die Ellbogen sind immer höher als die Hände.',
    },
    bodyweight_y_raise: {
      desc: 'Das Gewicht der Arme genügt den kleinen Muskeln völlig, die beim Griff über den Kopf die Schulterblätter führen.',
      steps: [
        'Auf den Bauch legen und die Arme über dem Kopf zu einem Y ausstrecken, die Daumen nach oben.',
        'Die Arme vom Boden heben. Die Stirn bleibt unten.',
        'Zwei Sekunden halten und sanft senken.',
      ],
      cue: 'Beim Heben die Schulterblätter Richtung Gesäßtaschen ziehen.',
    },
  },
}
