// By user, the revision of each setting's last change. Those from before this table count as of the latest change then.
export const lastSettingChangeTable = `
  drop table if exists settings_copies;
  create table last_setting_changes (
    user_id text primary key references users (id) on delete cascade,
    record text not null
  ) strict;
  insert into last_setting_changes select id, json_object('', core_revision) from users`
