import { useNavigation } from '@react-navigation/native';

import { Typography } from '@/design_system/components';

/** A word in a text that leads to another page of the catalogue. */
export const PageLink = ({ page, children }: { page: string; children: string }) => {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <Typography underline role="link" onPress={() => navigate(page)}>
      {children}
    </Typography>
  );
};
