export const mailPurposes = ['VERIFY_EMAIL', 'PASSWORD_RESET'] as const
export type MailPurpose = (typeof mailPurposes)[number]

/** A mail is only its link. The names are the provider's. */
export interface Mail {
  requestType: MailPurpose
  email: string
  oobCode: string
  oobLink: string
}

export interface Mailbox {
  deliver(mail: Mail): void
  /** Oldest first. Present only where tests may read the mails. */
  readonly mails?: readonly Mail[]
}

const subjects: Record<MailPurpose, string> = {
  VERIFY_EMAIL: 'verify the address',
  PASSWORD_RESET: 'choose a new password',
}

export const terminalMailbox: Mailbox = {
  deliver: (mail) => console.log(`Mail to ${mail.email}: ${subjects[mail.requestType]} at\n  ${mail.oobLink}`),
}

export function keptMailbox(): Mailbox {
  const mails: Mail[] = []
  return { mails, deliver: (mail) => void mails.push(mail) }
}
