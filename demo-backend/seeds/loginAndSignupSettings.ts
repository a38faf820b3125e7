/*
 * Sets the login type of the demo backend to 'none'.
 */
import type { LoginAndSignupSettingSchema } from '@/platform/backend-client';

export const loginAndSignupSettings: LoginAndSignupSettingSchema = { loginType: 'none' };
