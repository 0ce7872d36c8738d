import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

export const rirGuidance = {
  effort0:
    'Keine ganze Wiederholung mit gleicher Technik mehr möglich. Sie müssen die nächste nicht versuchen und daran scheitern.',
  effort1: 'Sehr anstrengend.',
  effort2: 'Schwer, mit wenig Spielraum.',
  effort3: 'Deutlich anstrengend, aber noch kontrolliert.',
  effort4: 'Sie arbeiten, haben aber noch gut Reserve.',
  highMargin: 'Noch viel Reserve.',
  warmup: 'Leichte Anstrengung.',
  squat:
    'Oft sind Sie außer Atem, bevor die Beine nachgeben. Zählen Sie nur Wiederholungen mit gleicher Tiefe und Kontrolle.',
  hinge:
    'Der Griff und der ganze Körper können müde sein. Zählen Sie nur Wiederholungen mit gleich stabilem Rücken und gleicher Bewegungsweite.',
  hipExtension:
    'Die Muskeln können schwer werden oder brennen. Zählen Sie nur Wiederholungen, die Sie nicht verkürzen und bei denen der untere Rücken nicht nachhilft.',
  press:
    'An der schwersten Stelle kann das Gewicht langsamer werden. Zählen Sie nur ganze Wiederholungen ohne Hilfe und mit gleicher Technik.',
  row: 'Wenn Sie müde werden, ziehen Sie oft nicht mehr so weit. Zählen Sie nur Wiederholungen ohne Ruck und ohne Zurücklehnen.',
  verticalPull: 'Das letzte Stück kann schwerer werden. Ziehen Sie gleich weit, ohne sich stärker zurückzulehnen.',
  bodyweightPull:
    'Sie können fast am Limit sein, ohne dass es stark brennt. Zählen Sie nur ganze Wiederholungen ohne Schwung und mit gleicher Unterstützung, falls Sie welche nutzen.',
  bodyweightPush: 'Oft werden Sie langsamer, bevor es richtig brennt. Halten Sie Tiefe und Körperspannung gleich.',
  armIsolation:
    'Es kann schon brennen, obwohl noch Wiederholungen möglich sind. Zählen Sie nur ganze Wiederholungen ohne Schwung aus dem Körper.',
  legIsolation:
    'Der Muskel kann brennen, bevor Sie am Limit sind. Zählen Sie nur Wiederholungen mit gleicher Bewegungsweite, ohne dass Hüfte oder Oberkörper nachhelfen.',
  raiseFly:
    'Wenn Sie müde werden, kann es brennen und der Weg kürzer werden. Zählen Sie nur Wiederholungen bis zum gleichen Endpunkt und ohne Schwung.',
  calf: 'Brennen allein sagt nicht, wie viel noch geht. Bewegen Sie das Sprunggelenk ganz durch, ohne zu federn oder den Weg zu verkürzen.',
  grip: 'Griff und Unterarme können schwer werden und brennen. Zählen Sie nur ganze Wiederholungen mit gleichem Griff und gleicher Kontrolle.',
  neck: 'Zählen Sie nur kleine, kontrollierte Wiederholungen mit gleicher Bewegungsweite. Schmerz ist kein Zeichen dafür, dass Sie das RIR-Ziel erreicht haben.',
  core: 'Zählen Sie nur Wiederholungen, bei denen Rücken und Becken stabil bleiben. Mit Schwung oder anderer Bewegungsweite lässt sich die Schätzung schlechter vergleichen.',
  explosive:
    'Zählen Sie nur Wiederholungen, die genauso explosiv und kontrolliert sind. Ändert sich die Technik deutlich, ist die RIR schwer zu schätzen. Wählen Sie im Zweifel „Nicht sicher“.',
  complex:
    'Gleichgewicht und Koordination können vor den Muskeln nachlassen. Zählen Sie nur ganze, kontrollierte Wiederholungen und wählen Sie „Nicht sicher“, wenn Sie es nicht einschätzen können.',
  profiles: {
    squat: {
      '0': 'Bei der letzten Wiederholung kommen Sie oft nur sehr langsam hoch. Aus gleicher Tiefe und mit gleich stabilem Rücken schaffen die Beine keine weitere. Weniger tief wäre eine andere Bewegung.',
      '1': 'Sie kommen nur sehr langsam hoch und müssen an der schwersten Stelle kämpfen. Achten Sie darauf, dass die Hüfte nicht zuerst hochschießt und Knie und Rücken stabil bleiben.',
      '2': 'Die Beine müssen kräftig drücken, und es geht merklich langsamer hoch. Sie kommen noch gleich tief, ohne mit dem Rücken zu heben.',
      '3': 'Sie spüren deutlichen Druck in Oberschenkeln und Gesäß. Das Aufstehen kostet mehr Kraft, geht aber aus gleicher Tiefe in einem Zug. Außer Atem zu sein heißt noch nicht, dass die Beine fast am Limit sind.',
      '4': 'Sie spüren den Widerstand in Oberschenkeln und Gesäß, kommen aber flüssig und ohne Kampf hoch. Sie bleiben gleich tief und müssen zwischen den Wiederholungen nicht lange durchatmen.',
    },
    hinge: {
      '0': 'Bei einer weiteren Wiederholung hätte der Griff oder der Rücken nachgegeben.',
      '1': 'Das Gewicht bleibt fast stehen. Achten Sie darauf, dass der Rücken nicht rund wird und der Griff nicht rutscht.',
      '2': 'Es geht schwer und langsamer, aber Bewegungsweite und Rücken bleiben gleich.',
      '3': 'Sie müssen sich anstrengen, aber die Hüfte kommt ohne Stocken nach vorn.',
      '4': 'Sie spüren das Gewicht, richten sich aber gleichmäßig und mit sicherem Griff auf.',
    },
    hipExtension: {
      '0': 'Sie hätten die Hüfte nicht noch einmal ganz strecken können. Ein Hohlkreuz zählt nicht.',
      '1': 'Sie erreichen die Endposition gerade noch. Achten Sie darauf, dass der untere Rücken nicht übernimmt.',
      '2': 'Das letzte Stück geht schwer und langsam, aber die Hüfte streckt sich noch ganz.',
      '3': 'Das Gesäß arbeitet hart, aber Sie erreichen die Endposition ohne Stocken.',
      '4': 'Sie spüren den Widerstand, strecken die Hüfte aber gleichmäßig und halten die Position leicht.',
    },
    press: {
      '0': 'Sie hätten das Gewicht ohne Abfedern, Hilfe oder neue Haltung nicht noch einmal ganz hochgedrückt.',
      '1': 'Das Gewicht bleibt an der schwersten Stelle fast stehen. Achten Sie darauf, nicht schief zu drücken und nicht stärker ins Hohlkreuz zu gehen.',
      '2': 'Das Drücken ist schwer und deutlich langsamer, aber der Weg bleibt gleich.',
      '3': 'Sie müssen sich anstrengen, aber das Gewicht geht ohne Stocken über die schwerste Stelle.',
      '4': 'Sie spüren das Gewicht, drücken aber gleichmäßig und ohne Kampf.',
    },
    row: {
      '0': 'Ohne Hilfe des Oberkörpers hätten Sie nicht noch einmal so weit gezogen.',
      '1': 'Sie ziehen gerade noch ganz durch. Achten Sie darauf, nicht zu reißen und den Oberkörper nicht aufzurichten.',
      '2': 'Das Ende der Bewegung geht schwer und langsam, aber die Ellbogen kommen genauso weit nach hinten.',
      '3': 'Der Rücken arbeitet hart, aber Sie ziehen ohne Stocken und der Oberkörper bleibt ruhig.',
      '4': 'Sie spüren den Widerstand, ziehen aber gleichmäßig ganz durch.',
    },
    verticalPull: {
      '0': 'Ohne Zurücklehnen oder Ruck hätten Sie nicht noch einmal so weit heruntergezogen.',
      '1': 'Kurz vor dem tiefsten Punkt bleibt das Gewicht fast stehen. Achten Sie darauf, nicht mit dem Körpergewicht zu ziehen.',
      '2': 'Das Ziehen ist schwer und langsamer, aber Sie kommen genauso tief.',
      '3': 'Sie müssen sich anstrengen, aber die Ellbogen gehen ohne Stocken nach unten.',
      '4': 'Sie spüren den Widerstand, ziehen aber gleichmäßig herunter und lassen kontrolliert nach.',
    },
    bodyweightPull: {
      '0': 'Ohne Strampeln oder Schwung wären Sie nicht noch einmal so hoch gekommen.',
      '1': 'Sie kommen gerade noch oben an. Achten Sie darauf, nicht zu strampeln und das Kinn nicht vorzustrecken.',
      '2': 'Der Weg nach oben ist schwer und langsamer, aber Anfang und Ende bleiben gleich.',
      '3': 'Sie müssen sich anstrengen, kommen aber in einem Zug hoch.',
      '4': 'Sie spüren Ihr Gewicht, ziehen sich aber gleichmäßig und ohne Kampf hoch.',
    },
    bodyweightPush: {
      '0': 'Aus gleicher Tiefe und mit gleicher Haltung wären Sie nicht noch einmal hochgekommen.',
      '1': 'Auf dem Weg nach oben bleiben Sie fast stehen. Achten Sie darauf, dass Hüfte und Schultern nicht absinken.',
      '2': 'Das Hochdrücken ist schwer und langsamer, aber Tiefe und Haltung bleiben gleich.',
      '3': 'Sie müssen sich anstrengen, drücken sich aber ohne Stocken hoch.',
      '4': 'Sie spüren Ihr Gewicht, drücken sich aber gleichmäßig und stabil hoch.',
    },
    armIsolation: {
      '0': 'Ohne Schwung oder Hilfe aus der Schulter wäre keine ganze Wiederholung mehr gegangen.',
      '1': 'Das Gewicht bleibt auf halbem Weg fast stehen. Achten Sie darauf, dass der Ellbogen nicht wandert und der Oberkörper nicht schaukelt.',
      '2': 'Es geht schwer und langsamer, aber Sie beugen und strecken den Ellbogen genauso weit.',
      '3': 'Der Arm arbeitet hart und brennt vielleicht, aber die Bewegung stockt nicht.',
      '4': 'Sie spüren den Widerstand, bewegen sich aber gleichmäßig und der Oberarm bleibt ruhig.',
    },
    legIsolation: {
      '0': 'Ohne Ruck oder Anheben der Hüfte hätten Sie die Endposition nicht noch einmal erreicht.',
      '1': 'Kurz vor dem Ende bleibt die Bewegung fast stehen. Achten Sie darauf, dass der Weg nicht kürzer wird und die Hüfte nicht verrutscht.',
      '2': 'Es geht schwer und langsamer, aber Sie schaffen noch den ganzen Weg.',
      '3': 'Der Muskel arbeitet hart und brennt vielleicht, aber die Bewegung stockt nicht.',
      '4': 'Sie spüren den Widerstand, bewegen sich aber gleichmäßig ganz hin und zurück.',
    },
    raiseFly: {
      '0': 'Ohne Schwung oder stärker gebeugte Ellbogen hätten Sie den Bogen nicht noch einmal geschafft.',
      '1': 'Sie schaffen den Bogen gerade noch. Achten Sie darauf, die Schultern nicht hochzuziehen und keinen Schwung zu holen.',
      '2': 'Es geht schwer und langsamer, aber die Arme kommen genauso weit.',
      '3': 'Sie müssen sich anstrengen, aber die Arme folgen dem Bogen ohne Stocken.',
      '4': 'Sie spüren den Widerstand, führen das Gewicht aber in beide Richtungen gleichmäßig.',
    },
    calf: {
      '0': 'Ohne Federn oder Hilfe aus den Knien wären Sie nicht noch einmal so hoch gekommen.',
      '1': 'Sie kommen gerade noch oben an. Achten Sie darauf, nicht zu federn und den Weg nicht zu verkürzen.',
      '2': 'Es geht schwer und langsamer hoch, aber Dehnung und Höhe bleiben gleich.',
      '3': 'Die Waden arbeiten hart und brennen vielleicht, aber Sie kommen ohne Stocken nach oben.',
      '4': 'Sie spüren den Widerstand, bewegen sich aber gleichmäßig von der vollen Dehnung bis ganz nach oben.',
    },
    grip: {
      '0': 'Bei einer weiteren Wiederholung wäre der Griff gerutscht oder der Weg kürzer geworden.',
      '1': 'Sie schaffen die Wiederholung gerade noch. Achten Sie darauf, dass sich die Finger nicht öffnen und der Arm nicht mithilft.',
      '2': 'Es geht schwer und langsamer, aber Griff und Bewegungsweite bleiben gleich.',
      '3': 'Die Unterarme arbeiten hart, aber die Bewegung stockt nicht.',
      '4': 'Sie spüren den Widerstand, bewegen sich aber gleichmäßig und mit sicherem Griff.',
    },
    neck: {
      '0': 'Eine weitere ruhige Wiederholung mit gleicher Bewegungsweite wäre nicht gegangen. Schmerz sagt nichts über die RIR: Hören Sie auf, wenn es wehtut.',
      '1': 'Die Bewegung bleibt fast stehen. Achten Sie darauf, nicht zu reißen und den Oberkörper nicht einzusetzen. Bei Schmerz aufhören, egal bei welcher RIR.',
      '2': 'Es geht schwer und langsamer, mit gleicher Bewegungsweite und Kontrolle. Bei Schmerz aufhören, egal bei welcher RIR.',
      '3': 'Der Nacken arbeitet spürbar, aber die Bewegung ist ruhig und stockt nicht. Bei Schmerz aufhören, egal bei welcher RIR.',
      '4': 'Sie spüren den Widerstand, bewegen sich aber gleichmäßig und ohne Kampf. Bei Schmerz aufhören, egal bei welcher RIR.',
    },
    core: {
      '0': 'Ohne Schwung und mit stabilem Rumpf wäre keine ganze Wiederholung mehr gegangen.',
      '1': 'Sie schaffen die Wiederholung gerade noch. Achten Sie darauf, nicht ins Hohlkreuz zu fallen und nicht aus der Hüfte zu arbeiten.',
      '2': 'Es geht schwer und langsamer, aber die Bewegungsweite bleibt gleich und der Rumpf stabil.',
      '3': 'Der Rumpf arbeitet hart, aber die Bewegung stockt nicht.',
      '4': 'Sie spüren die Spannung, bewegen sich aber gleichmäßig und atmen kontrolliert.',
    },
    explosive: {
      '0': 'Einer weiteren Wiederholung hätte das Tempo oder die Technik gefehlt, auch wenn die Muskeln noch könnten.',
      '1': 'Sie bekommen gerade noch genug Tempo. Achten Sie auf das Timing und einen sicheren Abschluss.',
      '2': 'Sie müssen hart arbeiten, um das Tempo zu halten, aber Bewegungsweite und Technik bleiben gleich.',
      '3': 'Sie müssen sich anstrengen, aber jede Wiederholung ist noch schnell und aus einem Guss.',
      '4': 'Sie spüren das Gewicht, aber jede Wiederholung ist schnell, sauber und im Gleichgewicht.',
    },
    complex: {
      '0': 'Technik oder Gleichgewicht hätten für keine ganze Wiederholung mehr gereicht, auch wenn die Muskeln noch könnten.',
      '1': 'An der schwersten Stelle bleiben Sie fast stehen. Achten Sie darauf, das Gleichgewicht zu halten und keinen Teil auszulassen.',
      '2': 'Es geht schwer und langsamer, aber Sie führen jeden Teil gleich aus.',
      '3': 'Sie müssen sich anstrengen, aber die Teile gehen noch flüssig ineinander über.',
      '4': 'Sie spüren das Gewicht, aber die ganze Bewegung ist gleichmäßig und sicher.',
    },
  },
} as const satisfies Translation<typeof english>
