/*
 * Supplies the German wording for the pull area as one constant object of plain strings, with no
 * logic and no state. Family keys lead to a short description of a movement pattern, while
 * exercise keys lead to a record with an introduction, an ordered list of steps and one closing
 * cue. The two maps sit side by side and nothing in the data links an exercise to its family, so a
 * lookup needs the right key for each. The import is type-only and vanishes when compiled, which
 * leaves this module without a runtime dependency on the language source.
 */
import type { AreaTexts } from '../language-source'

/**
 * The explicit annotation makes the compiler check this literal against the shape for 'pull', so
 * keys are identifiers and stay untranslated; only the values are German. Hyphenated family keys
 * need quotes, `pullover` and `shrug` do not. Array order in `steps` is the order of performance
 * and can carry safety: in `band_assisted_pull_up` the user stands on the box before freeing the
 * foot. Some texts also rely on behaviour around them: `weighted_pull_up` asks for the plates to
 * be logged without body weight, and `bodyweight_neck_hold` moves on at each signal through
 * forehead, back, left, right, so four positions take three changes.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Den Körper zu einer Stange hochziehen. Die Handflächen zeigen vom Körper weg.',
    'lat-pulldown': 'Eine Stange oder Griffe von oben zur Brust herunterziehen.',
    pullover: 'Im Liegen ein Gewicht von hinter dem Kopf bis über die Brust ziehen.',
    'reverse-fly': 'Die Arme nach außen und hinten öffnen, für die hintere Schulter.',
    'bent-over-row': 'Mit vorgebeugtem Oberkörper ein Gewicht zum Körper ziehen.',
    'seated-row': 'Aufrecht sitzen und Griffe zum Körper ziehen.',
    'chest-supported-row': 'Rudern, während der Oberkörper auf einem Polster liegt.',
    shrug: 'Die Schultern gegen ein Gewicht zu den Ohren heben.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Ein Liegestütz, auf den Kopf gestellt, und ein guter Schritt auf dem Weg zum Klimmzug. Je höher die Stange, desto leichter wird es.',
      steps: [
        'Eine Stange auf Hüfthöhe so einlegen, dass Ihr Zug sie in die Haken hineindrückt.',
        'Mit geradem Körper darunter hängen, die Fersen auf dem Boden.',
        'Die Brust zur Stange ziehen und senken, bis die Arme gestreckt sind.',
      ],
      cue: 'Die Hüfte oben halten wie bei einer Plank.',
    },
    bodyweight_table_row: {
      desc: 'Ein stabiler Esstisch genügt, um den Rücken auch zu Hause richtig zu trainieren.',
      steps: [
        'Prüfen, ob der Tisch Ihr Gewicht trägt, ohne zu kippen. Nie einen Glastisch, Klapptisch oder Tisch mit nur einem Bein nehmen.',
        'Auf den Rücken legen, die Beine unter dem Tisch, die Brust unter der Kante. Die Kante schulterbreit greifen.',
        'Die Hüfte heben und die Brust zur Tischplatte ziehen.',
        'Langsam senken. Ist es zu schwer, die Knie beugen.',
      ],
      cue: 'So gleichmäßig ziehen, dass sich der Tisch nie bewegt.',
    },
    bodyweight_doorway_row: {
      desc: 'Die sanfteste Art zu rudern. Sie bleiben auf den Füßen und bestimmen die Belastung damit, wie weit Sie sich zurücklehnen.',
      steps: [
        'Den Boden hinter sich freiräumen. Prüfen, ob der Türrahmen fest ist und trockene Finger sicheren Halt finden.',
        'In Schuhen oder barfuß dicht davorstellen und den Rahmen mit beiden Händen auf Brusthöhe greifen.',
        'In einer geraden Linie zurücklehnen, bis die Arme gestreckt sind.',
        'Die Brust zum Rahmen ziehen, kurz halten und wieder zurücklehnen.',
      ],
      cue: 'Bei jedem Zug zuerst die Schultern nach hinten nehmen.',
    },
    bodyweight_pull_up: {
      desc: 'Der Maßstab für Kraft im Verhältnis zum eigenen Gewicht und eine der besten Übungen für einen breiten Rücken.',
      steps: [
        'Im Obergriff an die Stange hängen, etwas weiter als schulterbreit.',
        'Die Schultern nach unten ziehen, dann hochziehen, bis das Kinn über der Stange ist.',
        'Den Körper senken, bis die Arme ganz gestreckt sind, ohne mit den Beinen zu schwingen.',
      ],
      cue: 'Die Ellbogen kräftig nach unten zu den Rippen ziehen.',
    },
    assisted_pull_up: {
      desc: 'Üben Sie die echte Bewegung mit einem Gewicht, das Sie schaffen, und nehmen Sie über die Wochen immer mehr Unterstützung weg.',
      steps: [
        'Die Unterstützung einstellen, die Stange greifen und ein Knie nach dem anderen auf das Polster setzen.',
        'Den Körper senken, bis die Arme gestreckt sind, dann das Kinn über die Hände ziehen.',
        'Oben aufhören und vorsichtig absteigen, denn das Polster fährt von allein nach oben.',
      ],
      cue: 'Mit dem Rücken ziehen, statt mit den Knien zu drücken.',
    },
    band_assisted_pull_up: {
      desc: 'Das Band hilft unten am meisten und überlässt Ihnen das letzte Stück. Schaffen Sie zehn, nehmen Sie ein dünneres.',
      steps: [
        'Ein unbeschädigtes Band um die Stange schlingen und von einer Box aus in die Schlaufe steigen.',
        'Den anderen Fuß darüberkreuzen und ruhig hängen.',
        'Das Kinn über die Stange ziehen und langsam herunterkommen.',
        'Erst wieder auf die Box stellen, dann den Fuß aus dem Band nehmen.',
      ],
      cue: 'Unten kurz anhalten, damit das Band Sie nicht hochschnellen lässt.',
    },
    weighted_pull_up: {
      desc: 'Mit Scheiben am Gürtel bleiben Sie bei wenigen Wiederholungen, und die bauen Kraft auf. Tragen Sie die Scheiben ein, nicht Ihr Körpergewicht.',
      steps: [
        'Den Gürtel schließen und von einer Box aus an die Stange greifen, statt zu springen.',
        'Die Scheibe zwischen den Beinen ruhig halten und das Kinn über die Stange ziehen.',
        'Kontrolliert herunterkommen und am Ende wieder auf die Box steigen.',
      ],
      cue: 'Sich mit Zusatzgewicht nie nach unten fallen lassen.',
    },
    bodyweight_chin_up: {
      desc: 'Mit den Handflächen zum Körper arbeitet der Bizeps voll mit. So schaffen die meisten ihren ersten Klimmzug.',
      steps: [
        'Die Stange schulterbreit im Untergriff fassen und mit geschlossenen Beinen hängen.',
        'Die Schlüsselbeine zur Stange ziehen.',
        'Auf dem Weg nach unten die Arme ganz strecken.',
      ],
      cue: 'Mit der Brust voran hochkommen, statt den Hals zu recken.',
    },
    bodyweight_scapular_pull: {
      desc: 'Nur die ersten Zentimeter eines Klimmzugs. So lernen die Schulterblätter, die Bewegung zu beginnen.',
      steps: [
        'An der Stange hängen und die Schultern zu den Ohren steigen lassen.',
        'Mit gestreckten Armen die Schultern nach unten ziehen, sodass sich der Körper ein wenig hebt.',
        'Eine Sekunde halten und langsam zurücksinken.',
      ],
      cue: 'Die Ellbogen bleiben gestreckt, nur der Hals wird länger.',
    },
    cable_lat_pulldown: {
      desc: 'Trainiert dieselben Muskeln wie Klimmzüge, aber mit jedem Gewicht, das Sie wollen. Passt in der ersten Woche so gut wie im zehnten Jahr.',
      steps: [
        'Die Stange weiter als schulterbreit greifen und die Oberschenkel unter den Polstern fixieren.',
        'Leicht zurücklehnen und die Stange vor dem Körper zur oberen Brust ziehen.',
        'Die Stange nach oben lassen, bis Arme und Schultern ganz gestreckt sind.',
      ],
      cue: 'Der Stange mit der Brust entgegenkommen.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Der enge Griff mit den Handflächen zueinander dehnt den Latissimus weiter und schont Handgelenke und Ellbogen.',
      steps: [
        'Den engen V-Griff einhängen und mit nach oben gestreckten Armen hinsetzen.',
        'Den Griff zum Brustbein ziehen. Die Ellbogen bleiben eng vor dem Körper.',
        'Langsam wieder ganz nach oben führen.',
      ],
      cue: 'Umkehren, sobald die Ellbogen nicht mehr tiefer kommen.',
    },
    lever_lat_pulldown: {
      desc: 'Die Griffe laufen in einem festen Bogen um den Kopf. Sie müssen an nichts denken als ans Ziehen.',
      steps: [
        'Den Sitz so einstellen, dass das Gewicht schon bei gestreckten Armen angehoben ist.',
        'Die Griffe neben die Schultern herunterziehen.',
        'Auf dem Weg nach oben bremsen.',
      ],
      cue: 'Erst die Schultern nach unten, dann die Arme beugen.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Ein Klimmzug in der Waagerechten. Sie ziehen den Körper über einen glatten Boden, und der Latissimus arbeitet ganz ohne Stange.',
      steps: [
        'Auf glattem Boden bäuchlings auf ein Handtuch legen. Die Arme über den Kopf strecken, die Handflächen haften am Boden.',
        'Die Ellbogen zu den Rippen ziehen, sodass der Körper nach vorn gleitet.',
        'Den Körper wieder zurückschieben, bis die Arme gestreckt sind.',
      ],
      cue: 'Die Beine schleifen hinterher und helfen nicht mit.',
    },
    dumbbell_pullover: {
      desc: 'Trainiert den Latissimus von oben her mit nur einer Kurzhantel. Auf dem Boden ist die Tiefe sicher begrenzt, auf einer Bank geht es später weiter hinunter.',
      steps: [
        'Auf den Rücken legen. Eine Kurzhantel mit fest sitzenden Scheiben an einem Ende mit beiden Händen umfassen und über die Brust halten.',
        'Mit leicht gebeugten Ellbogen hinter den Kopf senken, bis Sie eine Dehnung in den Seiten spüren.',
        'Zurück über die Brust ziehen.',
      ],
      cue: 'Die unteren Rippen bleiben unten, wenn die Arme nach hinten gehen.',
    },
    plate_pullover: {
      desc: 'Eine Übung für den Latissimus, wenn Sie nur Langhantel und Scheiben haben. Sie gelingt auch ohne einen einzigen Klimmzug.',
      steps: [
        'Längs auf eine Bank legen, den Kopf nah am Ende. Eine Scheibe über der Brust fest an beiden Rändern halten.',
        'Im Bogen nach hinten führen, bis die Arme neben den Ohren sind.',
        'Aus den Achseln heraus wieder zurückziehen.',
      ],
      cue: 'Die Ellbogen nicht nach außen wandern lassen.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Lässt den Bizeps ganz aus dem Spiel. Das hilft, wenn Sie andere Zugübungen vor allem in den Armen spüren.',
      steps: [
        'Eine Stange am hohen Kabelzug greifen, einen Schritt zurückgehen und aus der Hüfte vorbeugen.',
        'Die Stange zu den Oberschenkeln führen, ohne die Ellbogen zu beugen.',
        'Nach oben lassen, bis Arme und Rücken eine Linie bilden.',
      ],
      cue: 'Einen so großen Bogen ziehen, wie Sie können.',
    },
    dumbbell_reverse_fly: {
      desc: 'Gleicht eine Woche voller Drückübungen aus, denn hier arbeitet der Teil der Schulter, den Sie nie im Spiegel sehen.',
      steps: [
        'Die Knie leicht beugen und aus der Hüfte vorbeugen, bis der gerade Rücken fast waagerecht ist. Die Arme hängen lassen.',
        'Die Kurzhanteln zur Seite heben, bis sie auf Höhe der Schultern sind.',
        'Senken, ohne den Oberkörper aufzurichten.',
      ],
      cue: 'Wird aus dem weiten Bogen ein Rudern, leichtere Hanteln nehmen.',
    },
    lever_reverse_fly: {
      desc: 'Verkehrt herum im Butterfly bekommt die hintere Schulter gleichmäßigen Widerstand, und der untere Rücken ruht sich aus.',
      steps: [
        'Mit der Brust zum Polster setzen und die Griffe vor sich auf Schulterhöhe einstellen.',
        'Die Arme öffnen, bis sie mit dem Körper eine Linie bilden.',
        'Die Griffe langsam zurückkommen lassen und umkehren, bevor der Gewichtsblock aufsetzt.',
      ],
      cue: 'Die Brust am Polster lassen und die Griffe von sich wegschieben.',
    },
    plate_reverse_fly: {
      desc: 'Ein Arm nach dem anderen mit einer leichten Scheibe. Die freie Hand entlastet dabei den Rücken.',
      steps: [
        'Vorbeugen und eine Hand auf dem Knie oder einer Bank abstützen.',
        'Die Scheibe mit fast gestrecktem Arm zur Seite heben.',
        'Unter die Brust senken und nach dem Satz die Hand wechseln.',
      ],
      cue: 'Beide Schultern zeigen die ganze Zeit zum Boden.',
    },
    cable_face_pull: {
      desc: 'Ein hoher Zug, an dessen Ende sich die Arme nach außen drehen. So arbeiten hintere Schulter, Rotatorenmanschette und mittlerer Rücken zugleich.',
      steps: [
        'Das Seil auf Augenhöhe befestigen und zurückgehen, bis die Arme gestreckt sind.',
        'Zum Gesicht ziehen und dabei die Seilenden auseinander- und an den Ohren vorbeiführen.',
        'Kurz halten, die Fingerknöchel zeigen nach oben. Dann die Arme wieder nach vorn strecken.',
      ],
      cue: 'Die Hände kommen vor den Ellbogen an.',
    },
    band_pull_apart: {
      desc: 'Leichte, schnelle Arbeit für die Rückseite der Schultern, gut zum Aufwärmen oder zwischen Sätzen mit Drückübungen.',
      steps: [
        'Das Band mit gestreckten Armen auf Brusthöhe vor sich halten.',
        'Auseinanderziehen, bis es das Brustbein berührt.',
        'Auf dem Rückweg bremsen.',
      ],
      cue: 'Die Arme öffnen, ohne die Rippen vorzuschieben.',
    },
    dumbbell_external_rotation: {
      desc: 'Kräftigt die kleinen Muskeln, die das Schultergelenk in der Mitte halten. Ein bis vier Kilo reichen fast allen.',
      steps: [
        'Auf die Seite legen, die Kurzhantel in der oberen Hand. Der obere Ellbogen liegt im rechten Winkel an den Rippen.',
        'Den Unterarm nach oben Richtung Decke drehen, so weit es mühelos geht.',
        'Langsam zum Bauch senken und nach dem Satz auf die andere Seite legen.',
      ],
      cue: 'Mit dem Ellbogen ein gedachtes Handtuch an den Rippen festklemmen.',
    },
    barbell_bent_over_row: {
      desc: 'Macht den ganzen Rücken dicker. Hüfte und Rückenstrecker arbeiten mit, um die Haltung zu bewahren.',
      steps: [
        'Die Stange im Obergriff anheben und aufrecht stehen. Dann die Hüfte nach hinten schieben, bis die Stange auf Kniehöhe hängt.',
        'Den Rumpf anspannen und die Stange mit geradem Rücken zu den unteren Rippen ziehen.',
        'Senken, bis die Arme gestreckt sind. Der Rücken behält seinen Winkel.',
      ],
      cue: 'Die Stange kommt zu Ihnen, nicht die Brust zur Stange.',
    },
    dumbbell_bent_over_row: {
      desc: 'Keine Stange stößt an den Bauch, deshalb kommen die Ellbogen weiter nach hinten. Und beide Seiten sind in einem Satz erledigt.',
      steps: [
        'Die Knie leicht beugen und mit langem Rücken vorbeugen. Die Handflächen zeigen zueinander.',
        'Beide Kurzhanteln seitlich zur Taille ziehen.',
        'Senken, bis die Schulterblätter auseinandergleiten.',
      ],
      cue: 'Einen Schritt voraus auf den Boden schauen, damit der Nacken gerade bleibt.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Jede Wiederholung beginnt aus dem Stillstand. Das belohnt einen kräftigen Zug, und Sie können den Rücken jedes Mal neu ausrichten.',
      steps: [
        'Mit geradem, fast waagerechtem Rücken über die Stange stellen. Geht das nicht, die Stange auf Blöcke legen.',
        'Schnell zur unteren Brust ziehen.',
        'Zurück auf den Boden setzen und den Rumpf neu anspannen.',
      ],
      cue: 'Die Hüfte bleibt gleich hoch, wenn die Stange den Boden verlässt.',
    },
    dumbbell_one_arm_row: {
      desc: 'Sie stützen sich mit einer Hand ab. So arbeitet der Latissimus schwer und über einen langen Weg, während der untere Rücken wenig zu tun hat.',
      steps: [
        'Eine Hand auf einer Bank oder einem stabilen Stuhl abstützen und so weit zurückgehen, dass der Rücken lang und gerade ist.',
        'Die Kurzhantel hängen lassen, dann zur Hüfte ziehen.',
        'Bis in die volle Dehnung senken und nach dem Satz die Seite wechseln.',
      ],
      cue: 'Den Ellbogen zur Gesäßtasche ziehen, ohne den Rumpf zu verdrehen.',
    },
    cable_seated_row: {
      desc: 'Gleichmäßiger Zug vom ersten bis zum letzten Zentimeter. Nirgends lernen Sie leichter, wie sich ein arbeitender Rücken anfühlt.',
      steps: [
        'Den Griff nehmen und zurückrutschen, bis Sie aufrecht sitzen, die Knie leicht gebeugt.',
        'Zum Bauchnabel ziehen und dabei die Schulterblätter zusammenführen.',
        'Die Arme strecken und die Schultern mit nach vorn gehen lassen.',
      ],
      cue: 'Die Schulterblätter viel bewegen, den Rumpf wenig.',
    },
    lever_seated_row: {
      desc: 'Das Brustpolster hält Sie an Ort und Stelle. So können Sie auch an Tagen schwer rudern, an denen der untere Rücken müde ist.',
      steps: [
        'Das Polster so einstellen, dass Sie die Griffe gerade noch erreichen.',
        'Ziehen, bis die Ellbogen hinter den Rippen sind.',
        'Die Griffe langsam nach vorn lassen, bis die Arme gestreckt sind.',
      ],
      cue: 'Die Brust löst sich nie vom Polster.',
    },
    band_seated_row: {
      desc: 'Rudern, das in den Koffer passt. Am Ende zieht das Band am stärksten, deshalb lohnt sich dort eine kurze Pause.',
      steps: [
        'Auf den Boden setzen und das Band fest unter beide Fußgewölbe legen.',
        'Die Hände zur Taille ziehen und eine Sekunde halten.',
        'Langsam nachlassen. Soll es schwerer werden, das Band näher an den Füßen greifen.',
      ],
      cue: 'Die Zehen leicht nach vorn strecken, damit das Band nicht abrutscht und ins Gesicht schnellt.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Auf einer Schrägbank können Sie keinen Schwung holen. Der mittlere Rücken muss alles allein machen.',
      steps: [
        'Bäuchlings auf eine Bank mit etwa 30 Grad Neigung legen, der Kopf ragt über die obere Kante.',
        'Die Kurzhanteln neben der Bank hochziehen. Die Ellbogen zeigen schräg nach außen.',
        'Senken, bis die Arme gerade herunterhängen.',
      ],
      cue: 'Die Schulterblätter zusammendrücken, bevor Sie die Hanteln senken.',
    },
    leverage_chest_supported_row: {
      desc: 'Gebaut für schweres Rückentraining. Jeder Arm hat seinen eigenen Hebel, und es ist Platz für mehr Scheiben, als die meisten brauchen.',
      steps: [
        'Beide Seiten beladen und den Sitz so einstellen, dass das Polster am Brustbein anliegt.',
        'Die Ellbogen so weit nach hinten ziehen, wie es geht.',
        'Sich von den Hebeln in die Dehnung ziehen lassen, ohne an den Anschlag zu kommen.',
      ],
      cue: 'Die Hände sind nur Haken, gezogen wird mit den Ellbogen.',
    },
    landmine_t_bar_row: {
      desc: 'Die Stange ist an einem Ende verankert, das Gewicht bleibt zwischen den Füßen. Das ist ruhiger als eine freie Langhantel. Kleine Scheiben verlängern den Weg.',
      steps: [
        'Breitbeinig über die Stange stellen und sie knapp hinter den Scheiben greifen, oder einen Griff unter der Stange.',
        'Mit der Kraft der Beine anheben und mit geradem Rücken etwa 45 Grad vorgebeugt bleiben.',
        'Die Scheiben zur Brust ziehen und senken, bis die Arme gestreckt sind.',
      ],
      cue: 'Vorgebeugt bleiben, auch wenn der Satz schwer wird.',
    },
    dumbbell_shrug: {
      desc: 'Eine kurze, einfache Bewegung für die Partie zwischen Hals und Schulter. Die Gewichte hängen ganz natürlich neben dem Körper.',
      steps: [
        'Aufrecht stehen, eine Kurzhantel in jeder Hand.',
        'Die Schultern so hoch heben, wie es geht, und eine Sekunde halten.',
        'Senken, bis Sie eine Dehnung spüren.',
      ],
      cue: 'Gerade hoch und gerade runter, ohne die Schultern zu kreisen.',
    },
    barbell_shrug: {
      desc: 'Dem Trapezmuskel sind die Kurzhanteln bald zu leicht, eine Langhantel setzt ihm keine Grenze. Gibt der Griff zuerst nach, sind Zughilfen in Ordnung.',
      steps: [
        'Die Stange mit geradem Rücken anheben und mit den Händen knapp außerhalb der Oberschenkel halten.',
        'Mit gestreckten Armen die Schultern nach oben und leicht nach hinten ziehen.',
        'Die Schultern ganz nach unten sinken lassen.',
      ],
      cue: 'Kopf und Knie bleiben ruhig, nur die Schultern arbeiten.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Ein langsamer Bogen, bei dem die Muskeln zwischen den Schulterblättern die ganze Zeit arbeiten. Wohltuend nach einem Tag am Schreibtisch.',
      steps: [
        'Auf den Bauch legen, die Arme neben der Hüfte, und die Arme knapp vom Boden heben.',
        'Im Bogen nach außen und oben führen, bis sich die Hände über dem Kopf fast treffen.',
        'Im Bogen zurückführen, ohne den Boden zu berühren.',
      ],
      cue: 'Die Hände schweben lassen und auf den Boden schauen.',
    },
    bodyweight_neck_hold: {
      desc: 'Eine geführte Runde kräftigt den Nacken von allen Seiten, ohne ihn zu bewegen. Den Widerstand gibt die eigene Hand.',
      steps: [
        'Aufrecht sitzen, das Kinn waagerecht, und die ganze Zeit weiteratmen.',
        'Eine Handfläche an die Stirn legen und langsam leichten Druck aufbauen. Der Kopf bewegt sich nicht.',
        'Bei jedem Signal weitergehen: Hinterkopf, linke Seite, dann rechte Seite.',
        'Bei Schmerz, Kribbeln oder Schwindel sofort aufhören.',
      ],
      cue: 'Den Druck langsam auf- und wieder abbauen, die halbe Kraft genügt.',
    },
    bodyweight_neck_curl: {
      desc: 'Schon der Kopf allein ist für einen untrainierten Nacken eine echte Belastung. Steigern Sie die Wiederholungen über Wochen.',
      steps: [
        'Mit gebeugten Knien auf den Rücken legen und das Kinn einziehen.',
        'Den Kopf langsam vom Boden aufrollen. Die Schultern bleiben liegen.',
        'Sanft ablegen. Aufhören, wenn etwas wehtut.',
      ],
      cue: 'Vor dem Heben ein Doppelkinn machen.',
    },
  },
}
