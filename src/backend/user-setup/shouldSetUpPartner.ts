/*
 * True only if the flag is set and the partner list is present and empty.
 */
import type { ProfileSchema } from '@/platform/backend-client';

export const shouldSetUpPartner = (profile?: Partial<ProfileSchema> | null) =>
  !!profile?.flags?.allow_user_to_add_partner && profile.partnerIds?.length === 0;
