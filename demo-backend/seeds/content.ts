/*
 * Holds the help pages by language: whom to call, two questions with their answers, and one entry
 * for the menu. The keys are the languages that the global settings enable, and the type insists
 * on `en` alone, so the compiler does not notice when another one is missing. Answers are HTML,
 * not plain text. The address of the menu entry carries `{url}`, which `createSeeds` replaces, and
 * ends in the key of a page in `embeddedWebApps`.
 */
import type { ContentResponseSchema } from '@/platform/backend-client';

/**
 * One object for all four languages. `createSeeds` copies by way of JSON, so in its result each
 * language has a help center of its own.
 */
const helpCenter = { phone: '+31201234567', email: 'help@charge.demo.test' };

/** By language. */
export const content: { en: ContentResponseSchema } & Record<string, ContentResponseSchema> = {
  en: {
    helpCenter,
    faq: [
      {
        title: 'How do I start charging?',
        text: '<p>Choose a charger on the map or scan its code, press <b>Start</b> and plug in.</p>',
      },
      {
        title: 'When do I pay?',
        text: '<p>After each session, from your balance or with your default card.</p>',
      },
    ],
    customMenuItems: [{ id: 1, text: 'Charging tips', url: '{url}/web-apps/tips' }],
  },
  ar: {
    helpCenter,
    faq: [
      {
        title: 'كيف أبدأ الشحن؟',
        text: '<p>اختر شاحنًا على الخريطة أو امسح رمزه، ثم اضغط <b>ابدأ</b> وصِل الكابل.</p>',
      },
      { title: 'متى أدفع؟', text: '<p>بعد كل جلسة، من رصيدك أو ببطاقتك الافتراضية.</p>' },
    ],
    customMenuItems: [{ id: 1, text: 'نصائح الشحن', url: '{url}/web-apps/tips' }],
  },
  de: {
    helpCenter,
    faq: [
      {
        title: 'Wie beginne ich zu laden?',
        text: '<p>Wählen Sie eine Ladestation auf der Karte oder scannen Sie ihren Code, drücken Sie <b>Start</b> und stecken Sie das Kabel ein.</p>',
      },
      {
        title: 'Wann bezahle ich?',
        text: '<p>Nach jedem Ladevorgang, vom Guthaben oder mit Ihrer Standardkarte.</p>',
      },
    ],
    customMenuItems: [{ id: 1, text: 'Tipps zum Laden', url: '{url}/web-apps/tips' }],
  },
  'nb-NO': {
    helpCenter,
    faq: [
      {
        title: 'Hvordan starter jeg ladingen?',
        text: '<p>Velg en lader på kartet eller skann koden, trykk på <b>Start</b> og koble til.</p>',
      },
      {
        title: 'Når betaler jeg?',
        text: '<p>Etter hver økt, fra saldoen eller med standardkortet ditt.</p>',
      },
    ],
    customMenuItems: [{ id: 1, text: 'Ladetips', url: '{url}/web-apps/tips' }],
  },
};
