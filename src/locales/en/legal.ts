export const legal = {
  draftTitle: 'Legal draft',
  draftBody:
    'Do not publish this text until the controller name ({entityName}), contact address ({privacyEmail}), minimum age, and legal bases for personal-data processing have been confirmed.',
  lastUpdated: 'Last updated {date}',
  privacy: {
    title: 'Privacy policy',
    menuLabel: 'Privacy',
    intro:
      'Tovrik is a strength-training diary. This policy explains what information the app and website process about you, why they do so, and what rights you have.',
    controllerTitle: 'Who is responsible?',
    controllerBody: '{entityName} is the controller of the personal data processed in Tovrik.',
    contactLead: 'Questions about privacy and your rights can be sent to',
    dataTitle: 'Information we process',
    dataIntro: 'Depending on what you use, Tovrik processes this information:',
    dataAccount:
      'Account: your email address, user ID, and sign-in method, and your name and profile picture if you sign in with Google. If you sign up as a tester, we store your email address, phone type, language, and the time of your consent.',
    dataProfile:
      'Profile and preferences: birth year, body figure, training level, prioritized muscle groups, favorite and hidden exercises, units, time zone, and other settings.',
    dataTraining:
      'Training: your workouts with their times, exercises, sets, loads, reps, RIR, durations, and distances, and the records and estimates calculated from them.',
    dataHealth:
      'Body and fitness: body weight, height, and other measurements you enter, figures calculated from them, such as BMI, and anything you choose to note about pain or health.',
    dataContent:
      'Content you create: notes, custom exercises, programs, saved workouts, and training locations with their equipment.',
    dataDiagnostics:
      'Technical diagnostics: error reports linked to your account, with the error, its time, the screen you were on, the app version, the type of device and browser, and whether you were online. Our server also sees your IP address when you connect.',
    purposesTitle: 'Why information is used',
    purposeService:
      'To run your account, keep your training diary, and email you about testing if you have asked for it.',
    purposeGuidance:
      'To calculate suggestions for exercises, loads, and rest, and to show your progress and recovery. You always decide whether to follow a suggestion.',
    purposeSync: 'To keep your data the same on all your devices.',
    purposeSecurity: 'To protect your account and prevent abuse.',
    purposeDiagnostics: 'To find and fix errors.',
    legalBasisTitle: 'Legal basis',
    legalBasisService:
      'We process your account, profile, training, and content to provide the service you have asked for (GDPR Article 6(1)(b)). Emails about testing are based on your consent (Article 6(1)(a)).',
    legalBasisHealth:
      'Body measurements and notes can say something about your health. We process them only when you enter them yourself, on the basis of your consent (Article 9(2)(a)). Body weight is needed to calculate loads and start workouts; other measurements and notes are optional. You can withdraw your consent at any time by deleting your account or writing to us. This does not affect processing that has already taken place.',
    legalBasisSecurity:
      'Security measures and error reports are based on our legitimate interest in a safe and reliable service (Article 6(1)(f)).',
    processorsTitle: 'Service providers and sharing',
    processorsBody: 'Your information is handled by these services:',
    processorGoogleAuth:
      'Sign-in: Firebase Authentication from Google handles sign-in, passwords, and the emails for verification and password reset. If you continue with Google, your Google account is used too. The sign-in service does not receive your training data.',
    processorFirebase:
      'Database and hosting: your data is stored in the database of the Tovrik server. A provider that hosts the server processes the data only on our behalf.',
    processorIntegrity:
      'Abuse prevention: the sign-in service limits repeated attempts and uses your IP address and browser details to do so. Our server checks your sign-in on every request for your data.',
    processorDiagnostics:
      'Diagnostics: error reports go to our own server and to no outside analytics service. They are filtered for passwords, sign-in tokens, and email addresses before they are sent.',
    noSale: 'We do not sell your information. Tovrik has no ads and does not track you across other apps or websites.',
    deviceTitle: 'On-device data and permissions',
    deviceBody:
      'So that you can train offline, Tovrik stores your sign-in, settings, age confirmation, a copy of your data, and changes waiting to sync on your device. If you clear the app’s or browser’s storage, changes that have not synced are lost.',
    permissionsBody:
      'The phone app asks for permission to show notifications for the rest timer, which you can turn off in your phone settings. It can also vibrate and keep the screen on while you train. It does not use your camera, microphone, contacts, or GPS location.',
    transferTitle: 'Storage location, transfers, and security',
    transferBody:
      'Your training data is stored on your devices and on our server. Google may process sign-in information outside the EU/EEA, including in the United States, under the safeguards in its data processing terms, such as the EU standard contractual clauses. Write to us if you want to know more about where your data is stored.',
    securityBody:
      'Data is encrypted on its way between your device and our server, and other users cannot see it. The app does not encrypt the copy on your device, so use a screen lock and sign out of shared devices.',
    retentionTitle: 'How long information is kept',
    retentionBody:
      'We keep your data for as long as you have an account, and after that only your user ID. You can delete workouts and other entries yourself, but technical copies used for syncing may remain until you delete the account. An address on the tester list stays there until you ask us to remove it.',
    logsRetentionBody:
      'We keep at most the 200 latest error reports for your account, and they are deleted with it. Logs and backups held by our service providers may remain for a limited time after deletion.',
    rightsTitle: 'Your rights',
    rightsBody:
      'You can ask to see, correct, or delete your information, and to receive it in a machine-readable format. You can also ask us to restrict processing, object to it, or withdraw a consent. You can correct and delete most information in the app; for the rest, write to the address above.',
    complaintBody:
      'If you believe we process your information unlawfully, you can complain to the data protection authority where you live. In Norway, this is Datatilsynet.',
    childrenTitle: 'Children',
    childrenBody:
      'You must be at least {minimumAge} to create or use a Tovrik account. If you believe someone younger has an account, write to us so that we can delete it.',
    changesTitle: 'Changes to this policy',
    changesBody:
      'We update this policy when the way we process information changes. The current version is always on this page, and the date at the top shows when it last changed.',
    accountDeletionLink: 'Learn how to delete your Tovrik account',
  },
  deletion: {
    title: 'Delete Tovrik account',
    menuLabel: 'Account deletion',
    selfServiceTitle: 'How to proceed',
    stepSignIn: 'Sign in to the app or website with the account you want to remove.',
    stepProfile: 'Open Profile, then “Account,” and select “Delete account.”',
    stepConfirm: 'On the confirmation page, type “{phrase}” and press the button.',
    openTovrik: 'Open Tovrik',
    noAccessTitle: 'Cannot sign in?',
    noAccessBody:
      'Write to us from the email address of your account and ask us to delete it. We may need to confirm that the account is yours. Never send us your password.',
    deletedTitle: 'What you lose',
    timingTitle: 'Timing and retention',
    timingBody:
      'Your account and its data are deleted from our database as soon as you confirm, and the copy on the device you are using is cleared. Of your account, we keep only the user ID, so that no other device can bring the data back. That ID may be derived from your email address. On other devices, remove the app or clear the website’s data. We answer requests by email within one month.',
    logsBody:
      'Logs and backups held by our service providers may remain for a limited time. Your age confirmation stays on the device until you clear its storage. The tester list is separate from your account, so write to us if you want to leave that too.',
    privacyLink: 'Read the privacy policy',
    deletedBody:
      'Deletion removes your account, profile, workouts, records, body measurements, notes, programs, saved workouts, custom exercises, training locations, and error reports. It cannot be undone.',
  },
} as const
