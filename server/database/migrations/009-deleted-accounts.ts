// The bare ids of accounts that their lifters have deleted. One that is neither here nor among the identities was lost.
export const deletedAccountTable = `
  create table deleted_accounts (
    id text primary key
  ) strict, without rowid`
