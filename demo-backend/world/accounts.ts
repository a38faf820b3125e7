import type { Account } from '../seeds/accounts';
import type { World } from './createWorld';
import { nextId } from './nextId';

const isSameAddress = (one: unknown, other: unknown) =>
  typeof one === 'string' && typeof other === 'string' && one.toLowerCase() === other.toLowerCase();

/** The key of the account with that address. A guest's receipt address makes no account. */
export const findAccount = ({ data }: World, email: unknown): string | undefined =>
  Object.keys(data.accounts).find((key) => {
    const { profile } = data.accounts[key]!;
    return !profile.isAdHoc && isSameAddress(profile.email, email);
  });

const createAccount = (profile: Account['profile']): Account => ({
  password: null,
  profile: {
    userGroupIds: [],
    partnerIds: [],
    balances: [{ amount: 0, currencyId: 1 }],
    operatorId: 1,
    ...profile,
  },
  paymentMethods: [],
  favorites: [],
  tags: [],
  dueTerms: [],
  invoiceDetails: null,
  needsInvoiceDetails: false,
});

/** Gives the new account's key. */
export const addAccount = (world: World, profile: Omit<Account['profile'], 'id'>): string => {
  const id = nextId(Object.values(world.data.accounts).map((account) => account.profile));
  const key = `${profile.isAdHoc ? 'guest' : 'driver'}-${id}`;
  world.data.accounts[key] = createAccount({ id, ...profile });
  return key;
};

/** Stands in for the account of a request without a login. */
export const nobody = createAccount({ id: 0 });
