import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Storage } from '@/core/storage';
import { Button, Input, SpacingComponent, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

import { DesignSystemPageName } from '../DesignSystemPageName';
import { PageContainer } from '../kit';

const names = Object.values(DesignSystemPageName).slice(1);

/** The catalogue's index: all pages, and two tools for developers. */
export const MainPage = () => {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  const [nameFilter, setNameFilter] = useState('');
  return (
    <PageContainer showBackButton={false}>
      <Typography type="h2" style={{ marginBottom: 20 }}>
        Design System
      </Typography>
      <Input placeholder="Filter by name" onChangeText={setNameFilter} />
      <SpacingComponent />
      {names
        .filter((name) => name.startsWith(nameFilter))
        .map((name, index) => (
          <PageRow
            key={name}
            title={index || nameFilter ? name : 'Introduction to Design System'}
            onView={() => navigate(name)}
          />
        ))}
      <Typography type="h2" style={{ marginTop: 30, marginBottom: 10 }}>
        BugSnag
      </Typography>
      <Button style={{ marginBottom: 20 }} onPress={throwException}>
        Test BugSnag
      </Button>
      <Button onPress={clearStorage}>Clear Local Storage</Button>
    </PageContainer>
  );
};

const PageRow = ({ title, onView }: { title: string; onView: () => void }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography type="controlLarge" style={styles.title}>
        {title}
      </Typography>
      <Button type="text" accessibilityLabel={`View ${title}`} onPress={onView}>
        View
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: 10,
      paddingHorizontal: theme.spacingXS,
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    title: { flex: 1 },
  }),
);

const throwException = () => {
  const system = Platform.OS === 'ios' ? 'iOS' : 'Android';
  throw new Error(`Testing Bugsnag on ${system}! ${new Date().toISOString()}`);
};

const clearStorage = () => Storage.clearAllKeys();
