/** For the `invalidatesTags` of a mutation whose failure leaves everything as it was. */
export const afterSuccess =
  (...tags: string[]) =>
  (_answer: unknown, failure: unknown) =>
    failure ? [] : tags;
