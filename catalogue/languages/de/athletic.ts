/*
 * Supplies the German wording for one area of an exercise catalogue, as a single constant object
 * without functions or mutable state. One branch holds a one-sentence summary for movement
 * families, the other holds the text for single exercises, keyed by identifier. An exercise entry
 * moves from a description of why the movement is worth doing, through ordered instructions, to
 * one short reminder for use during the set. The import brings in a type alone, so the object is
 * checked at compile time and the import leaves nothing behind at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and must stay untranslated; the values are the German text. Instructions
 * carry no numbers, so array position alone gives their order: in barbell_power_clean the five
 * strings run from setup through lift and catch to lowering, and swapping two would teach the lift
 * wrongly. Entries have three to five steps, so don't assume a fixed length. Some texts lean on
 * others: dumbbell_farmers_carry and barbell_power_clean tell the reader to set up as for
 * Kreuzheben, which is explained in the legs texts. Commands in the steps are infinitives, while
 * direct address uses the formal Sie.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Mit schweren Gewichten in den Händen gehen.',
    cycling: 'In die Pedale treten, draußen oder drinnen.',
    swing: 'Eine Kettlebell mit einem kräftigen Hüftstoß auf Brusthöhe schwingen.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Etwas Schweres aufheben und gehen. Griff, Schultern und Haltung werden so kräftig, dass Sie es bei den Einkaufstaschen merken.',
      steps: [
        'In jede Hand eine Kurzhantel nehmen und wie beim Kreuzheben anheben.',
        'Mit kurzen, schnellen Schritten gehen und weite Kurven machen.',
        'Die Knie beugen und absetzen, bevor der Griff nachgibt.',
      ],
      cue: 'Aufrecht gehen, wie mit einem Buch auf dem Kopf.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Das Gewicht hängt nur auf einer Seite. Bei jedem Schritt muss die andere Seite der Taille Sie aufrecht halten.',
      steps: [
        'Eine Kettlebell neben einem Fuß mit geradem Rücken anheben.',
        'Langsam gehen, ohne sie am Oberschenkel anzulehnen.',
        'Die Hand wechseln und dieselbe Strecke zurückgehen.',
      ],
      cue: 'An Ihrer Haltung soll niemand erkennen, welche Hand trägt.',
    },
    weighted_sled_push: {
      desc: 'Harte Beinarbeit, bei der Sie nichts senken müssen. Heute sind Sie außer Atem, Muskelkater gibt es morgen selten.',
      steps: [
        'Prüfen, ob die Bahn frei ist, und die Stangen des Schlittens greifen.',
        'Dagegenlehnen, bis der Körper vom Kopf bis zur hinteren Ferse gerade ist.',
        'Mit gleichmäßigen, kräftigen Schritten nach vorn schieben.',
      ],
      cue: 'Den Boden nach hinten wegschieben.',
    },
    bodyweight_running: {
      desc: 'Kein Ausdauertraining ist leichter zugänglich. Herz und Lunge passen sich schneller an als Sehnen, steigern Sie die Strecke deshalb nach und nach.',
      steps: [
        'Mit fünf Minuten zügigem Gehen oder lockerem Traben beginnen.',
        'Die meisten Läufe in einem Tempo laufen, bei dem Sie sich unterhalten können.',
        'Die letzten Minuten gehen.',
      ],
      cue: 'Leichte, schnelle Schritte machen, die unter dem Körper landen.',
    },
    lever_treadmill: {
      desc: 'Genaues Tempo und genaue Steigung bei jedem Wetter. So lassen sich Intervalle leicht wiederholen und vergleichen.',
      steps: [
        'Den Sicherheitsclip an der Kleidung befestigen und im Gehtempo beginnen.',
        'Tempo oder Steigung in kleinen Schritten erhöhen.',
        'Auf Gehtempo verlangsamen und das Band anhalten, bevor Sie absteigen.',
      ],
      cue: 'Nach vorn schauen und die Hände von den Haltegriffen lassen.',
    },
    bodyweight_walking: {
      desc: 'Gut für die Gesundheit und kostet fast keine Erholung. Passt deshalb auf die Tage zwischen den Trainings.',
      steps: [
        'In bequemen Schuhen und ruhigem Tempo losgehen.',
        'Schneller werden, bis Ihnen warm ist und Sie etwas tiefer atmen.',
        'Anstiege suchen, wenn es in der Ebene zu leicht wird.',
      ],
      cue: 'Die Arme frei schwingen lassen.',
    },
    lever_indoor_cycling: {
      desc: 'Ohne Stöße und leicht zu dosieren, ob zum Aufwärmen, für eine lange, lockere Fahrt oder für harte Intervalle.',
      steps: [
        'Den Sattel so einstellen, dass das Knie am tiefsten Punkt leicht gebeugt ist.',
        'Ein paar Minuten locker treten, dann den Widerstand erhöhen.',
        'Etwa 80 bis 90 Umdrehungen pro Minute halten und locker ausfahren.',
      ],
      cue: 'Hüpft das Gesäß auf dem Sattel, den Widerstand erhöhen.',
    },
    lever_outdoor_cycling: {
      desc: 'Stundenlange Ausdauer, von der die Gelenke kaum etwas merken. Auch der Weg zur Arbeit zählt.',
      steps: [
        'Bremsen und Reifen prüfen und einen Helm aufsetzen.',
        'Die ersten zehn Minuten in einem leichten Gang fahren.',
        'Vor dem Anstieg herunterschalten, damit die Beine weiter rund treten.',
      ],
      cue: 'Die Ellbogen locker und die Schultern tief halten.',
    },
    lever_rowing: {
      desc: 'Ausdauer für Beine und Rücken zugleich. Auch wenn es nicht so aussieht: Der größte Teil jedes Zugs kommt aus den Beinen.',
      steps: [
        'Die Füße festschnallen und mit gestreckten Armen nach vorn rollen, bis die Schienbeine senkrecht stehen.',
        'Mit den Beinen abdrücken, leicht zurücklehnen und dann den Griff zu den unteren Rippen ziehen.',
        'In umgekehrter Reihenfolge zurück: Arme, Rumpf, Knie.',
      ],
      cue: 'Für den Weg nach vorn doppelt so viel Zeit nehmen wie für den Zug.',
    },
    lever_double_poling: {
      desc: 'Doppelstockschub wie beim Langlauf, nur drinnen. So trainieren Sie das Herz, während müde Beine Pause haben.',
      steps: [
        'Aufrecht stehen, die Griffe knapp über dem Kopf, die Ellbogen gebeugt.',
        'Aus der Hüfte beugen und das Körpergewicht auf die Griffe fallen lassen.',
        'Durchziehen, bis die Hände an den Oberschenkeln vorbei sind, und wieder aufrichten.',
      ],
      cue: 'Den Zug mit dem Bauch beginnen, nicht mit den Armen.',
    },
    lever_elliptical: {
      desc: 'Fast so anstrengend wie Laufen, aber die Füße kommen nie hart auf. Das tut empfindlichen Knien und Schienbeinen gut.',
      steps: [
        'Beim Aufsteigen an den festen Griffen halten.',
        'Einen gleichmäßigen Schritt finden, dann die beweglichen Griffe schieben und ziehen.',
        'Warten, bis die Pedale ganz stillstehen, erst dann absteigen.',
      ],
      cue: 'So viel Widerstand wählen, dass Sie die Maschine antreiben und nicht umgekehrt.',
    },
    lever_stair_climb: {
      desc: 'Eine endlose Treppe bringt den Puls schon im Gehtempo nach oben und bereitet gut auf die Berge vor.',
      steps: [
        'Langsam beginnen und sich merken, wo die Stopptaste ist.',
        'Den größten Teil des Fußes auf jede Stufe setzen.',
        'In der letzten Minute langsamer werden und anhalten, bevor Sie absteigen.',
      ],
      cue: 'Das Geländer nur fürs Gleichgewicht berühren und sich nicht daranhängen.',
    },
    barbell_power_clean: {
      desc: 'Beim Umsetzen schnellt die Stange vom Boden auf die Schultern. Kaum etwas macht explosiver. Lernen Sie es mit wenig Gewicht, am besten mit Trainer, und halten Sie die Sätze kurz.',
      steps: [
        'Wie zum Kreuzheben hinstellen, mit Gummischeiben und freiem Platz ringsum.',
        'Die Stange gleichmäßig an den Knien vorbei heben. Die Schultern bleiben über der Stange.',
        'Hüfte, Knie und Knöchel explosiv strecken. Die Stange bleibt nah am Körper.',
        'Die Ellbogen schnell nach vorn bringen und die Stange in einer flachen Kniebeuge auf den Schultern auffangen.',
        'Aufstehen, dann zu den Oberschenkeln und auf den Boden senken.',
      ],
      cue: 'Die Beine werfen die Stange, die Arme lenken sie nur.',
    },
    kettlebell_swing: {
      desc: 'Eine schnelle Hüftbeuge, die die Hüfte explosiv macht und den Puls ohne Stöße hochtreibt. Lernen Sie vorher Kreuzheben.',
      steps: [
        'Die Kettlebell einen Schritt vor sich stellen, aus der Hüfte beugen und sie nach hinten zwischen die Oberschenkel schwingen.',
        'Schnell aufrichten, sodass sie auf Brusthöhe schwebt.',
        'Die Kettlebell herabschwingen lassen und die Hüfte erst beugen, wenn die Arme den Körper berühren.',
        'Nach dem letzten Schwung mit geradem Rücken vor sich abstellen.',
      ],
      cue: 'Das ist eine Hüftbeuge, keine Kniebeuge mit Frontheben.',
    },
    kettlebell_timed_swing: {
      desc: 'Swings gegen die Uhr machen aus einer Kettlebell ein Intervalltraining. Tragen Sie Gewicht, Anzahl und Zeit ein.',
      steps: [
        'Eine Kettlebell wählen, die Sie fünfundzwanzigmal schwingen könnten, und die Uhr starten.',
        'Einen gleichmäßigen Rhythmus halten und oben bei jedem Schwung ausatmen.',
        'Früher abstellen, wenn der Griff oder die Haltung des Rückens nachlässt.',
      ],
      cue: 'Der letzte Schwung soll aussehen wie der erste.',
    },
    barbell_push_press: {
      desc: 'Ein Stoß aus den Beinen bringt die Stange über die schwerste Stelle. So schaffen die Schultern mehr, als sie allein drücken könnten.',
      steps: [
        'Die Stange vorn auf die Schultern legen und den Rumpf anspannen.',
        'Mit aufrechtem Oberkörper eine Handbreit in die Knie gehen.',
        'Kräftig aus den Beinen abstoßen und die Stange hochdrücken, bis die Arme gestreckt sind.',
        'Mit weichen Knien wieder auf den Schultern auffangen.',
      ],
      cue: 'Gerade nach unten in die Knie gehen, als würden Sie an einer Wand entlanggleiten.',
    },
    dumbbell_thruster: {
      desc: 'Eine Kniebeuge, die direkt in ein Schulterdrücken übergeht. Sie fordert fast den ganzen Körper, wenn die Zeit knapp ist.',
      steps: [
        'Die Kurzhanteln auf den Schultern ablegen und in die Kniebeuge gehen.',
        'Schnell aufstehen und die Hanteln mit dem Schwung über den Kopf drücken.',
        'Zurück auf die Schultern nehmen, bevor Sie wieder in die Kniebeuge gehen.',
      ],
      cue: 'Erst strecken sich die Beine, dann die Arme.',
    },
    kettlebell_get_up: {
      desc: 'Langsam vom Boden aufstehen, ein Gewicht in der hochgestreckten Hand. Das macht die Schultern in jedem Winkel stabil. Üben Sie zuerst mit einem Schuh auf der Faust.',
      steps: [
        'Auf den Rücken legen, die Kettlebell mit einer Hand nach oben gestreckt, das Knie derselben Seite gebeugt.',
        'Auf den anderen Ellbogen rollen, dann weiter auf die Hand.',
        'Die Hüfte heben und das gestreckte Bein unter dem Körper nach hinten führen, bis Sie knien.',
        'Den Oberkörper aufrichten und aufstehen.',
        'Schritt für Schritt auf demselben Weg zurück zum Boden gehen und die Kettlebell mit beiden Händen ablegen.',
      ],
      cue: 'Den Arm senkrecht halten und die Kettlebell ansehen, bis Sie aufrecht knien.',
    },
    weighted_ball_slam: {
      desc: 'Volle Kraft und kaum Technik, denn Sie lassen los, statt zu bremsen.',
      steps: [
        'Einen Ball nehmen, der nicht zurückspringt, und ihn über den Kopf heben.',
        'Knapp vor den Füßen auf den Boden schleudern.',
        'In die Hocke gehen, den Ball aufheben und neu beginnen.',
      ],
      cue: 'Mit dem Bauch werfen und das Gesicht weghalten, falls der Ball zurückspringt.',
    },
    weighted_wall_ball: {
      desc: 'Beugen, werfen und fangen in einem Rhythmus, der Beine und Lunge gleichermaßen prüft.',
      steps: [
        'Eine Armlänge vor einer festen Wand stehen und einen weichen Ball unter dem Kinn halten.',
        'In die Kniebeuge gehen, dann hochkommen und den Ball an eine Stelle hoch oben an der Wand werfen.',
        'Fangen und direkt in die nächste Kniebeuge sinken.',
      ],
      cue: 'Dem Ball mit erhobenen Händen entgegenkommen.',
    },
    lever_air_bike: {
      desc: 'Je mehr Sie geben, desto stärker bremst das Windrad. Für einen kurzen Sprint gibt es nach oben keine Grenze.',
      steps: [
        'Den Sattel einstellen und fünf Minuten locker aufwärmen.',
        'Die Griffe im Takt der Beine schieben und ziehen.',
        'Zwischen den Belastungen locker weitertreten.',
      ],
      cue: 'Etwas ruhiger anfangen, als Sie es sich zutrauen.',
    },
    bodyweight_jump_rope: {
      desc: 'Federnde Knöchel, gutes Timing und schneller Puls mit einem Seil, das in die Tasche passt. Beginnen Sie mit kurzen Runden.',
      steps: [
        'Auf die Mitte des Seils stellen und prüfen, ob die Griffe bis zu den Achseln reichen.',
        'Das Seil aus den Handgelenken schwingen, die Ellbogen nah am Körper.',
        'Nur so hoch springen, dass das Seil durchpasst, und auf den Fußballen landen.',
      ],
      cue: 'So leise springen, dass nur das Seil zu hören ist.',
    },
    bodyweight_burpee: {
      desc: 'Hinunter auf den Boden und wieder hoch: Schneller kommen Sie auf zwei Quadratmetern nicht außer Atem.',
      steps: [
        'In die Hocke gehen, die Hände aufsetzen und mit den Füßen nach hinten in die Liegestützposition springen oder steigen.',
        'Die Brust auf den Boden senken und wieder hochdrücken.',
        'Die Füße zu den Händen holen und mit einem kleinen Sprung abschließen.',
      ],
      cue: 'Ein Tempo wählen, das Sie bis zum Ende halten.',
    },
    bodyweight_mountain_climber: {
      desc: 'Laufen in der Liegestützposition. Der Puls steigt, während der Rumpf ruhig bleiben muss.',
      steps: [
        'Auf die gestreckten Arme stützen, die Schultern über den Händen.',
        'Ein Knie zügig Richtung Brust ziehen.',
        'Die Beine im Laufrhythmus wechseln.',
      ],
      cue: 'Die Hüfte nicht höher als die Schultern kommen lassen.',
    },
    bodyweight_box_jump: {
      desc: 'Die Box verkürzt den Fall. Sie können mit voller Kraft springen und landen trotzdem sanft. Machen Sie die Sprünge, solange Sie frisch sind.',
      steps: [
        'Vor einer stabilen Box stehen, auf die Sie sicher hinaufkommen.',
        'Mit den Armen ausholen, in die Knie gehen und springen.',
        'Sanft auf der Box landen, beide Füße ganz aufgesetzt, und aufrichten.',
        'Heruntersteigen, nicht springen.',
      ],
      cue: 'Landen Sie in einer tiefen Kniebeuge, ist die Box zu hoch.',
    },
    bodyweight_rope_waves: {
      desc: 'Intervalle, die aus den Armen kommen. Zwanzig Sekunden fühlen sich dabei reichlich an.',
      steps: [
        'In jede Hand ein Ende nehmen und das Seil etwas durchhängen lassen.',
        'In eine leichte Kniebeuge gehen und den Bauch anspannen.',
        'Die Arme abwechselnd kräftig auf und ab schlagen.',
      ],
      cue: 'Jede Welle bis ganz zur Befestigung schicken.',
    },
  },
}
