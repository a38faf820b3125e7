import type { Identifier, OpaqueRecord, Sparse, TextsByLanguage } from './common';

export type ContentResponseSchema = Sparse<{
  helpCenter: HelpCenterSchema;
  faq: FAQSchema[];
  customMenuItems: CustomMenuItemSchema[];
}>;

export type HelpCenterSchema = Sparse<{ phone: string; email: string }>;
export type ContentHelpCenterSchema = OpaqueRecord;

export type FAQSchema = {
  title: string;
  /** HTML */
  text?: string | null;
};

export type CustomMenuItemSchema = {
  id: Identifier;
  text?: string | null;
  url?: string | null;
};

export type TermSchema = {
  version_id: Identifier;
  title?: string | null;
  /** The document's addresses by server language. */
  urls: TextsByLanguage;
  /** HTML: what this version changes. */
  version_summary?: string | null;
  consent_request: string;
  /** The user has yet to consent. */
  consent_required: boolean;
  /** The user can't go on without consent. */
  is_required: boolean;
};

export type ConsentToManyTermsSchema = {
  /** By `version_id`. */
  terms: Record<string, boolean>;
};
