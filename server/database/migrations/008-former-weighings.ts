// What weighings weighed before they were corrected or deleted: a workout that has copied it may arrive later.
export const formerWeighingTable = `
  create table former_weighings (
    user_id text not null references users (id) on delete cascade,
    id text not null,
    record text not null,
    primary key (user_id, id)
  ) strict`
