import { ThemeEnum } from '@/platform/backend-client';

import { UserStorage } from '../storage';

/** Whether the operator imposes another theme than the one that the driver has. */
export const shouldChangeAppTheme = (theme: string) =>
  theme !== ThemeEnum.USERSELECTED && theme !== UserStorage.getUserTheme();
