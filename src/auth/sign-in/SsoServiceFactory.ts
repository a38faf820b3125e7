/*
 * Picks the sign-in service for the given single sign-on details: null without details, an error
 * for types other than Auth0.
 */
import { SsoTypeEnum, type SsoDetailsSchema } from '@/platform/backend-client';

import { Auth0Service } from './Auth0Service';

export const SsoServiceFactory = {
  get(details?: SsoDetailsSchema | null) {
    if (!details) return null;
    if (details.type === SsoTypeEnum.Auth0) return Auth0Service(details);
    throw new Error('Not implemented');
  },
};
