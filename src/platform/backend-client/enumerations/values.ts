export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/** What a record carries: a value that this version knows, or one of a later backend. */
export type Coded<Value extends string | number> =
  Value | (Value extends string ? string & {} : number & {});
