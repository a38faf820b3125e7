import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ButtonIcon, TopBar } from '@/design_system/components';
import { rtlArrowLeftIcon, type IconDefinition } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

/** What every navigator gives its headers. */
export interface HeaderProps {
  options: { title?: string };
  route: { name: string; params?: object };
}

interface HeaderTitleBackProps extends HeaderProps {
  icon?: IconDefinition;
  /** Without it there is no way back. */
  onBackPress?: () => void;
}

/** The header of all sections. Each navigator says where its way back leads. */
export const HeaderTitleBack = ({
  options,
  route,
  icon = rtlArrowLeftIcon,
  onBackPress,
}: HeaderTitleBackProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const backButton = onBackPress && (
    <ButtonIcon
      icon={icon}
      accessibilityLabel={t('common:generic-error.back-button')}
      onPress={onBackPress}
    />
  );
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.bar}>
      <TopBar title={options.title ?? route.name} leftElement={backButton} />
    </SafeAreaView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ bar: { backgroundColor: theme.colorBase } }),
);
