export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/**
 * What a record carries: a value that this version knows, or one of a later backend. `& {}` keeps the
 * known values in the editor's list, but counts as an object: types that go deep must stop at it.
 */
export type Coded<Value extends string | number> =
  Value | (Value extends string ? string & {} : number & {});
