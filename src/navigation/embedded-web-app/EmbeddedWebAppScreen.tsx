import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { selectedEmbeddedApp } from '@/backend/embedded-web-app';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { xmark } from '@/design_system/icons';
import { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger } from '@/platform/backend-client';
import { device } from '@/platform/device';
import { SafeAreaView } from '@/platform/safe-area';
import { WebPage } from '@/platform/web-page';
import { LoadingProgressBar } from '@/shared/LoadingProgressBar';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { useEmbeddedWebAppNavigation } from './useEmbeddedWebAppNavigation';

/** A page of the operator's own over the map. */
export const EmbeddedWebAppScreen = ({ route }: AppScreenProps<'EmbeddedWebApp'>) => {
  // The map's drawer keeps its screens. A page that was left must not go on there, nor be shown again.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return isOpen && <EmbeddedWebAppContainer {...route.params} />;
};

const { Back, Close, None } = EmbeddedWebAppNavigationType;

/** The page leads back into the app by going to the addresses that the operator has named for it. */
const EmbeddedWebAppContainer = ({ source, isHtml }: AppParamList['EmbeddedWebApp']) => {
  const app = useAppSelector(selectedEmbeddedApp);
  const { goBack, navigate: open } = useAppNavigation();
  const { navigate } = useEmbeddedWebAppNavigation();
  const [isLoading, setIsLoading] = useState(true);
  const [end, setEnd] = useState<'back' | 'close' | 'failure'>();
  const isFocused = useIsFocused();

  /** Phones tell each address twice, and a page may go on after its last one: the first end counts. */
  const finish = (next: typeof end) => setEnd((earlier) => earlier ?? next);

  const leave = useEffectEvent(() => {
    if (!end) return;
    if (end !== 'failure') navigate(end);
    // Charging doesn't need the page.
    else if (app?.trigger === EmbeddedWebAppTrigger.OnEvseSelected) navigate(Close);
    else {
      goBack();
      open(ScreenName.EmbeddedWebAppError);
    }
  });
  // Whoever looks at another tab stays there.
  useEffect(() => {
    if (isFocused) leave();
  }, [isFocused, end]);

  const follow = (address: string) => {
    if (address === app?.closeUrl) finish(Close);
    else if (address === app?.backUrl) finish(Back);
    else return false;
    return true;
  };

  const way = app?.navigationType === Close ? Close : Back;
  const hasHeader = !!app && app.navigationType !== None;
  return (
    <>
      {hasHeader && (
        <HeaderTitleBack
          options={{ title: '' }}
          route={{ name: '' }}
          icon={way === Close ? xmark : undefined}
          onBackPress={() => navigate(way)}
        />
      )}
      <SafeAreaView edges={hasHeader ? ['left', 'right'] : ['top', 'left', 'right']} style={fill}>
        {isLoading && <LoadingProgressBar />}
        <ScreenContainerView style={styles.frame}>
          <WebPage
            source={isHtml ? { html: source, baseUrl: app?.url } : { uri: source }}
            title={device.appName}
            style={fill}
            onAddress={follow}
            onLoad={() => setIsLoading(false)}
            onFailure={() => finish('failure')}
          />
        </ScreenContainerView>
      </SafeAreaView>
    </>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The page brings its own room.
  frame: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
});
const { fill } = styles;
