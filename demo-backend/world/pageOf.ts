/** One page of a list, as all paged operations answer it. */
export const pageOf = <Item>(items: Item[], page: number | string, limit: number | string) => ({
  data: items.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit)),
  lastPage: Math.max(1, Math.ceil(items.length / Number(limit))),
});
