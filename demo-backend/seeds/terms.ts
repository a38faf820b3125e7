/*
 * Holds the two documents that drivers are asked to agree to, the required terms of service and
 * the optional news. Their texts come in English, Arabic, German and Norwegian, and a new text
 * should cover the same four. Whether an account is asked at all is not decided here but by its
 * `dueTerms`.
 */
import type { Texts } from '../world/inLanguage';

interface Term {
  /**
   * A string, as '1.2' shows; the two documents are numbered independently of each other.
   */
  version: string;
  title: Texts;
  consentRequest: Texts;
  /**
   * False lets the driver decline, as with the news.
   */
  isRequired: boolean;
  /**
   * Tells what is new and holds markup, unlike the plain text of `document`. The news has none, so
   * readers must cope without it.
   */
  summary?: Texts;
  document: Texts;
}

/** An account's `dueTerms` says which of them its owner still has to decide on. */
export const terms: Term[] = [
  {
    version: '3',
    title: {
      en: 'Terms of Service',
      ar: 'شروط الخدمة',
      de: 'Nutzungsbedingungen',
      'nb-NO': 'Vilkår for bruk',
    },
    consentRequest: {
      en: 'I accept the Terms of Service',
      ar: 'أوافق على شروط الخدمة',
      de: 'Ich stimme den Nutzungsbedingungen zu',
      'nb-NO': 'Jeg godtar vilkårene for bruk',
    },
    isRequired: true,
    summary: {
      en: '<p>Reservations now last <b>15 minutes</b>.</p>',
      ar: '<p>مدة الحجز الآن <b>15 دقيقة</b>.</p>',
      de: '<p>Reservierungen gelten jetzt <b>15 Minuten</b>.</p>',
      'nb-NO': '<p>Reservasjoner varer nå i <b>15 minutter</b>.</p>',
    },
    document: {
      en: 'Charge with care: park only while you charge, and leave the cable as you found it.',
      ar: 'اشحن بعناية: لا توقف سيارتك إلا أثناء الشحن، واترك الكابل كما وجدته.',
      de: 'Laden Sie umsichtig: Parken Sie nur während des Ladens und hängen Sie das Kabel zurück.',
      'nb-NO': 'Vis hensyn: Parker bare mens du lader, og heng kabelen tilbake på plass.',
    },
  },
  {
    version: '1.2',
    title: {
      en: 'News and offers',
      ar: 'الأخبار والعروض',
      de: 'Neuigkeiten und Angebote',
      'nb-NO': 'Nyheter og tilbud',
    },
    consentRequest: {
      en: 'Send me news and offers',
      ar: 'أرسلوا إليّ الأخبار والعروض',
      de: 'Neuigkeiten und Angebote zusenden',
      'nb-NO': 'Send meg nyheter og tilbud',
    },
    isRequired: false,
    document: {
      en: 'We write at most once a month, and you can stop the letters at any time.',
      ar: 'نراسلك مرة في الشهر على الأكثر، ويمكنك إيقاف الرسائل متى شئت.',
      de: 'Wir schreiben höchstens einmal im Monat. Sie können die Post jederzeit abbestellen.',
      'nb-NO': 'Vi skriver høyst én gang i måneden, og du kan si nei når som helst.',
    },
  },
];
