/*
 * Lays out a prognosis as one scroll view: the tariff's information if there is any, then a pinned
 * block, then the prices given as children. Loading and error settings pass through to the scroll
 * view untouched. The day picker that callers put into the pinned block is here too, and leaves
 * its items, value and handler to them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useTariffInfo } from '@/charging/rules';
import { TariffInfo } from '@/charging/tariff/TariffInfo';
import { themedStyles } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { Dropdown, type DropdownProps } from '@/shared/Dropdown';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

interface PrognosisFrameProps extends ComponentProps<typeof ScreenContainerScrollView> {
  evseTariffId: Identifier;
  /** Stays in sight while the prices scroll. */
  pinned: ReactNode;
}

/**
 * The sticky indices are set after the passed props are spread, so a caller's own value for them
 * has no effect.
 */
export const PrognosisFrame = ({
  evseTariffId,
  pinned,
  children,
  ...rest
}: PrognosisFrameProps) => {
  const styles = useStyles();
  // This also decides which child sticks: with the information above it the pinned block is child
  // 1, without it child 0. A new child placed before it would shift that number.
  const { hasTariffInfo } = useTariffInfo(evseTariffId);
  return (
    <ScreenContainerScrollView
      {...rest}
      // An error in its place stands in the middle of the screen.
      stickyHeaderIndices={rest.errorComponent?.show ? [] : [hasTariffInfo ? 1 : 0]}
    >
      {hasTariffInfo && (
        <View style={styles.information}>
          <TariffInfo evseTariffId={evseTariffId} />
        </View>
      )}
      <View style={styles.pinned}>{pinned}</View>
      {children}
    </ScreenContainerScrollView>
  );
};

/** Chooses the day whose prices are shown. */
export const DaySelect = (props: DropdownProps<string>) => {
  const { t } = useTranslation();
  return <Dropdown label={t('session:start.pricing.period-dropdown-date-label')} {...props} />;
};

/**
 * The pinned block has a background of its own because the rows scroll beneath it.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    information: { marginBottom: theme.spacingS },
    pinned: {
      gap: theme.spacingS,
      paddingBottom: theme.spacingS,
      backgroundColor: theme.colorBase,
    },
  }),
);
