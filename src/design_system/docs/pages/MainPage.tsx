/*
 * Lists the design system's pages with a name filter and a button that navigates to each, then
 * offers a test exception and a storage reset. Typing updates the filter state, and the list is
 * worked out again on the next render.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Platform } from 'react-native';

import { Storage } from '@/core/storage';
import { Button, Input, Item, SpacingComponent, Typography } from '@/design_system/components';

import { DesignSystemPageName } from '../DesignSystemPageName';
import { PageContainer } from '../kit';

/**
 * Drops the first value, so the order of DesignSystemPageName matters. The remaining values serve
 * as both titles and route names.
 */
const names = Object.values(DesignSystemPageName).slice(1);

/** The catalogue's index: all pages, and two tools for developers. */
export const MainPage = () => {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  // Matched with startsWith, so case counts: "Lo" finds Loader, "lo" does not. The introduction
  // title is shown for the first row only while no filter is set.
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
          <Item
            key={name}
            title={index || nameFilter ? name : 'Introduction to Design System'}
            rightElement={
              <Button
                type="text"
                accessibilityLabel={`View ${name}`}
                onPress={() => navigate(name)}
              >
                View
              </Button>
            }
            style={{ marginBottom: 10 }}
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

/**
 * Throws from a press handler, outside rendering, so a React error boundary does not catch it. The
 * time makes each message distinct.
 */
const throwException = () => {
  const system = Platform.OS === 'ios' ? 'iOS' : 'Android';
  throw new Error(`Testing Bugsnag on ${system}! ${new Date().toISOString()}`);
};

/**
 * Clears every key of Storage at once, without asking first.
 */
const clearStorage = () => Storage.clearAllKeys();
