// Every table of a user's data references `users` with a cascade: that is how an account is deleted.
export const accountTables = `
  create table users (
    id text primary key references identities (id) on delete cascade,
    revision integer not null default 0,
    core_revision integer not null default 0,
    catalog_revision integer not null default 0,
    training_revision integer not null default 0,
    planning_revision integer not null default 0,
    health_revision integer not null default 0
  ) strict, without rowid;

  create table replies (
    user_id text not null references users (id) on delete cascade,
    mutation_id text not null,
    path text not null,
    deflated_reply blob not null,
    primary key (user_id, mutation_id, path)
  ) strict;

  create table profiles (
    user_id text primary key references users (id) on delete cascade,
    record text not null
  ) strict;

  create table drill_lists (
    user_id text not null references users (id) on delete cascade,
    name text not null,
    record text not null,
    primary key (user_id, name)
  ) strict;

  create table drill_notes (
    user_id text not null references users (id) on delete cascade,
    drill_id integer not null,
    record text not null,
    primary key (user_id, drill_id)
  ) strict;

  create table own_drills (
    user_id text not null references users (id) on delete cascade,
    id integer not null,
    record text not null,
    primary key (user_id, id)
  ) strict;

  create table own_drill_groups (
    user_id text not null references users (id) on delete cascade,
    id integer not null,
    record text not null,
    primary key (user_id, id)
  ) strict;

  -- Here and in injuries, a row without a record is the tombstone of a deleted one.
  create table body_metrics (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    metric_key text not null,
    measured_at integer not null,
    context_day_id text,
    revision integer not null,
    record text,
    primary key (user_id, id)
  ) strict;
  create index body_metrics_by_time on body_metrics (user_id, metric_key, measured_at, id) where record is not null;
  create index body_metrics_by_day on body_metrics (user_id, context_day_id) where context_day_id is not null;
  create index body_metrics_by_revision on body_metrics (user_id, revision);

  create table injuries (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    record text,
    primary key (user_id, id)
  ) strict;

  create table client_errors (
    position integer primary key,
    user_id text not null references users (id) on delete cascade,
    error_id text not null,
    record text not null,
    unique (user_id, error_id)
  ) strict;

  create table early_access_signups (
    email text primary key collate nocase,
    platform text not null,
    locale text not null,
    consent_version text not null,
    signed_up_at text not null
  ) strict, without rowid`
