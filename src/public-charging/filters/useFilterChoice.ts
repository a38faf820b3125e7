import { useState } from 'react';

import type { MapFilters } from '@/backend/map';

import { isSameChoice, toFilterChoice, type FilterChoice } from './filterChoice';

/** What the driver sets before he applies it. Begins anew whenever other filters come into force. */
export function useFilterChoice(filters: MapFilters) {
  const [draft, setDraft] = useState<{ basis: MapFilters; choice: FilterChoice }>();
  const inForce = toFilterChoice(filters);
  const choice = draft?.basis === filters ? draft.choice : inForce;
  return {
    choice,
    isChanged: !isSameChoice(choice, inForce),
    change: (next: FilterChoice) => setDraft({ basis: filters, choice: next }),
  };
}
