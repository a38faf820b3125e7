/** Fields that say something only together, such as a number and the country that it is of. */
export type Groups = readonly (readonly string[])[];

/**
 * What the driver has changed of the values that a form began with. The rest is the backend's: newer answers
 * take its place, and it isn't written back.
 */
export function findChanges<Values extends object>(
  values: Values,
  begun: object,
  groups: Groups = [],
) {
  const isOwn = (name: string) => values[name as keyof Values] !== begun[name as never];
  const changes = Object.keys(begun)
    .filter((name) => isOwn(name) || groups.some((all) => all.includes(name) && all.some(isOwn)))
    .map((name) => [name, values[name as keyof Values]]);
  return Object.fromEntries(changes) as Partial<Values>;
}
