/*
 * Supplies the German wording for leg and hip training, from calf raises and deadlifts through
 * bridges, curls and lunges to squats and presses. Family summaries separate neighbouring
 * movements by the detail that sets them apart, and the exercise texts then explain setup,
 * execution and one point of attention. The whole is a constant literal checked against AreaTexts
 * for 'legs', with no logic or state of its own.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step order carries safety here. In leverage_hip_thrust the lock goes in before the belt is
 * opened, and in leverage_leg_press the sled is locked before the feet leave it; reversing either
 * would free the load. Entries run from three steps to six, as in barbell_squat, whose last step
 * also covers a failed repetition. Counting is per leg in the lunges: for dumbbell_walking_lunge,
 * twenty alternating steps are ten repetitions. Some entries rely on another's setup:
 * bodyweight_single_leg_glute_bridge starts as for Beckenheben, and barbell_reverse_lunge takes
 * the bar as for Kniebeuge, so change those texts together.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Mit gestreckten Knien auf die Zehen steigen.',
    'seated-calf-raise': 'Mit gebeugten Knien die Fersen heben, für den tiefen Wadenmuskel.',
    deadlift: 'Ein Gewicht vom Boden heben, bis Sie aufrecht stehen.',
    'romanian-deadlift': 'Aus dem Stand mit fast gestreckten Knien aus der Hüfte beugen, für die Beinbeuger.',
    'hip-thrust': 'Mit dem oberen Rücken auf einer Stütze die Hüfte gegen ein Gewicht nach oben drücken.',
    'glute-bridge': 'In Rückenlage auf dem Boden die Hüfte heben.',
    'glute-kickback': 'Ein Bein aus der Hüfte nach hinten führen.',
    'hip-abduction': 'Die Beine auseinanderführen, für die Außenseite der Hüfte.',
    'leg-extension': 'Die Knie gegen einen Widerstand strecken.',
    'leg-curl': 'Die Knie gegen einen Widerstand beugen.',
    lunge: 'Einen großen Schritt machen, tief gehen und auf einem Bein wieder hochkommen.',
    'split-squat': 'Kniebeugen in Schrittstellung. Die Füße bleiben, wo sie sind.',
    squat: 'Tief in die Hocke gehen und wieder aufstehen.',
    'leg-press': 'Mit den Beinen eine Plattform wegdrücken, der Rücken ist dabei abgestützt.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Gestreckte Knie fordern den großen, sichtbaren Wadenmuskel. Die Maschine belastet ihn so schwer, wie er es braucht.',
      steps: [
        'Unter die Polster stellen, die Fußballen auf der Kante.',
        'Die Fersen sinken lassen und zwei Sekunden unten bleiben.',
        'So hoch steigen, wie Sie können.',
      ],
      cue: 'Erst die Pause in der Dehnung macht die Übung wirksam.',
    },
    dumbbell_calf_raise: {
      desc: 'Eine Hand trägt das Gewicht, die andere hält sich fest. So endet kein Satz zu früh, nur weil Sie wackeln.',
      steps: [
        'Auf eine Stufe stellen, die Fersen in der Luft. Eine Hand hält die Kurzhantel, die andere hält sich fest.',
        'Die Fersen tiefer als die Stufe senken.',
        'Auf die Zehen hochdrücken.',
      ],
      cue: 'Über die großen Zehen hochdrücken.',
    },
    bodyweight_calf_raise: {
      desc: 'Hält Waden und Achillessehnen fit fürs Gehen und Laufen und braucht nicht mehr als eine Treppenstufe.',
      steps: [
        'Auf den Boden oder die Kante einer Stufe stellen und leicht festhalten.',
        'Die Fersen so hoch heben, wie es geht.',
        'Langsam senken und vor der nächsten Wiederholung ganz anhalten.',
      ],
      cue: 'Mit dem Muskel heben, statt aus der Sehne zu federn.',
    },
    leverage_seated_calf_raise: {
      desc: 'Mit gebeugtem Knie hat der große Wadenmuskel Pause. Der Soleus darunter, das Arbeitstier beim Laufen, muss allein ran.',
      steps: [
        'Das Polster nah an den Knien eng auf die Oberschenkel legen, die Fersen heben und die Sperre lösen.',
        'Die Fersen bis in die volle Dehnung senken.',
        'Ganz hochdrücken und nach der letzten Wiederholung die Sperre wieder einlegen.',
      ],
      cue: 'Nicht mit den Armen an den Griffen nachhelfen.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Ein Stuhl, ein dickes Buch und zwei Kurzhanteln ergeben eine brauchbare Wadenmaschine.',
      steps: [
        'Hinsetzen, die Fußballen auf einem niedrigen Block. Auf jeden Oberschenkel nah am Knie eine Kurzhantel stellen.',
        'Die Fersen Richtung Boden sinken lassen.',
        'Ganz heben und eine Sekunde halten.',
      ],
      cue: 'Die Knöchel bleiben genau unter den Knien.',
    },
    plate_seated_calf_raise: {
      desc: 'Eine Scheibe liegt ruhig auf den Knien. Für die Waden ist sie leicht, also langsam arbeiten und viele Wiederholungen machen.',
      steps: [
        'Hinsetzen, die Fußballen auf einem niedrigen Block oder einer Scheibe. Eine weitere Scheibe flach auf den Knien halten.',
        'Auf die Zehen steigen und so die Knie nach oben drücken.',
        'Senken, bis die Fersen den Boden berühren.',
      ],
      cue: 'Oben und unten jeweils bis zwei zählen.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Das ganze Gewicht auf einer Wade ist echtes Krafttraining. Zwanzig langsame Wiederholungen pro Seite sind ein gutes Ziel.',
      steps: [
        'Auf einem Fuß an die Kante einer Stufe stellen und am Geländer festhalten.',
        'Die Ferse senken, dann mit gestrecktem Knie so hoch steigen, wie Sie können.',
        'Mit dem schwächeren Bein beginnen und mit dem anderen gleich viele machen.',
      ],
      cue: 'Den Satz beenden, wenn Sie nicht mehr ganz hochkommen.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Kräftigt den Muskel am Schienbein, der den Fuß bei jedem Schritt und beim Bergabgehen sanft aufsetzt.',
      steps: [
        'Den Rücken an eine Wand lehnen, die Beine gestreckt, die Fersen eine Fußlänge von der Wand entfernt.',
        'Die Zehen Richtung Schienbeine ziehen.',
        'Leise senken. Soll es schwerer werden, die Füße weiter nach vorn stellen.',
      ],
      cue: 'Die Füße nicht auf den Boden klatschen lassen.',
    },
    barbell_deadlift: {
      desc: 'Kaum ein Mensch hebt je etwas Schwereres. Hier lernen Sie, richtig zu heben, und trainieren die ganze Rückseite des Körpers.',
      steps: [
        'Scheiben in voller Größe auflegen oder die Stange mit Blöcken auf dieselbe Höhe bringen.',
        'Hüftbreit hinstellen, die Stange über der Fußmitte.',
        'Aus der Hüfte beugen, knapp außerhalb der Beine greifen und die Schienbeine an die Stange bringen.',
        'Den Rücken gerade machen, einatmen und die Stange auf Spannung bringen, noch ohne sie zu heben.',
        'Den Boden wegdrücken und ganz aufrichten, ohne sich zurückzulehnen.',
        'Zum Senken die Hüfte nach hinten schieben und vor der nächsten Wiederholung neu ausrichten.',
      ],
      cue: 'Die Stange den ganzen Weg an den Beinen lassen.',
    },
    barbell_sumo_deadlift: {
      desc: 'Der breite Stand verkürzt den Weg und hält den Rumpf aufrechter. Der Rücken arbeitet etwas weniger, Oberschenkel und Hüfte mehr.',
      steps: [
        'Breit hinstellen, die Zehen nach außen, die Schienbeine senkrecht an der Stange.',
        'Zwischen den Knien greifen, den Rücken gerade machen, den Rumpf anspannen und die Hüfte nah an die Stange bringen.',
        'Geduldig Druck aufbauen, bis die Stange den Boden verlässt, dann aufrichten.',
        'Die Stange an den Beinen entlang senken.',
      ],
      cue: 'Mit den Füßen den Boden auseinanderschieben.',
    },
    hex_deadlift: {
      desc: 'Sie stehen mitten im Gewicht statt dahinter. Kein anderes schweres Kreuzheben ist so schnell gelernt.',
      steps: [
        'In die Mitte des Rahmens stellen und beide Griffe genau in der Mitte fassen.',
        'Die Hüfte senken, die Brust heben und den Rumpf anspannen.',
        'Die Füße in den Boden drücken und aufstehen, dann die Stange auf demselben Weg absetzen.',
      ],
      cue: 'Die Arme lang lassen wie Seile.',
    },
    kettlebell_deadlift: {
      desc: 'Ein leichtes Gewicht mit hohem Griff zwischen den Füßen. Nirgends lernen Sie besser, aus der Hüfte zu heben.',
      steps: [
        'Aufrecht stehen, die Kettlebell zwischen den Knöcheln.',
        'Mit geradem Rücken die Hüfte nach hinten schieben, bis beide Hände den Griff erreichen.',
        'Aufstehen, dann die Kettlebell genau an derselben Stelle absetzen.',
      ],
      cue: 'Die Hüfte geht erst nach hinten, dann nach unten.',
    },
    barbell_romanian_deadlift: {
      desc: 'Belastet die Beinbeuger in voller Länge, und dort wachsen sie am besten. Beginnen Sie vorsichtig, der Muskelkater kommt zwei Tage später.',
      steps: [
        'Aufrecht stehen, die Stange an den Oberschenkeln, die Knie ganz leicht gebeugt.',
        'Die Hüfte nach hinten schieben und die Stange mit geradem Rücken an den Beinen hinuntergleiten lassen.',
        'Umkehren, wo die Dehnung die Hüfte stoppt. Die Stange ist dann meist knapp unter den Knien.',
        'Die Hüfte nach vorn bringen, bis Sie aufrecht stehen.',
      ],
      cue: 'Mit dem Gesäß die Wand hinter sich suchen.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Die wichtigste Übung für die Beinbeuger, wenn Sie mit Kurzhanteln trainieren. Und leicht genug, um die Hüftbeuge in Ruhe zu üben.',
      steps: [
        'Die Kurzhanteln vor den Oberschenkeln halten, die Knie leicht gebeugt.',
        'Mit geradem Rücken die Hüfte nach hinten schieben, bis die Rückseiten der Beine gespannt sind.',
        'Das Gesäß anspannen und aufrichten.',
      ],
      cue: 'Mit den Hanteln an den Beinen entlangstreichen.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Auf einem Bein ist der eigene Oberkörper Gewicht genug. Außerdem lernt die Hüfte, das Becken gerade zu halten.',
      steps: [
        'Auf ein leicht gebeugtes Bein stellen, bei Bedarf mit einer Fingerspitze an der Wand.',
        'Nach vorn kippen, während sich das freie Bein in Verlängerung des Rückens nach hinten streckt.',
        'Wieder aufrichten und nach dem Satz das Bein wechseln.',
      ],
      cue: 'Die Zehen des gehobenen Fußes zeigen nach unten.',
    },
    barbell_good_morning: {
      desc: 'Eine Verbeugung mit der Stange auf dem Rücken. Der lange Hebel macht schon leichtes Gewicht anstrengend für Beinbeuger und Rücken.',
      steps: [
        'Die Sicherheitsablagen einstellen und die Stange fest auf den oberen Rücken ziehen.',
        'Den Rumpf anspannen, die Knie leicht beugen und die Hüfte nach hinten schieben.',
        'Anhalten, bevor der Rücken rund werden will, und wieder aufrichten.',
      ],
      cue: 'Kommt die Hüfte nicht weiter nach hinten, sind Sie tief genug.',
    },
    bodyweight_back_extension: {
      desc: 'Gibt einen ausdauernden unteren Rücken und eine starke Hüfte, ohne dass eine Stange auf die Wirbelsäule drückt.',
      steps: [
        'Das Polster knapp unter den Hüftknochen einstellen und die Fersen einhaken.',
        'Die Arme verschränken und nach vorn beugen.',
        'Den Oberkörper heben, bis der Körper gerade ist, und nicht weiter.',
      ],
      cue: 'Zum Hochkommen die Hüfte ins Polster drücken.',
    },
    cable_pull_through: {
      desc: 'Das Kabel zieht die Hüfte nach hinten und bringt Ihnen die Hüftbeuge fast von allein bei.',
      steps: [
        'Mit dem Rücken zum tiefen Kabelzug über das Seil stellen, es zwischen den Beinen greifen und zwei Schritte nach vorn gehen.',
        'Die Hüfte nach hinten schieben und die Hände vom Seil zwischen die Beine ziehen lassen.',
        'Die Hüfte nach vorn drücken und aufrichten.',
      ],
      cue: 'Die Arme halten das Seil nur fest.',
    },
    barbell_hip_thrust: {
      desc: 'Oben am schwersten, genau dort, wo das Gesäß bei Kniebeugen und Kreuzheben Pause hat. Deshalb ergänzt die Übung beide.',
      steps: [
        'So auf den Boden setzen, dass die Schulterblätter an einer Bank lehnen, die nicht wegrutschen kann. Eine gepolsterte Stange über die Hüfte rollen.',
        'Die Füße so aufstellen, dass die Schienbeine bei gehobener Hüfte senkrecht stehen.',
        'Die Hüfte heben, bis der Rumpf waagerecht ist, kurz halten und senken.',
      ],
      cue: 'Das Kinn einziehen und das letzte Stück aus dem Gesäß holen, nicht aus dem Rücken.',
    },
    dumbbell_hip_thrust: {
      desc: 'In Sekunden bereit und gut für längere Sätze, bei denen Sie oben halten.',
      steps: [
        'Den oberen Rücken an eine Bank lehnen und eine Kurzhantel quer auf der Hüfte halten.',
        'Über die Fersen hochdrücken, bis Knie, Hüfte und Schultern eine Linie bilden.',
        'Zwei Sekunden halten, dann senken.',
      ],
      cue: 'Oben das Steißbein einrollen.',
    },
    leverage_hip_thrust: {
      desc: 'Ein Gurt und eine Lehne, die mitkippt, machen schwere Hip Thrusts möglich, ohne dass Sie eine Stange in Position rollen.',
      steps: [
        'Den Gurt fest über die Hüfte spannen und die Füße aufstellen.',
        'Hochdrücken, die Sperre lösen und die Hüfte senken.',
        'Jedes Mal bis zur Waagerechten hochdrücken. Erst die Sperre einlegen, dann den Gurt öffnen.',
      ],
      cue: 'Beim Hochdrücken bleiben die Knie über den Füßen.',
    },
    bodyweight_glute_bridge: {
      desc: 'Ein sanfter Weg, das Gesäß zu spüren und zu kräftigen. Fast jeder Rücken verträgt das.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen, die Fersen eine Handlänge vom Gesäß entfernt.',
        'Den unteren Rücken flach drücken und die Hüfte heben, bis sie mit den Oberschenkeln eine Linie bildet.',
        'Das Gesäß anspannen, dann langsam senken.',
      ],
      cue: 'Krampfen die Beinbeuger, die Füße näher heranstellen.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Verdoppelt die Belastung ohne jede Ausrüstung und zeigt sofort, ob eine Seite schwächer ist.',
      steps: [
        'Wie zum Beckenheben hinlegen und ein Knie zur Brust ziehen.',
        'Die Hüfte über die Ferse des anderen Beins hochdrücken.',
        'Kontrolliert senken und nach dem Satz wechseln.',
      ],
      cue: 'Beide Hüftknochen gleich hoch halten.',
    },
    cable_glute_kickback: {
      desc: 'Gibt dem Gesäß am Ende eines Beintrainings noch Arbeit, ohne die Oberschenkel weiter zu ermüden.',
      steps: [
        'Die Schlaufe des tiefen Kabelzugs am Knöchel befestigen, am Gestell festhalten und vorlehnen.',
        'Das Bein nach hinten führen, bis es mit dem Rumpf eine Linie bildet.',
        'Das Knie wieder nach vorn kommen lassen und nach dem Satz die Schlaufe wechseln.',
      ],
      cue: 'Das Bein anhalten, bevor der Rücken ins Hohlkreuz geht.',
    },
    bodyweight_glute_kickback: {
      desc: 'Leicht genug für jeden Tag. Und Sie üben, die Hüfte zu bewegen, während der Rücken still bleibt.',
      steps: [
        'In den Vierfüßlerstand gehen und den Bauch anspannen.',
        'Mit gebeugtem Knie eine Fußsohle Richtung Decke drücken.',
        'Kurz halten, wenn der Oberschenkel waagerecht ist, und senken. Danach kommt die andere Seite dran.',
      ],
      cue: 'Den unteren Rücken so ruhig halten, als stünde ein Glas darauf.',
    },
    lever_hip_abduction: {
      desc: 'Trainiert den oberen, äußeren Teil des Gesäßes, der das Becken bei jedem Schritt gerade hält.',
      steps: [
        'Hinsetzen, die Polster liegen außen an den Knien.',
        'Die Beine so weit auseinanderdrücken, wie es geht.',
        'Langsam zusammenführen, ohne dass der Gewichtsblock aufsetzt.',
      ],
      cue: 'Mit den Knien drücken, nicht mit den Füßen.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Die Standardübung von Läufern für die Seite der Hüfte. Schwerer, als sie aussieht, wenn das Bein hinter dem Körper bleibt.',
      steps: [
        'Auf die Seite legen, das untere Knie gebeugt, das obere Bein gestreckt.',
        'Das obere Bein nach oben und leicht nach hinten heben, die Ferse voran.',
        'Langsam senken und nach dem Satz umdrehen.',
      ],
      cue: 'Das Becken nicht nach hinten rollen lassen.',
    },
    lever_hip_adduction: {
      desc: 'Die Innenseite der Oberschenkel ist eine große Muskelgruppe. Kraft dort zahlt sich bei tiefen Kniebeugen und schnellen Richtungswechseln aus.',
      steps: [
        'Die Polster öffnen, bis Sie eine leichte Dehnung spüren, nicht weiter.',
        'Die Knie zusammendrücken, bis sich die Polster treffen.',
        'Langsam auseinandergehen lassen und die Polster vor dem Aufstehen schließen.',
      ],
      cue: 'Beim Öffnen rechtzeitig bremsen, nicht erst am äußersten Punkt.',
    },
    lever_leg_extension: {
      desc: 'Erreicht den Muskel in der Mitte des Oberschenkels. Kniebeugen trainieren ihn kaum, weil er auch über die Hüfte läuft.',
      steps: [
        'Die Knie auf Höhe des Drehpunkts bringen und die Rolle knapp über den Knöcheln einstellen.',
        'Die Beine ganz strecken und einen Moment halten.',
        'So weit senken, wie die Maschine es zulässt, ohne das Gewicht abzulegen.',
      ],
      cue: 'Sich an den Griffen fest in den Sitz ziehen.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Wer sich auf den Knien zurücklehnt, trainiert die Vorderseite der Oberschenkel ohne Maschine. Am Anfang genügt eine kleine Neigung.',
      steps: [
        'Aufrecht auf ein Kissen knien und das Gesäß anspannen.',
        'In einer geraden Linie zurücklehnen, nur so weit, wie es den Knien angenehm ist.',
        'Die Schienbeine in den Boden drücken und so zurückkommen.',
      ],
      cue: 'Nur in den Knien beugen, nie in der Hüfte.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Die Hüfte bleibt gestreckt, nur die Knie beugen sich, und die Vorderseite der Oberschenkel hebt den Körper. Die Hand nimmt so viel Gewicht ab, wie Sie brauchen.',
      steps: [
        'An einem Pfosten oder Türrahmen festhalten und auf die Fußballen steigen.',
        'Die Knie nach vorn wandern lassen und dabei zurücklehnen, zuerst nur ein kurzes Stück.',
        'Die Knie strecken, bis Sie wieder stehen. Bei Bedarf mit der Hand helfen.',
      ],
      cue: 'Knie, Hüfte und Schultern bleiben in einer Linie.',
    },
    lever_seated_leg_curl: {
      desc: 'Im Sitzen sind die Beinbeuger über die Hüfte gedehnt, während sie das Knie beugen. Diese Kombination baut sie besonders gut auf.',
      steps: [
        'Die Knie auf Höhe des Drehpunkts bringen und das Polster fest auf die Oberschenkel stellen.',
        'Die Fersen unter den Sitz ziehen.',
        'Langsam nachlassen, bis die Beine wieder gestreckt sind.',
      ],
      cue: 'Für mehr Dehnung den Oberkörper leicht vorlehnen.',
    },
    lever_lying_leg_curl: {
      desc: 'Auf dem Bauch spannen sich die Beinbeuger so stark an wie sonst nirgends. Und sie beugen das Knie, was beim Kreuzheben fehlt.',
      steps: [
        'Auf den Bauch legen, die Kniescheiben knapp über die Bankkante hinaus, die Rolle über den Fersen.',
        'Die Rolle Richtung Gesäß ziehen.',
        'Senken, bis die Knie fast gestreckt sind.',
      ],
      cue: 'Die Hüfte fest auf die Bank drücken.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Ein Handtuch auf glattem Boden ersetzt die Maschine. Schieben Sie die Fersen anfangs nur weg, bis Ihnen auch das Heranziehen gelingt.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen, die Fersen auf einem Handtuch, und die Hüfte heben.',
        'Die Füße wegschieben, bis die Beine fast gestreckt sind.',
        'Die Fersen wieder heranziehen, möglichst mit gehobener Hüfte.',
      ],
      cue: 'Sich beim Wegschieben drei Sekunden Zeit lassen.',
    },
    bodyweight_nordic_curl: {
      desc: 'Eine sehr harte Bremsübung, mit der Sprinter und Fußballer ihre Beinbeuger schützen. Drei bis fünf Wiederholungen sind ein Satz.',
      steps: [
        'Auf eine weiche Unterlage knien. Die Knöchel hält ein Partner oder etwas, das sich nicht bewegt.',
        'Mit gestreckter Hüfte so langsam nach vorn sinken, wie Sie können.',
        'Mit den Händen abfangen und wieder hochdrücken.',
      ],
      cue: 'Gegen das Fallen ankämpfen, solange es geht.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Stehen die Fersen weit weg und sind die Knie fast gestreckt, wandert die Arbeit vom Gesäß in die Rückseite der Oberschenkel.',
      steps: [
        'Auf den Rücken legen, die Fersen auf einem Sofa oder stabilen Stuhl, die Knie leicht gebeugt.',
        'Die Fersen nach unten drücken und die Hüfte heben, bis der Körper von den Schultern bis zu den Knien gerade ist.',
        'Langsam senken. Fallen zwanzig leicht, auf einem Bein weitermachen.',
      ],
      cue: 'Die Fersen nach unten und zum Gesäß ziehen, ohne dass sie sich bewegen.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Beim Schritt nach hinten bleibt der arbeitende Fuß stehen. Das ist stabiler und schont das Knie mehr als ein Schritt nach vorn.',
      steps: [
        'Mit einer Kurzhantel in jeder Hand hinstellen und einen großen Schritt nach hinten machen.',
        'Das hintere Knie senken, bis es knapp über dem Boden ist.',
        'Mit dem vorderen Bein hochkommen. Die Wiederholungen pro Seite zählen.',
      ],
      cue: 'Das meiste Gewicht bleibt auf dem vorderen Fuß.',
    },
    bodyweight_lunge: {
      desc: 'Lehrt jedes Bein, zu bremsen und sich abzustoßen, so wie es auf Treppen, am Berg und in jedem Sport nötig ist.',
      steps: [
        'Einen großen Schritt nach vorn machen und sanft auf der Ferse landen.',
        'Beide Knie beugen, bis das hintere fast den Boden berührt.',
        'Zurück in den Stand abstoßen und mit dem anderen Bein gleich viele machen.',
      ],
      cue: 'Wie auf zwei Schienen gehen, nicht wie auf einem Seil.',
    },
    dumbbell_walking_lunge: {
      desc: 'Ein großer Schritt nach dem anderen, ohne Pause. Das fordert die Lunge so sehr wie das Gesäß.',
      steps: [
        'Eine freie Strecke suchen und die Kurzhanteln hängen lassen.',
        'Einen großen Schritt nach vorn machen und tief gehen, bis das hintere Knie knapp über dem Boden schwebt.',
        'Beim Hochkommen direkt in den nächsten Schritt gehen. Die Schritte eines Beins zählen.',
      ],
      cue: 'Erst das Gleichgewicht finden, dann tief gehen.',
    },
    barbell_reverse_lunge: {
      desc: 'Mit dem Gewicht auf dem Rücken begrenzt nicht mehr der Griff, wie schwer ein Bein trainieren kann.',
      steps: [
        'Die Stange wie zur Kniebeuge aus dem Rack nehmen, mit Platz hinter sich.',
        'Einen Schritt nach hinten machen und das Knie kontrolliert senken.',
        'Über den vorderen Fuß hochdrücken und ganz aufrichten, bevor die nächste Wiederholung beginnt. Mit dem anderen Bein gleich viele machen.',
      ],
      cue: 'Die Stange bleibt von einem Ende zum anderen waagerecht.',
    },
    bodyweight_split_squat: {
      desc: 'Der leichteste Einstieg ins einbeinige Training, denn Sie müssen keinen Schritt abstimmen. Eine Hand an der Wand ist erlaubt.',
      steps: [
        'In eine weite Schrittstellung gehen, die hintere Ferse angehoben.',
        'Das hintere Knie gerade nach unten senken.',
        'Über den vorderen Fuß hochdrücken. Erst den Satz beenden, dann das Bein wechseln.',
      ],
      cue: 'Auf und ab wie ein Aufzug, nicht wie eine Rolltreppe.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Liegt der hintere Fuß erhöht, muss das vordere Bein fast alles leisten. Mäßig schwere Kurzhanteln ersetzen dann eine schwere Kniebeuge.',
      steps: [
        'Einen großen Schritt vor einer Bank stehen, den Rücken zu ihr, und einen Fuß mit dem Spann darauf ablegen.',
        'Nach unten und leicht nach hinten sinken, bis der vordere Oberschenkel waagerecht ist.',
        'Hochdrücken und vor dem anderen Bein ein paar Atemzüge Pause machen.',
      ],
      cue: 'Das hintere Bein ist nur fürs Gleichgewicht da.',
    },
    dumbbell_step_up: {
      desc: 'Kraft, die Sie auf jeder Treppe und jedem Bergpfad merken. Eine höhere Box verlagert die Arbeit zum Gesäß.',
      steps: [
        'Mit einer Kurzhantel in jeder Hand den ganzen Fuß auf eine stabile Box stellen, die höchstens kniehoch ist.',
        'Über diesen Fuß lehnen und auf diesem Bein hochsteigen.',
        'Langsam wieder heruntersteigen und alle Wiederholungen machen, bevor Sie wechseln.',
      ],
      cue: 'Nicht mit dem Fuß am Boden abstoßen.',
    },
    bodyweight_side_lunge: {
      desc: 'Hier geht es einmal zur Seite. Das kräftigt den einen Oberschenkel und dehnt die Innenseite des anderen.',
      steps: [
        'Einen weiten Schritt zur Seite machen, beide Füße zeigen nach vorn.',
        'Das Gesäß über diesem Fuß nach hinten und unten setzen. Das andere Bein bleibt gestreckt.',
        'Zurück zur Mitte abstoßen und zur anderen Seite wiederholen.',
      ],
      cue: 'Beide Fußsohlen flach am Boden lassen.',
    },
    barbell_squat: {
      desc: 'Das Fundament der Beinkraft: Oberschenkel und Hüfte bewegen das Gewicht, während der ganze Rumpf es ruhig hält.',
      steps: [
        'Die Haken auf Brusthöhe und die Sicherheitsablagen knapp unter dem tiefsten Punkt der Stange einstellen.',
        'Die Stange auf den oberen Rücken legen, aufstehen, zurücktreten und die Füße etwa schulterbreit stellen.',
        'Einatmen, den Rumpf anspannen und Hüfte und Knie zusammen beugen. Die Knie folgen den Zehen.',
        'So tief gehen, wie es mit den Fersen am Boden und festem Rücken möglich ist.',
        'Kräftig hochdrücken und erst im oberen Teil ausatmen.',
        'Mit der Stange ganz bis an die Ständer gehen, erst dann in die Haken senken. Kommen Sie nicht mehr hoch, so tief setzen, dass die Stange auf den Sicherheitsablagen liegt.',
      ],
      cue: 'Die Stange immer über der Fußmitte halten.',
    },
    dumbbell_goblet_squat: {
      desc: 'Das Gewicht vor dem Körper wirkt als Gegengewicht. So gelingt den meisten schon beim ersten Versuch eine tiefe, aufrechte Kniebeuge.',
      steps: [
        'Eine Kurzhantel aufrecht vor der Brust halten, die Hände unter dem oberen Ende, die Füße leicht nach außen gedreht.',
        'Tief setzen, bis die Ellbogen zwischen den Knien sind.',
        'Mit Druck auf dem ganzen Fuß aufstehen.',
      ],
      cue: 'Die Hantel bleibt immer an der Brust.',
    },
    bodyweight_squat: {
      desc: 'Hier beginnt jede Kniebeuge. Fallen zwanzig leicht, gehen Sie langsamer hinunter oder halten Sie unten kurz an.',
      steps: [
        'Etwa schulterbreit hinstellen und die Arme nach vorn strecken.',
        'Die Hüfte so tief senken, wie es mit den Fersen am Boden geht.',
        'Hochkommen, bis Hüfte und Knie gestreckt sind.',
      ],
      cue: 'Die Knie gehen dorthin, wohin die Zehen zeigen.',
    },
    smith_squat: {
      desc: 'An der geführten Stange bleiben Sie aufrecht und lenken die Arbeit in die Oberschenkel.',
      steps: [
        'Die Stopper einstellen, die Stange auf den oberen Rücken nehmen und die Füße etwas davor aufstellen.',
        'Die Stange aushaken und beugen, bis die Oberschenkel mindestens waagerecht sind.',
        'Aufstehen und die Stange nach der letzten Wiederholung wieder einhaken.',
      ],
      cue: 'Die Hüfte unter der Stange halten.',
    },
    kettlebell_goblet_squat: {
      desc: 'Seitlich am Griff gehalten, liegt die Kettlebell nah unter dem Kinn. Der obere Rücken arbeitet mit den Beinen mit.',
      steps: [
        'Die Kettlebell vor das Brustbein heben, die Hände links und rechts am Griff.',
        'Zwischen die Fersen sinken und einen Atemzug lang unten bleiben.',
        'Aufstehen, ohne dass die Brust nach vorn kippt.',
      ],
      cue: 'Die Ellbogen nach unten zeigen lassen, nicht zur Seite.',
    },
    barbell_front_squat: {
      desc: 'Mit der Stange vor dem Körper müssen Sie aufrecht bleiben. Oberschenkel und oberer Rücken leisten so mit weniger Gewicht mehr.',
      steps: [
        'Die Sicherheitsablagen einstellen und die Stange vorn auf die Schultern legen, die Fingerspitzen darunter oder die Arme gekreuzt.',
        'Die Ellbogen heben, zurücktreten und den Rumpf anspannen.',
        'Gerade nach unten setzen und die Knie nach vorn kommen lassen.',
        'Mit der Brust voran hochkommen.',
      ],
      cue: 'Ellbogen hoch, vor allem beim Aufstehen.',
    },
    lever_leg_press: {
      desc: 'Damit trainieren Sie die Beine vom ersten Tag an hart, ohne Balance zu lernen und ohne Last auf den Schultern.',
      steps: [
        'Den Sitz so weit heranstellen, dass die Knie stärker als im rechten Winkel gebeugt sind. Die Füße schulterbreit aufstellen.',
        'Drücken, bis die Beine fast gestreckt sind.',
        'Die Beine langsam wieder beugen und umkehren, kurz bevor der Gewichtsblock aufsetzt.',
      ],
      cue: 'Die Fersen fest auf die Plattform drücken.',
    },
    leverage_leg_press: {
      desc: 'Bei keiner anderen Beinübung bewegen Sie so viel Gewicht wie auf dem schrägen Schlitten. Was zählt, ist aber die Tiefe.',
      steps: [
        'Den Sicherheitsanschlag einstellen, tief in den Sitz setzen und die Füße mitten auf die Plattform stellen.',
        'Den Schlitten hochdrücken, die Sperre lösen und ihn senken. Umkehren, bevor sich die Hüfte vom Sitz hebt.',
        'Hochdrücken, ohne die Knie ruckartig durchzustrecken.',
        'Erst den Schlitten sperren, dann die Füße wegnehmen.',
      ],
      cue: 'Der untere Rücken bleibt am Polster.',
    },
    leverage_hack_squat: {
      desc: 'Kaum eine Übung beugt die Knie unter so ruhiger Last so weit. Schon der leere Schlitten ist schwer, probieren Sie ihn zuerst ohne Scheiben.',
      steps: [
        'Unter die Schulterpolster stellen, den Rücken flach am Schlitten, und den Anschlag einstellen.',
        'Hochdrücken, die Sperre lösen und nur so tief gleiten, dass die Fersen fest stehen bleiben.',
        'Wieder hochdrücken und am Ende die Sperre einlegen.',
      ],
      cue: 'Die Knie dürfen über die Zehen hinaus, solange die Fersen unten bleiben.',
    },
    bodyweight_wall_sit: {
      desc: 'Gibt den Oberschenkeln Ausdauer, ohne dass sich die Knie bewegen.',
      steps: [
        'An eine Wand lehnen und mit den Füßen nach vorn gehen, auf einem Boden, der nicht rutscht.',
        'An der Wand hinuntergleiten, bis die Oberschenkel waagerecht sind, oder weniger tief, wenn das schon anstrengt.',
        'Halten und gleichmäßig atmen, dann wieder hochgleiten.',
      ],
      cue: 'Die Hände nicht auf die Oberschenkel stützen.',
    },
  },
}
