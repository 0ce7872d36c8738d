/*
 * Lays out the privacy policy as data: an ordered list of sections whose entries are message names
 * rather than texts. The names are derived from the message keys, so an entry without a matching
 * message fails to compile.
 */
import type { MessageKey } from '@/locales/message-types'

/**
 * Applies to each key of the union on its own: "legal.privacy.noSale" gives "noSale", while a key
 * such as "legal.lastUpdated" gives never and drops out.
 */
type NameOf<Key> = Key extends `legal.privacy.${infer Name}` ? Name : never

/** A text of the policy, by its name under "legal.privacy". */
export type PrivacyText = NameOf<MessageKey>

/**
 * Only the title is required, as the other parts vary: "purposesTitle" has bullets alone,
 * "deviceTitle" paragraphs alone.
 */
export interface PrivacySection {
  title: PrivacyText
  paragraphs?: readonly PrivacyText[]
  bullets?: readonly PrivacyText[]
  closing?: PrivacyText
  showsContact?: boolean
}

export const privacySections: readonly PrivacySection[] = [
  { title: 'controllerTitle', paragraphs: ['controllerBody'], showsContact: true },
  {
    title: 'dataTitle',
    paragraphs: ['dataIntro'],
    bullets: ['dataAccount', 'dataProfile', 'dataTraining', 'dataHealth', 'dataContent', 'dataDiagnostics'],
  },
  {
    title: 'purposesTitle',
    bullets: ['purposeService', 'purposeGuidance', 'purposeSync', 'purposeSecurity', 'purposeDiagnostics'],
  },
  { title: 'legalBasisTitle', paragraphs: ['legalBasisService', 'legalBasisHealth', 'legalBasisSecurity'] },
  {
    title: 'processorsTitle',
    paragraphs: ['processorsBody'],
    bullets: ['processorGoogleAuth', 'processorFirebase', 'processorIntegrity', 'processorDiagnostics'],
    closing: 'noSale',
  },
  { title: 'deviceTitle', paragraphs: ['deviceBody', 'permissionsBody'] },
  { title: 'transferTitle', paragraphs: ['transferBody', 'securityBody'] },
  { title: 'retentionTitle', paragraphs: ['retentionBody', 'logsRetentionBody'] },
  { title: 'rightsTitle', paragraphs: ['rightsBody', 'complaintBody'] },
  { title: 'childrenTitle', paragraphs: ['childrenBody'] },
  { title: 'changesTitle', paragraphs: ['changesBody'] },
]
