/**
 * Lists three partners by id, each with its own invitation code. Their two flags differ: the first
 * pays and has private chargers, the second only has chargers, the third only pays.
 */
export interface Partner {
  id: number;
  name: string;
  /** Ends the link of an invitation. */
  inviteCode: string;
  paysForCharging: boolean;
  hasPrivateChargers: boolean;
}

export const partners: Partner[] = [
  {
    id: 1,
    name: 'Veldhaven Works',
    inviteCode: 'WORKS',
    paysForCharging: true,
    hasPrivateChargers: true,
  },
  {
    id: 2,
    name: 'Harbour Hotel',
    inviteCode: 'HOTEL',
    paysForCharging: false,
    hasPrivateChargers: true,
  },
  {
    id: 3,
    name: 'City Cabs',
    inviteCode: 'CABS',
    paysForCharging: true,
    hasPrivateChargers: false,
  },
];
