import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';

import { addCommands, permissionOf } from '../browser-device';
import { listeners } from '../listeners';
import type { ScannerKit, ScannerProps } from './types';

const { tell, subscribe } = listeners<string>();

addCommands({ scan: tell });

const Scanner = ({ style, onCode }: ScannerProps) => {
  const report = useEffectEvent((code: string) => onCode(code));
  useEffect(() => subscribe((code) => report(code)), []);
  return (
    <View testID="scanner" style={[looks.picture, style]}>
      <Text style={looks.hint}>{"device.scan('…')"}</Text>
    </View>
  );
};

const looks = {
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#22272b' },
  hint: { color: '#9aa5ad', fontFamily: 'monospace' },
} as const;

const isGranted = async () => permissionOf('camera') !== 'denied';

export const scanner: ScannerKit = {
  hasPermission: isGranted,
  requestPermission: isGranted,
  Scanner,
};
