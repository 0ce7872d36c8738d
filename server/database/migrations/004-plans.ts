// In programs and templates, a row without a record is the tombstone of a deleted one.
export const planTables = `
  create table programs (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    record text,
    primary key (user_id, id)
  ) strict;

  create table templates (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    record text,
    primary key (user_id, id)
  ) strict;

  -- What completing a day did to its program, for reopening the day to take back.
  create table program_completions (
    user_id text not null references users (id) on delete cascade,
    day_id text not null,
    record text not null,
    primary key (user_id, day_id)
  ) strict`
