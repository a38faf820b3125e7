export { ScrollView as HangingScrollView } from 'react-native';
