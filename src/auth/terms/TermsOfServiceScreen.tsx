import { skipToken } from '@reduxjs/toolkit/query';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useLoadTermContentQuery } from '@/backend/terms';
import { toServerLanguage } from '@/core/language/parseAppLanguage';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useScreenTitle } from '@/core/navigation/useScreenTitle';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import { useTheme, type Theme } from '@/design_system/theme';
import { WebPage } from '@/platform/web-page';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

/** A document of the operator, in the app's colours. */
export const TermsOfServiceScreen = ({ route }: AppScreenProps<'TermsOfService'>) => {
  const { title, urls } = route.params.term;
  const { t } = useTranslation();
  const { theme } = useTheme();
  useScreenTitle(title);

  const language = toServerLanguage(useAppSelector(selectUserLanguage));
  const address = urls?.[language];
  const { currentData, isFetching, refetch } = useLoadTermContentQuery(address || skipToken);
  const errorTexts = address
    ? { onErrorRetry: () => void refetch() }
    : {
        title: t('terms:error.document-not-translated-title'),
        message: t('terms:error.document-not-translated-message'),
      };

  const html = currentData && paint(currentData, theme);
  const isPainted = html !== currentData;

  return (
    <ScreenContainerView
      showLoading={isFetching && !html}
      errorComponent={{ show: !html, ...errorTexts }}
      style={styles.frame}
    >
      {html && (
        <WebPage
          source={{ html }}
          title={title ?? undefined}
          style={[styles.document, isPainted && { backgroundColor: theme.colorBase }]}
        />
      )}
    </ScreenContainerView>
  );
};

const META = /(?=<meta\b)/i;
const STYLES = /<style\b.*?<\/style>|\sstyle\s*=\s*(?:"[^"]*"|'[^']*')/gis;

/** Also the colours of the document's own styles give way: a black for white paper can't be read in the dark. */
function paint(html: string, { colorBase, colorTextNormal }: Theme) {
  // It keeps its styles, and white paper.
  if (!META.test(html)) return html;
  return (
    html
      // Nothing outweighs what an element's own style calls important.
      .replace(STYLES, (style) => style.replace(/!\s*important/gi, ''))
      // The selectors outweigh those of style sheets that it loads.
      .replace(
        META,
        `<style>
          :not(#paper) { color: ${colorTextNormal} !important; background: none !important }
          html:not(#paper), body:not(#paper) { background-color: ${colorBase} !important }
          body, #container { margin: 0; padding: 0 }
          body { overflow-wrap: break-word }
        </style>`,
      )
  );
}

const styles = StyleSheet.create({
  // The document scrolls by itself, from edge to edge.
  frame: { paddingTop: 0, paddingBottom: 0 },
  document: { flex: 1 },
});
