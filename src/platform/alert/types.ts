import type { AlertStatic } from 'react-native';

/** Asks or tells something in the phone's own dialog. Without buttons it has one that says "OK". */
export type ShowAlert = AlertStatic['alert'];
