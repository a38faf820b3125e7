import { LoginGrantTypeEnum, type LoginTypeEnum } from '@/platform/backend-client';

import { mobileSDK } from '../backend-client';
import { OperatorStorage } from '../operator-setup/OperatorStorage';

/** Turns what an identity provider gave for the user into a token of the backend. */
export const acquireProviderToken = (
  credential: string,
  provider: LoginTypeEnum,
  signal?: AbortSignal,
) =>
  mobileSDK.loginGrantType(
    credential,
    LoginGrantTypeEnum.ThirdParty,
    provider,
    OperatorStorage.getOperatorCountry() ?? '',
    signal,
  );
