import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Projet de texte juridique',
  draftBody:
    'Ne publiez pas ce texte avant d’avoir confirmé le nom du responsable du traitement ({entityName}), l’adresse de contact ({privacyEmail}), l’âge minimum et les bases juridiques du traitement des données personnelles.',
  lastUpdated: 'Dernière mise à jour : {date}',
  privacy: {
    title: 'Politique de confidentialité',
    menuLabel: 'Confidentialité',
    intro:
      'Tovrik est un carnet d’entraînement pour la musculation. Cette politique explique quelles informations l’application et le site traitent à votre sujet, pourquoi ils le font et quels sont vos droits.',
    controllerTitle: 'Qui est responsable ?',
    controllerBody: '{entityName} est responsable du traitement des données personnelles dans Tovrik.',
    contactLead: 'Pour toute question sur la confidentialité et vos droits, écrivez à',
    dataTitle: 'Informations que nous traitons',
    dataIntro: 'Selon ce que vous utilisez, Tovrik traite les informations suivantes :',
    dataAccount:
      'Compte : votre adresse e-mail, votre identifiant et votre mode de connexion, ainsi que votre nom et votre photo de profil si vous vous connectez avec Google. Si vous vous inscrivez aux tests, nous conservons votre adresse e-mail, le type de téléphone, la langue et la date de votre consentement.',
    dataProfile:
      'Profil et préférences : année de naissance, silhouette, niveau d’entraînement, groupes musculaires prioritaires, exercices préférés et masqués, unités, fuseau horaire et autres réglages.',
    dataTraining:
      'Entraînement : vos séances avec leurs horaires, exercices, séries, charges, répétitions, RIR, durées et distances, ainsi que les records et les estimations qui en sont tirés.',
    dataHealth:
      'Corps et forme : le poids corporel, la taille et les autres mensurations que vous saisissez, les chiffres qui en sont tirés, comme l’IMC, et ce que vous choisissez de noter sur vos douleurs ou votre santé.',
    dataContent:
      'Contenu que vous créez : notes, exercices personnalisés, programmes, séances types et lieux d’entraînement avec leur équipement.',
    dataDiagnostics:
      'Diagnostic technique : des rapports d’erreur liés à votre compte, avec l’erreur, son heure, l’écran où vous étiez, la version de l’application, le type d’appareil et de navigateur, et si vous étiez en ligne. Notre serveur voit aussi votre adresse IP quand vous vous connectez.',
    purposesTitle: 'À quoi servent les informations',
    purposeService:
      'Gérer votre compte, tenir votre carnet d’entraînement et vous écrire au sujet des tests si vous l’avez demandé.',
    purposeGuidance:
      'Calculer des suggestions d’exercices, de charges et de repos, et montrer vos progrès et votre récupération. Vous décidez toujours de suivre ou non une suggestion.',
    purposeSync: 'Garder les mêmes données sur tous vos appareils.',
    purposeSecurity: 'Protéger votre compte et empêcher les abus.',
    purposeDiagnostics: 'Trouver et corriger les erreurs.',
    legalBasisTitle: 'Base juridique',
    legalBasisService:
      'Nous traitons votre compte, votre profil, vos entraînements et vos contenus pour fournir le service que vous avez demandé (RGPD, article 6, paragraphe 1, point b). Les e-mails au sujet des tests reposent sur votre consentement (article 6, paragraphe 1, point a).',
    legalBasisHealth:
      'Les mensurations et les notes peuvent révéler des informations sur votre santé. Nous ne les traitons que si vous les saisissez vous-même, sur la base de votre consentement (article 9, paragraphe 2, point a). Le poids corporel est nécessaire pour calculer les charges et commencer une séance ; les autres mensurations et les notes sont facultatives. Vous pouvez retirer votre consentement à tout moment en supprimant votre compte ou en nous écrivant. Cela ne remet pas en cause les traitements déjà effectués.',
    legalBasisSecurity:
      'Les mesures de sécurité et les rapports d’erreur reposent sur notre intérêt légitime à offrir un service sûr et fiable (article 6, paragraphe 1, point f).',
    processorsTitle: 'Prestataires et partage',
    processorsBody: 'Vos informations sont traitées par ces services :',
    processorGoogleAuth:
      'Connexion : Firebase Authentication de Google gère la connexion, les mots de passe et les e-mails de confirmation et de réinitialisation du mot de passe. Si vous continuez avec Google, votre compte Google est également utilisé. Le service de connexion ne reçoit pas vos données d’entraînement.',
    processorFirebase:
      'Base de données et hébergement : vos données sont conservées dans la base de données du serveur de Tovrik. Un prestataire qui héberge le serveur ne traite les données que pour notre compte.',
    processorIntegrity:
      'Prévention des abus : le service de connexion limite les tentatives répétées et utilise pour cela votre adresse IP et des informations sur votre navigateur. Notre serveur vérifie votre connexion à chaque demande d’accès à vos données.',
    processorDiagnostics:
      'Diagnostic : les rapports d’erreur vont à notre propre serveur et à aucun service d’analyse extérieur. Les mots de passe, les jetons de connexion et les adresses e-mail en sont retirés avant l’envoi.',
    noSale:
      'Nous ne vendons pas vos informations. Tovrik n’affiche pas de publicité et ne vous suit pas dans d’autres applications ni sur d’autres sites.',
    deviceTitle: 'Données sur l’appareil et autorisations',
    deviceBody:
      'Pour que vous puissiez vous entraîner hors ligne, Tovrik conserve sur votre appareil votre connexion, vos réglages, la confirmation de votre âge, une copie de vos données et les modifications en attente de synchronisation. Si vous videz le stockage de l’application ou du navigateur, les modifications non synchronisées sont perdues.',
    permissionsBody:
      'L’application mobile demande l’autorisation d’afficher des notifications pour le minuteur de repos ; vous pouvez les désactiver dans les réglages de votre téléphone. Elle peut aussi vibrer et garder l’écran allumé pendant l’entraînement. Elle n’utilise ni l’appareil photo, ni le micro, ni les contacts, ni la position GPS.',
    transferTitle: 'Lieu de stockage, transferts et sécurité',
    transferBody:
      'Vos données d’entraînement sont conservées sur vos appareils et sur notre serveur. Google peut traiter des informations de connexion en dehors de l’UE/EEE, notamment aux États-Unis, avec les garanties prévues par ses conditions de traitement des données, comme les clauses contractuelles types de l’UE. Écrivez-nous si vous voulez en savoir plus sur l’endroit où vos données sont conservées.',
    securityBody:
      'Les données sont chiffrées entre votre appareil et notre serveur, et les autres utilisateurs ne peuvent pas les voir. L’application ne chiffre pas la copie sur votre appareil : utilisez un verrouillage d’écran et déconnectez-vous des appareils partagés.',
    retentionTitle: 'Durée de conservation',
    retentionBody:
      'Nous conservons vos données tant que vous avez un compte, puis seulement votre identifiant. Vous pouvez supprimer vous-même des séances et d’autres entrées, mais des copies techniques servant à la synchronisation peuvent subsister jusqu’à la suppression du compte. Une adresse sur la liste des tests y reste jusqu’à ce que vous nous demandiez de la retirer.',
    logsRetentionBody:
      'Nous conservons au maximum les 200 derniers rapports d’erreur de votre compte, et ils sont supprimés avec lui. Les journaux et les sauvegardes de nos prestataires peuvent subsister pendant une durée limitée après la suppression.',
    rightsTitle: 'Vos droits',
    rightsBody:
      'Vous pouvez demander à consulter, corriger ou supprimer vos informations, et à les recevoir dans un format lisible par machine. Vous pouvez aussi nous demander de limiter le traitement, vous y opposer ou retirer un consentement. Vous pouvez corriger et supprimer la plupart des informations dans l’application ; pour le reste, écrivez à l’adresse ci-dessus.',
    complaintBody:
      'Si vous pensez que nous traitons vos informations de manière illicite, vous pouvez déposer une plainte auprès de l’autorité de protection des données de votre lieu de résidence. En Norvège, il s’agit de l’Autorité norvégienne de protection des données.',
    childrenTitle: 'Enfants',
    childrenBody:
      'Vous devez avoir au moins {minimumAge} ans pour créer ou utiliser un compte Tovrik. Si vous pensez qu’une personne plus jeune a un compte, écrivez-nous afin que nous puissions le supprimer.',
    changesTitle: 'Modifications de cette politique',
    changesBody:
      'Nous mettons cette politique à jour quand notre façon de traiter les informations change. La version en vigueur se trouve toujours sur cette page, et la date en haut indique sa dernière modification.',
    accountDeletionLink: 'Découvrir comment supprimer votre compte Tovrik',
  },
  deletion: {
    title: 'Supprimer un compte Tovrik',
    menuLabel: 'Suppression du compte',
    selfServiceTitle: 'Comment procéder',
    stepSignIn: 'Connectez-vous à l’application ou au site avec le compte que vous voulez supprimer.',
    stepProfile: 'Ouvrez votre profil, puis « Compte », et sélectionnez « Supprimer le compte ».',
    stepConfirm: 'Sur la page de confirmation, saisissez « {phrase} » et appuyez sur le bouton.',
    openTovrik: 'Ouvrir Tovrik',
    noAccessTitle: 'Connexion impossible ?',
    noAccessBody:
      'Écrivez-nous depuis l’adresse e-mail de votre compte et demandez-nous de le supprimer. Nous devrons peut-être vérifier que le compte est bien le vôtre. Ne nous envoyez jamais votre mot de passe.',
    deletedTitle: 'Ce que vous perdez',
    timingTitle: 'Délais et conservation',
    timingBody:
      'Votre compte et ses données sont supprimés de notre base de données dès que vous confirmez, et la copie sur l’appareil que vous utilisez est effacée. Du compte, nous ne gardons que l’identifiant, pour qu’aucun autre appareil ne puisse restaurer les données. Cet identifiant peut être calculé à partir de votre adresse e-mail. Sur les autres appareils, désinstallez l’application ou effacez les données du site. Nous répondons aux demandes par e-mail dans un délai d’un mois.',
    logsBody:
      'Les journaux et les sauvegardes de nos prestataires peuvent subsister pendant une durée limitée. La confirmation de votre âge reste sur l’appareil jusqu’à ce que vous vidiez son stockage. La liste des tests est indépendante de votre compte : écrivez-nous si vous voulez aussi la quitter.',
    privacyLink: 'Lire la politique de confidentialité',
    deletedBody:
      'La suppression efface votre compte, votre profil, vos séances, vos records, vos mensurations, vos notes, vos programmes, vos séances types, vos exercices personnalisés, vos lieux d’entraînement et vos rapports d’erreur. Elle est irréversible.',
  },
} as const satisfies Translation<typeof english>
