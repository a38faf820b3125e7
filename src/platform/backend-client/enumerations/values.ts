export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/** What a record carries: a value that this version knows, or the text of a later backend. */
export type Coded<Value extends string> = Value | (string & {});
