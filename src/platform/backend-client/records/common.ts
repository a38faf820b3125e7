/** Compare for equality only; its text form is the key in maps. */
export type Identifier = number | (string & { readonly isWrittenOnEvse?: false });

/**
 * What drivers read on an EVSE. It can be the `id` of the neighbour: this field, which only the compiler knows,
 * keeps the two apart.
 */
export type EvseIdentifier = string & { readonly isWrittenOnEvse: true };

/** The backend writes some numbers as text: convert before computing or comparing. */
export type NumberOrText = number | string;

export type TextsByLanguage = Record<string, string>;

/** Each of these fields may be missing or null. */
export type Sparse<Fields> = { [Field in keyof Fields]?: Fields[Field] | null };

/** A record whose fields the app neither reads nor fills. */
export type OpaqueRecord = Record<string, unknown>;

export type PaginatedResponseSchema<Item> = {
  data: Item[];
  lastPage: NumberOrText;
};

export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];

/**
 * What a record carries: a value that this version knows, or one of a later backend. `& {}` keeps the
 * known values in the editor's list, but counts as an object: types that go deep must stop at it.
 */
export type Coded<Value extends string | number> =
  Value | (Value extends string ? string & {} : number & {});

export const ClientErrorType = {
  UNAUTHORIZED: 'UNAUTHORIZED',
  TIMEOUT: 'TIMEOUT',
  NETWORK_ERROR: 'NETWORK_ERROR',
  NOT_FOUND: 'NOT_FOUND',
} as const;
export type ClientErrorType = ValueOf<typeof ClientErrorType>;
