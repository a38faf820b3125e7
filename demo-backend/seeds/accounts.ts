import type {
  EvseIdentifier,
  PaymentMethodSchema,
  ProfileFieldsSchema,
  ProfileSchema,
  ReservationSchema,
  RfidCardSchema,
} from '@/platform/backend-client';

import type { Part } from '../world/overlay';
import { tags } from './tags';

export interface Account {
  password: string | null;
  profile: Omit<ProfileSchema, 'fields' | 'flags' | 'labels'>;
  /** What differs from the operator's user settings. */
  settings?: Part<ProfileFieldsSchema>;
  paymentMethods: PaymentMethodSchema[];
  /** Ids of locations. */
  favorites: string[];
  tags: RfidCardSchema[];
  /** A charger waits for the driver's new card. */
  cardReading?: { charger: string; startedAt: string };
  reservation?: ReservationSchema | null;
  /** Why the driver may not reserve, in words for him. */
  reservationRestriction?: string;
  /** Versions of the terms that the driver still has to decide on. */
  dueTerms: string[];
  invoiceDetails: Record<string, string> | null;
  needsInvoiceDetails: boolean;
}

const card = (id: number): PaymentMethodSchema => ({
  id,
  type: 'visa',
  name: '**** 4242',
  default: true,
  hasExpired: false,
});

/** Of an account whose active subscription pays for charging. */
const withPlan = (id: number, name: string): Partial<Account> => ({
  paymentMethods: [
    card(id * 100),
    { id: id * 100 + 1, type: 'subscription', name, default: false, hasExpired: false },
  ],
});

const account = (
  id: number,
  name: string,
  { profile, ...rest }: Partial<Omit<Account, 'profile'>> & { profile?: Part<ProfileSchema> } = {},
): Account => ({
  password: 'Passw0rd!',
  profile: {
    id,
    email: `${name}@demo.test`,
    phone: '+31612345678',
    firstName: 'Robin',
    lastName: 'Vermeer',
    country: 'NL',
    state: null,
    city: 'Veldhaven',
    postalCode: '1234 AB',
    address: 'Kanaalstraat 12',
    locale: 'en',
    isAdHoc: false,
    operatorId: 1,
    userGroupIds: [],
    partnerIds: [],
    receiveNewsAndPromotions: false,
    email_verified_at: '2026-01-15T09:30:00Z',
    phone_verified_at: '2026-01-15T09:32:00Z',
    balances: [{ amount: 0, currencyId: 1 }],
    ...profile,
  },
  paymentMethods: [card(id * 100)],
  favorites: [],
  tags: [],
  dueTerms: [],
  invoiceDetails: null,
  needsInvoiceDetails: false,
  ...rest,
});

/** By the part of the address before "@demo.test". The password of all is "Passw0rd!". */
export const accounts: Record<string, Account> = {
  full: account(1, 'full', {
    profile: { balances: [{ amount: 10, currencyId: 1 }] },
    paymentMethods: [
      card(41),
      { id: 77, type: 'mastercard', name: '**** 4444', default: false, hasExpired: false },
      { id: 90, type: 'corporate', name: 'Veldhaven Works', default: false, hasExpired: false },
    ],
    tags,
    invoiceDetails: {
      client_type: 'individual',
      name: 'Robin Vermeer',
      individual_country: 'NL',
    },
  }),
  link: account(2, 'link'),
  first: account(3, 'first', {
    profile: { firstName: null },
    paymentMethods: [],
    dueTerms: ['3', '1.2'],
  }),
  partner: account(4, 'partner', { settings: { flags: { allow_user_to_add_partner: true } } }),
  oldphone: account(5, 'oldphone', { profile: { phone: '0612345678' } }),
  nocountry: account(6, 'nocountry', { profile: { country: null } }),
  unverified: account(7, 'unverified', {
    profile: { email_verified_at: null, phone_verified_at: null },
    settings: {
      fields: { email: 'verified', phone: 'verified' },
      flags: { no_service_if_email_not_verified: true, no_service_if_phone_not_verified: true },
    },
  }),
  auto: account(8, 'auto', { profile: { balances: [{ amount: 12, currencyId: 1 }] } }),
  history: account(9, 'history'),
  noinvoice: account(10, 'noinvoice', { needsInvoiceDetails: true }),
  prepaid: account(11, 'prepaid', withPlan(11, 'City')),
  postpaid: account(12, 'postpaid', withPlan(12, 'Business')),
  failed: account(13, 'failed'),
  suspended: account(14, 'suspended'),
  cancelled: account(15, 'cancelled'),
  retired: account(16, 'retired', withPlan(16, 'Early Bird')),
  expired: account(19, 'expired'),
  apart: account(20, 'apart', withPlan(20, 'Traveller')),
  unconfirmed: account(21, 'unconfirmed', {
    paymentMethods: [{ ...card(2100), name: '**** 3155' }],
  }),
  nocard: account(17, 'nocard', { paymentMethods: [] }),
  // The operator's own pages open for him by themselves.
  member: account(22, 'member', { profile: { userGroupIds: [7] } }),
  // He charges and has reserved at the location "Order", long enough to be found there all day.
  busy: account(18, 'busy', {
    reservation: {
      id: 1800,
      evseId: '24',
      evseIdentifier: '5014' as EvseIdentifier,
      status: 'active',
      reservedAt: new Date().toISOString(),
      periodMinutes: 12 * 60,
    },
  }),
};
