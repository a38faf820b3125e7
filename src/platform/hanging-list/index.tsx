/**
 * Scrolls a list that hangs out of its parents. Android gives such a view no touches to scroll with;
 * the gesture engine does.
 */
export { ScrollView as HangingScrollView } from 'react-native-gesture-handler';
