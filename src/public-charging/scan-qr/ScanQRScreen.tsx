import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { ScanQRContainer } from './ScanQRContainer';

export const ScanQRScreen = ({ route }: AppScreenProps<'ScanQR'>) => (
  <ScanQRContainer
    qrCode={route.params?.qrCode}
    onSuccessNavToScreen={route.params?.onSuccessNavToScreen}
  />
);
