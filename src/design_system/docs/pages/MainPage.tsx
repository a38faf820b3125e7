import { useNavigation } from '@react-navigation/native';

import { Typography } from '@/design_system/components';

import { DesignSystemPageName } from '../DesignSystemPageName';
import { PageContainer } from '../kit';

export const MainPage = () => {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <PageContainer showBackButton={false}>
      {Object.values(DesignSystemPageName)
        .slice(1)
        .map((name) => (
          <Typography key={name} underline onPress={() => navigate(name)}>
            {name}
          </Typography>
        ))}
    </PageContainer>
  );
};
