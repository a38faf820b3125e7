import { Component, Suspense, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Typography } from '@/design_system/components';

/** Waits for a page's file, and keeps a page that fails from taking the catalogue with it. */
export class PageFrame extends Component<{ children: ReactNode }, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  render() {
    const { error } = this.state;
    if (!error) return <Suspense fallback={null}>{this.props.children}</Suspense>;
    return (
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <Typography>{String(error)}</Typography>
      </ScrollView>
    );
  }
}
