// The settings that a device has last given back to this database, which had lost some, and the revision that they were from.
export const returnedSettingsTable = `
  create table returned_settings (
    user_id text primary key references users (id) on delete cascade,
    revision integer not null,
    record text not null
  ) strict`
