// Settings as they were at an earlier revision: at a start of the server, or when a device gave back what had been lost.
export const settingsCopyTable = `
  create table settings_copies (
    user_id text not null references users (id) on delete cascade,
    revision integer not null,
    record text not null,
    primary key (user_id, revision)
  ) strict`
