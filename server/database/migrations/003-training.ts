// A `position` is a day's place in the log as a text that sorts oldest first and begins with its date.
export const trainingTables = `
  -- "cleared" is a day that was tidied away as empty: it keeps its record, and a late set brings it back.
  -- Of a "deleted" day only the id stays.
  create table days (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    state text not null check (state in ('kept', 'cleared', 'deleted')),
    revision integer not null,
    fields_revision integer not null default 0,
    updated_at text not null,
    position text,
    started_at text,
    is_draft integer not null default 0,
    program_id text,
    linked_day text,
    muscles text,
    record text,
    primary key (user_id, id)
  ) strict;
  create index days_by_revision on days (user_id, revision, state, id);
  create index days_by_position on days (user_id, state, position, id);
  create index days_in_draft on days (user_id, state, id) where is_draft = 1;
  create index days_by_program on days (user_id, program_id, state, position) where program_id is not null;

  -- A row without a record is the tombstone of a deleted set. Only a set that can be a record has a lift.
  create table sets (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    day_id text,
    drill_id integer,
    position text,
    lift_reps real,
    lift_kg real,
    record text,
    primary key (user_id, id)
  ) strict;
  create index sets_by_day on sets (user_id, day_id, drill_id);
  create index sets_by_lift on sets (user_id, drill_id, lift_reps, lift_kg, position, day_id) where lift_kg is not null;

  -- What one drill came to on one day, so that looking back never reads sets by the thousand.
  create table drill_days (
    user_id text not null references users (id) on delete cascade,
    drill_id integer not null,
    position text not null,
    day_id text not null,
    set_count integer not null,
    has_work integer not null,
    has_hss integer not null,
    has_lift integer not null,
    evidence text,
    primary key (user_id, drill_id, position)
  ) strict, without rowid;

  create table drill_records (
    user_id text not null references users (id) on delete cascade,
    drill_id integer not null,
    revision integer not null,
    record text not null,
    primary key (user_id, drill_id)
  ) strict;
  create index drill_records_by_revision on drill_records (user_id, revision)`
