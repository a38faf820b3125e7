import { Component, type ErrorInfo } from 'react';

import type { BoundaryProps } from './types';

/** Catches what its children throw while they are drawn. `report` tells the team, if anybody. */
export const createBoundary = (report?: (error: unknown, info: ErrorInfo) => void) =>
  class Boundary extends Component<BoundaryProps> {
    state = { hasFailed: false };
    static getDerivedStateFromError = () => ({ hasFailed: true });
    componentDidCatch = report;
    retry = () => this.setState({ hasFailed: false });

    render() {
      const { children, fallback: Fallback } = this.props;
      return this.state.hasFailed ? <Fallback retry={this.retry} /> : children;
    }
  };
