import { Text } from 'react-native';

export const Showcase = () => <Text>Showcase</Text>;
