// The revisions between the two, both left out, were never given out by this database.
export const revisionGapTable = `
  create table revision_gaps (
    user_id text not null references users (id) on delete cascade,
    after_revision integer not null,
    next_revision integer not null,
    primary key (user_id, after_revision)
  ) strict, without rowid`
