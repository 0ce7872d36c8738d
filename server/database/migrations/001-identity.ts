export const identityTables = `
  create table secrets (
    name text primary key,
    value text not null
  ) strict, without rowid;

  create table identities (
    id text primary key,
    provider text not null,
    email text unique,
    email_verified integer not null,
    password_hash text,
    display_name text,
    -- Every token carries the stamp; a new one ends them all.
    token_stamp text not null,
    created_at integer not null
  ) strict, without rowid;

  create table refresh_tokens (
    token_hash text primary key,
    identity_id text not null references identities (id) on delete cascade,
    signed_in_at integer not null,
    expires_at integer not null
  ) strict, without rowid;
  create index refresh_tokens_by_identity on refresh_tokens (identity_id);

  create table mail_codes (
    code_hash text primary key,
    identity_id text not null references identities (id) on delete cascade,
    purpose text not null,
    expires_at integer not null
  ) strict, without rowid;
  create index mail_codes_by_identity on mail_codes (identity_id)`
