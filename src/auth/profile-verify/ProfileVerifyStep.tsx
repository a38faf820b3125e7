/*
 * Lays out one page of the verification: an icon on a disc, a centred description and below them
 * whatever the caller passes in. VerifyCodeStep and the closing page of ProfileVerifyScreen both
 * use it, so a change here shows in both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components';
import { IconDrawing } from '@/design_system/components/Icon';
import { useAnnouncement } from '@/design_system/components/useAnnouncement';
import type { IconDefinition } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';

interface ProfileVerifyStepProps {
  icon: IconDefinition;
  description: string;
  /** What the driver does there. */
  children: ReactNode;
}

export const ProfileVerifyStep = ({ icon, description, children }: ProfileVerifyStepProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  // The text goes to this hook as well as into the live region below, as React Native honours
  // aria-live on Android but not on iOS.
  useAnnouncement(description);
  return (
    <ScreenContainerForm style={styles.page}>
      <View style={styles.disc}>
        <IconDrawing icon={icon} width={88} height={88} fill={theme.colorTextOnPrimary} />
      </View>
      <Typography aria-live="polite" style={styles.description}>
        {description}
      </Typography>
      {children}
    </ScreenContainerForm>
  );
};

/**
 * Half of it, 80, as radius makes a circle, and the icon of 88 leaves 36 on each side.
 */
const DISC_SIDE = 160;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { gap: theme.spacingS },
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      width: DISC_SIDE,
      height: DISC_SIDE,
      borderRadius: DISC_SIDE / 2,
      backgroundColor: theme.colorPrimary,
    },
    description: { textAlign: 'center' },
  }),
);
