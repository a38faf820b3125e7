/** Compare for equality only; its text form is the key in maps. */
export type Identifier = number | string;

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
