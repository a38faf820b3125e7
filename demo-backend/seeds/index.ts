/*
 * Gathers the seeds into one tree and hands out copies of it. `createSeeds` writes the tree as
 * JSON, replaces each `{url}` in that text and parses it again, so a change to one copy reaches
 * neither the seeds nor another copy. Seeds must therefore survive JSON: an undefined field
 * vanishes and a date becomes text. Times worked out in a seed, such as that of the reservation of
 * `busy`, date from the loading of the module, not from the copy.
 */
import { accounts } from './accounts';
import { autoChargeSettings } from './autoChargeSettings';
import { content } from './content';
import { countries } from './countries';
import { currencies } from './currencies';
import { devices } from './devices';
import { embeddedWebApps } from './embeddedWebApps';
import { filters } from './filters';
import { globalSettings } from './globalSettings';
import { identities } from './identities';
import { invoiceFields } from './invoiceFields';
import { localizationSettings } from './localizationSettings';
import { locations } from './locations';
import { loginAndSignupSettings } from './loginAndSignupSettings';
import { operatorSetup } from './operatorSetup';
import { partners } from './partners';
import { paymentSettings } from './paymentSettings';
import { pinImages } from './pinImages';
import { places } from './places';
import { priceFieldsFormatter } from './priceFieldsFormatter';
import { energyPrices, pricePeriods } from './pricePeriods';
import { sessions } from './sessions';
import { subscriptionPlans } from './subscriptionPlans';
import { subscriptions } from './subscriptions';
import { tariffs } from './tariffs';
import { terms } from './terms';
import { topUps } from './topUps';
import { userSettings } from './userSettings';
import { vouchers } from './vouchers';
import { wallets } from './wallets';

/**
 * The settings common to all countries are grouped under `settings`; `countries` stands beside
 * them with the differences.
 */
const seeds = {
  settings: {
    global: globalSettings,
    payments: paymentSettings,
    loginAndSignup: loginAndSignupSettings,
    localization: localizationSettings,
    autoCharge: autoChargeSettings,
    operator: operatorSetup,
    user: userSettings,
  },
  countries,
  currencies,
  priceFieldsFormatter,
  filters,
  locations,
  pinImages,
  places,
  tariffs,
  energyPrices,
  pricePeriods,
  terms,
  content,
  invoiceFields,
  accounts,
  sessions,
  identities,
  wallets,
  topUps,
  vouchers,
  partners,
  subscriptionPlans,
  subscriptions,
  embeddedWebApps,
  devices,
};

/**
 * Taken from the object, so a new seed is in the type as soon as it is added above. The compiler
 * does not check the parsed copy against it.
 */
export type Seeds = typeof seeds;

/** A fresh copy of the seeds, with the server's address in the place of `{url}`. */
export const createSeeds = (url: string): Seeds =>
  JSON.parse(JSON.stringify(seeds).replaceAll('{url}', url));
