import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Rechtlicher Entwurf',
  draftBody:
    'Veröffentlichen Sie diesen Text erst, wenn der Name des Verantwortlichen ({entityName}), die Kontaktadresse ({privacyEmail}), das Mindestalter und die Rechtsgrundlagen der Verarbeitung bestätigt sind.',
  lastUpdated: 'Stand: {date}',
  privacy: {
    title: 'Datenschutzerklärung',
    menuLabel: 'Datenschutz',
    intro:
      'Tovrik ist ein Tagebuch fürs Krafttraining. Hier lesen Sie, welche Daten die App und die Website über Sie verarbeiten, wozu das geschieht und welche Rechte Sie haben.',
    controllerTitle: 'Wer ist verantwortlich?',
    controllerBody: '{entityName} ist für die Verarbeitung der personenbezogenen Daten in Tovrik verantwortlich.',
    contactLead: 'Fragen zum Datenschutz und zu Ihren Rechten richten Sie bitte an',
    dataTitle: 'Welche Daten wir verarbeiten',
    dataIntro: 'Je nachdem, was Sie nutzen, verarbeitet Tovrik diese Daten:',
    dataAccount:
      'Konto: Ihre E-Mail-Adresse, Nutzer-ID und Anmeldeart sowie Name und Profilbild, wenn Sie sich mit Google anmelden. Wenn Sie sich zum Testen melden, speichern wir E-Mail-Adresse, Art des Telefons, Sprache und den Zeitpunkt Ihrer Einwilligung.',
    dataProfile:
      'Profil und Vorlieben: Geburtsjahr, Körperfigur, Trainingsniveau, bevorzugte Muskelgruppen, Favoriten und ausgeblendete Übungen, Einheiten, Zeitzone und weitere Einstellungen.',
    dataTraining:
      'Training: Ihre Trainings mit Zeiten, Übungen, Sätzen, Gewichten, Wiederholungen, RIR, Dauer und Distanz sowie die daraus berechneten Rekorde und Schätzungen.',
    dataHealth:
      'Körper und Fitness: Körpergewicht, Körpergröße und andere Maße, die Sie eingeben, daraus berechnete Werte wie der BMI und alles, was Sie selbst zu Schmerzen oder Gesundheit notieren.',
    dataContent:
      'Eigene Inhalte: Notizen, eigene Übungen, Programme, gespeicherte Trainings und Trainingsorte mit ihrer Ausrüstung.',
    dataDiagnostics:
      'Technische Diagnose: Fehlerberichte zu Ihrem Konto mit dem Fehler, seinem Zeitpunkt, der geöffneten Seite, der App-Version, der Art von Gerät und Browser und der Angabe, ob Sie online waren. Unser Server sieht beim Verbinden außerdem Ihre IP-Adresse.',
    purposesTitle: 'Wozu wir die Daten verwenden',
    purposeService:
      'Um Ihr Konto zu betreiben, Ihr Trainingstagebuch zu führen und Ihnen E-Mails zum Testen zu schicken, wenn Sie darum gebeten haben.',
    purposeGuidance:
      'Um Vorschläge für Übungen, Gewichte und Pausen zu berechnen und Ihren Fortschritt und Ihre Erholung zu zeigen. Ob Sie einem Vorschlag folgen, entscheiden immer Sie.',
    purposeSync: 'Um Ihre Daten auf allen Ihren Geräten gleich zu halten.',
    purposeSecurity: 'Um Ihr Konto zu schützen und Missbrauch zu verhindern.',
    purposeDiagnostics: 'Um Fehler zu finden und zu beheben.',
    legalBasisTitle: 'Rechtsgrundlage',
    legalBasisService:
      'Konto, Profil, Training und Inhalte verarbeiten wir, um den Dienst zu erbringen, den Sie nutzen möchten (Art. 6 Abs. 1 Buchst. b DSGVO). E-Mails zum Testen beruhen auf Ihrer Einwilligung (Art. 6 Abs. 1 Buchst. a DSGVO).',
    legalBasisHealth:
      'Körpermaße und Notizen können etwas über Ihre Gesundheit aussagen. Wir verarbeiten sie nur, wenn Sie sie selbst eingeben, und auf Grundlage Ihrer Einwilligung (Art. 9 Abs. 2 Buchst. a DSGVO). Das Körpergewicht ist nötig, um Gewichte zu berechnen und Trainings zu starten, andere Maße und Notizen sind freiwillig. Sie können Ihre Einwilligung jederzeit widerrufen, indem Sie Ihr Konto löschen oder uns schreiben. Die bis dahin erfolgte Verarbeitung bleibt davon unberührt.',
    legalBasisSecurity:
      'Sicherheitsmaßnahmen und Fehlerberichte beruhen auf unserem berechtigten Interesse an einem sicheren und zuverlässigen Dienst (Art. 6 Abs. 1 Buchst. f DSGVO).',
    processorsTitle: 'Dienstleister und Weitergabe',
    processorsBody: 'Diese Dienste verarbeiten Ihre Daten:',
    processorGoogleAuth:
      'Anmeldung: Firebase Authentication von Google übernimmt Anmeldung, Passwörter und die E-Mails zum Bestätigen der Adresse und Zurücksetzen des Passworts. Wenn Sie mit Google weitermachen, wird auch Ihr Google-Konto verwendet. Ihre Trainingsdaten erhält der Anmeldedienst nicht.',
    processorFirebase:
      'Datenbank und Hosting: Ihre Daten liegen in der Datenbank des Tovrik-Servers. Ein Anbieter, der den Server betreibt, verarbeitet die Daten nur in unserem Auftrag.',
    processorIntegrity:
      'Schutz vor Missbrauch: Der Anmeldedienst begrenzt wiederholte Versuche und nutzt dazu Ihre IP-Adresse und Angaben zum Browser. Unser Server prüft Ihre Anmeldung bei jeder Anfrage nach Ihren Daten.',
    processorDiagnostics:
      'Diagnose: Fehlerberichte gehen an unseren eigenen Server und an keinen fremden Analysedienst. Passwörter, Anmeldeschlüssel und E-Mail-Adressen werden vor dem Senden herausgefiltert.',
    noSale:
      'Wir verkaufen Ihre Daten nicht. Tovrik zeigt keine Werbung und verfolgt Sie nicht über andere Apps oder Websites hinweg.',
    deviceTitle: 'Daten auf dem Gerät und Berechtigungen',
    deviceBody:
      'Damit Sie offline trainieren können, speichert Tovrik Ihre Anmeldung, Ihre Einstellungen, die Altersbestätigung, eine Kopie Ihrer Daten und noch nicht synchronisierte Änderungen auf Ihrem Gerät. Wenn Sie den Speicher der App oder des Browsers leeren, gehen nicht synchronisierte Änderungen verloren.',
    permissionsBody:
      'Die Telefon-App bittet um Erlaubnis, Benachrichtigungen für den Pausentimer zu zeigen. Sie können das in den Einstellungen Ihres Telefons abschalten. Die App kann auch vibrieren und den Bildschirm beim Training eingeschaltet lassen. Kamera, Mikrofon, Kontakte und GPS-Standort nutzt sie nicht.',
    transferTitle: 'Speicherort, Übermittlung und Sicherheit',
    transferBody:
      'Ihre Trainingsdaten liegen auf Ihren Geräten und auf unserem Server. Google kann Anmeldedaten außerhalb der EU und des EWR verarbeiten, auch in den USA. Dafür gelten die Garantien in den Datenverarbeitungsbedingungen von Google, etwa die Standardvertragsklauseln der EU. Schreiben Sie uns, wenn Sie mehr über den Speicherort Ihrer Daten wissen möchten.',
    securityBody:
      'Zwischen Ihrem Gerät und unserem Server werden die Daten verschlüsselt übertragen, und andere Nutzer können sie nicht sehen. Die Kopie auf Ihrem Gerät verschlüsselt die App nicht. Nutzen Sie deshalb eine Bildschirmsperre und melden Sie sich auf gemeinsam genutzten Geräten ab.',
    retentionTitle: 'Wie lange wir Daten speichern',
    retentionBody:
      'Wir speichern Ihre Daten, solange Sie ein Konto haben, danach nur noch Ihre Nutzer-ID. Trainings und andere Einträge können Sie selbst löschen, technische Kopien für die Synchronisierung bleiben aber möglicherweise bestehen, bis Sie das Konto löschen. Eine Adresse auf der Testerliste bleibt dort, bis Sie uns bitten, sie zu entfernen.',
    logsRetentionBody:
      'Zu Ihrem Konto speichern wir höchstens die 200 neuesten Fehlerberichte. Diese werden mit dem Konto gelöscht. Protokolle und Sicherungskopien bei unseren Dienstleistern können nach der Löschung noch eine begrenzte Zeit bestehen.',
    rightsTitle: 'Ihre Rechte',
    rightsBody:
      'Sie können Auskunft über Ihre Daten, ihre Berichtigung oder Löschung und ihre Herausgabe in einem maschinenlesbaren Format verlangen. Sie können außerdem die Verarbeitung einschränken lassen, ihr widersprechen oder eine Einwilligung widerrufen. Das meiste können Sie in der App selbst ändern und löschen. Für alles andere schreiben Sie an die oben genannte Adresse.',
    complaintBody:
      'Wenn Sie meinen, dass wir Ihre Daten unrechtmäßig verarbeiten, können Sie sich bei der Datenschutzbehörde an Ihrem Wohnort beschweren. In Norwegen ist das Datatilsynet.',
    childrenTitle: 'Kinder',
    childrenBody:
      'Für ein Tovrik-Konto müssen Sie mindestens {minimumAge} Jahre alt sein. Wenn Sie glauben, dass jemand Jüngeres ein Konto hat, schreiben Sie uns, damit wir es löschen können.',
    changesTitle: 'Änderungen dieser Erklärung',
    changesBody:
      'Wir passen diese Erklärung an, wenn sich unsere Verarbeitung ändert. Die aktuelle Fassung steht immer auf dieser Seite, und das Datum oben zeigt die letzte Änderung.',
    accountDeletionLink: 'So löschen Sie Ihr Tovrik-Konto',
  },
  deletion: {
    title: 'Tovrik-Konto löschen',
    menuLabel: 'Konto löschen',
    selfServiceTitle: 'So gehen Sie vor',
    stepSignIn: 'Melden Sie sich in der App oder auf der Website mit dem Konto an, das Sie löschen möchten.',
    stepProfile: 'Öffnen Sie Ihr Profil, dann „Konto“, und wählen Sie „Konto löschen“.',
    stepConfirm: 'Geben Sie auf der Bestätigungsseite „{phrase}“ ein und tippen Sie auf die Schaltfläche.',
    openTovrik: 'Tovrik öffnen',
    noAccessTitle: 'Anmelden klappt nicht?',
    noAccessBody:
      'Schreiben Sie uns von der E-Mail-Adresse Ihres Kontos und bitten Sie um die Löschung. Vielleicht müssen wir nachfragen, ob das Konto Ihnen gehört. Schicken Sie uns nie Ihr Passwort.',
    deletedTitle: 'Was Sie verlieren',
    timingTitle: 'Zeitpunkt und Aufbewahrung',
    timingBody:
      'Ihr Konto und seine Daten werden aus unserer Datenbank gelöscht, sobald Sie bestätigen. Auch die Kopie auf dem Gerät, das Sie gerade benutzen, wird entfernt. Vom Konto behalten wir nur die Nutzer-ID, damit kein anderes Gerät die Daten wiederherstellen kann. Diese ID kann aus Ihrer E-Mail-Adresse gebildet sein. Auf anderen Geräten deinstallieren Sie die App oder löschen Sie die Daten der Website. Anfragen per E-Mail beantworten wir innerhalb eines Monats.',
    logsBody:
      'Protokolle und Sicherungskopien bei unseren Dienstleistern können noch eine begrenzte Zeit bestehen. Ihre Altersbestätigung bleibt auf dem Gerät, bis Sie dessen Speicher leeren. Die Testerliste gehört nicht zu Ihrem Konto. Schreiben Sie uns, wenn Ihre Adresse auch dort gelöscht werden soll.',
    privacyLink: 'Datenschutzerklärung lesen',
    deletedBody:
      'Gelöscht werden Konto, Profil, Trainings, Rekorde, Körpermaße, Notizen, Programme, gespeicherte Trainings, eigene Übungen, Trainingsorte und Fehlerberichte. Das lässt sich nicht rückgängig machen.',
  },
} as const satisfies Translation<typeof english>
