/*
 * Holds the words that explain automatic charging, in the four languages that the global settings
 * enable. A further language there needs its text here.
 */
import type { AutoChargeSettingSchema } from '@/platform/backend-client';

export const autoChargeSettings: AutoChargeSettingSchema = {
  description: {
    en: 'Plug in and charging starts: the charger knows your car by its vehicle ID.',
    ar: 'صِل الكابل فيبدأ الشحن: يتعرّف الشاحن على سيارتك من معرّف المركبة.',
    de: 'Einstecken genügt: Die Ladestation erkennt Ihr Auto an seiner Fahrzeug-ID.',
    'nb-NO': 'Koble til, så starter ladingen: Laderen kjenner igjen bilen på kjøretøy-ID-en.',
  },
};
