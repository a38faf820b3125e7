import type { operations } from '@/platform/backend-client/operations';

import type { Handlers } from './Handlers';
import { bootstrap } from './bootstrap';
import { cache } from './cache';
import { content } from './content';
import { devices } from './devices';
import { embeddedWebApps } from './embeddedWebApps';
import { invoices } from './invoices';
import { locations } from './locations';
import { partners } from './partners';
import { payment } from './payment';
import { personal } from './personal';
import { profile } from './profile';
import { registration } from './registration';
import { reservations } from './reservations';
import { rfid } from './rfid';
import { sessions } from './sessions';
import { settings } from './settings';
import { subscriptions } from './subscriptions';
import { tariffs } from './tariffs';
import { topUps } from './topUps';
import { upgrade } from './upgrade';
import { vouchers } from './vouchers';

/** One file a group. The compiler tells which operation lacks its answer. */
export const handlers: { [Group in keyof typeof operations]: Handlers<Group> } = {
  bootstrap,
  cache,
  content,
  devices,
  embeddedWebApps,
  invoices,
  locations,
  partners,
  payment,
  personal,
  profile,
  registration,
  reservations,
  rfid,
  sessions,
  settings,
  subscriptions,
  tariffs,
  topUps,
  upgrade,
  vouchers,
};
